import type { StoreApi } from 'zustand'
import { safeAsyncStorage } from '@/infrastructure/storage/safeAsyncStorage'
import { keyValue } from '@/platform/keyValue'
import { log } from '@/shared/lib/log'
import { decodeJson, readRecord } from '@/shared/utils/read'

/** What makes a field of what the device holds; undefined where it holds nothing usable. */
type FieldReaders<State> = { [Field in keyof State]?: (stored: unknown) => State[Field] | null | undefined }

/**
 * Keeps some fields of a store on the device between starts: those that have a reader. An unusable one costs that field,
 * and the store's own first value stays. The promise settles once the fields of the last start are back, or there were
 * none: nothing may be written before.
 */
export async function keepOnDevice<State extends object>(
  store: StoreApi<State>,
  name: string,
  readers: FieldReaders<State>,
) {
  const fields = Object.keys(readers) as (keyof State)[]
  const text = await keyValue
    .getItem(name)
    .catch((error: unknown) => log.error('[keepOnDevice] Error leyendo', { name, error }))
  // Whatever was written now would take the place of what could not be read.
  if (text === undefined) return
  const stored = readRecord(decodeJson(text))
  const read = (field: keyof State) => {
    try {
      return readers[field]?.(stored[field as string])
    } catch {
      return undefined
    }
  }
  const restored = fields.flatMap((field) => {
    const value = read(field)
    return value === undefined || value === null ? [] : [[field, value]]
  })
  if (restored.length) store.setState(Object.fromEntries(restored) as Partial<State>)

  store.subscribe((state, before) => {
    if (fields.every((field) => state[field] === before[field])) return
    void safeAsyncStorage.setItem(
      name,
      JSON.stringify(Object.fromEntries(fields.map((field) => [field, state[field]]))),
    )
  })
}

/** For changes that may be a start's first: until the fields of the last start are back, they wait. */
export function createGate(restored: Promise<unknown>) {
  let isOpen = false
  void restored.then(() => (isOpen = true))
  return (change: () => void) => (isOpen ? change() : void restored.then(change))
}
