import { replaceEqualDeep } from '@tanstack/react-query'
import type { StoreApi } from 'zustand'
import { log } from '@/shared/lib/log'
import { errorText } from '@/shared/utils/errorText'
import { isNetworkError } from '@/shared/utils/networkErrors'

/** What a store tells about one piece of server data, under the names that the store gives them. */
export interface ResourceNews<T> {
  /** Only with an answer: a failure keeps what is held. */
  data?: T
  fetchedAt?: number
  loading?: boolean
  error?: string | null
}

export interface Resource {
  isFresh: () => boolean
  /** Asks when the data is missing or old, with `force` in any case, and waits for what is on its way. Never rejects. */
  load: (force?: boolean) => Promise<void>
  /** Forgets a request on its way, as when another reader has come. */
  cancel: () => void
}

interface ResourceOptions<T> {
  /** For the log. */
  name: string
  /** With `force` when the reader wants everything anew. */
  fetch: (force: boolean) => Promise<T>
  freshMs: number
  held: () => { data: T | null | undefined; fetchedAt: number }
  publish: (news: ResourceNews<T>) => void
  /** Settles once the last start's copy is back; nothing is asked before. */
  restored?: Promise<unknown>
  /** Answers without content that are never true count as failures. */
  isUsable?: (data: T) => boolean
}

/** `held` and `publish` for a store that keeps the data and what is told about it under these names. */
export const heldIn = <State extends object>(
  store: StoreApi<State>,
  names: Record<keyof ResourceNews<unknown>, keyof State & string>,
) => ({
  held: () => {
    const state = store.getState() as Record<string, never>
    return { data: state[names.data], fetchedAt: state[names.fetchedAt] ?? 0 }
  },
  publish: (news: ResourceNews<unknown>) => {
    const entries = Object.entries(news).map(([name, value]) => [names[name as keyof typeof news], value])
    store.setState(Object.fromEntries(entries) as Partial<State>)
  },
})

/**
 * Loads one piece of server data for a store. Callers at the same time share one request, what did not change stays the
 * same object, and a failure takes nothing away.
 */
export function createResource<T>({
  name,
  fetch,
  freshMs,
  held,
  publish,
  restored,
  isUsable = () => true,
}: ResourceOptions<T>): Resource {
  let running: Promise<void> | undefined
  let newest = 0
  let lastFailure: string | undefined

  const isFresh = () => {
    const { data, fetchedAt } = held()
    if (data === null || data === undefined || !isUsable(data)) return false
    // A clock that was set back must not keep old news for ever.
    const age = Date.now() - fetchedAt
    return age >= 0 && age < freshMs
  }

  async function run(force: boolean) {
    const own = ++newest
    publish({ loading: true, error: null })
    let news: ResourceNews<T>
    try {
      const data = await fetch(force)
      if (!isUsable(data)) throw new Error('The answer is empty')
      news = { data: keepUnchanged(held().data, data), fetchedAt: Date.now() }
    } catch (error) {
      news = { error: errorText(error) }
      // The log hears of a service that is down once, and of a lost connection never.
      if (news.error !== lastFailure && !isNetworkError(error)) log.error(`[${name}]`, news.error)
    }
    lastFailure = news.error ?? undefined
    if (own === newest) publish({ ...news, loading: false })
  }

  return {
    isFresh,
    async load(force = false) {
      await restored
      if (!force && isFresh()) return
      if (running) return running
      const own = run(force).finally(() => {
        if (running === own) running = undefined
      })
      running = own
      return own
    },
    cancel() {
      newest++
      running = undefined
      publish({ loading: false })
    },
  }
}

/** Entries of a list are found again by their id: one more on top moves them all, and changes none. */
export function keepUnchanged<T>(before: T | null | undefined, after: T): T {
  if (!Array.isArray(before) || !Array.isArray(after)) return replaceEqualDeep(before, after)
  const known = new Map(before.map((entry) => [idOf(entry), entry]))
  const list = after.map((entry) => replaceEqualDeep(known.get(idOf(entry)), entry))
  const isSame = list.length === before.length && list.every((entry, i) => entry === before[i])
  return isSame ? before : (list as T)
}

const idOf = (entry: unknown) => (entry as { id?: unknown } | null)?.id
