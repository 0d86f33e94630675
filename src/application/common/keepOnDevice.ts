import type { StoreApi } from 'zustand'
import { safeAsyncStorage } from '@/infrastructure/storage/safeAsyncStorage'

/**
 * Keeps some fields of a store on the device between starts. The promise settles once the fields of the last start are
 * back, or there were none: nothing may be written before.
 */
export async function keepOnDevice<State extends object>(store: StoreApi<State>, name: string, keys: (keyof State)[]) {
  // A record of an earlier version may lack a field: then the store's own first value stays.
  const pick = (state: State) =>
    Object.fromEntries(keys.filter((key) => state[key] !== undefined).map((key) => [key, state[key]])) as Partial<State>
  try {
    store.setState(pick(JSON.parse((await safeAsyncStorage.getItem(name)) ?? '')))
  } catch {
    // Missing or broken: the store starts empty.
  }
  store.subscribe((state, before) => {
    if (keys.some((key) => state[key] !== before[key])) {
      void safeAsyncStorage.setItem(name, JSON.stringify(pick(state)))
    }
  })
}
