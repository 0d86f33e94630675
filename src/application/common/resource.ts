import { replaceEqualDeep } from '@tanstack/react-query'
import { errorText } from '@/shared/utils/errorText'

/** What a store tells about one piece of server data, under the names that the store gives them. */
export interface ResourceNews<T> {
  /** Only with an answer: a failure keeps what is held. */
  data?: T
  fetchedAt?: number
  loading?: boolean
  error?: string | null
}

interface ResourceOptions<T> {
  fetch: () => Promise<T>
  freshMs: number
  held: () => { data: T | null | undefined; fetchedAt: number }
  publish: (news: ResourceNews<T>) => void
  /** Settles once the last start's copy is back; nothing is asked before. */
  restored?: Promise<unknown>
  /** Answers without content that are never true count as failures. */
  isUsable?: (data: T) => boolean
}

/**
 * Loads one piece of server data for a store. Callers at the same time share one request, the newest answer wins, what
 * did not change stays the same object, and a failure takes nothing away.
 */
export function createResource<T>({ fetch, freshMs, held, publish, restored, isUsable }: ResourceOptions<T>) {
  let running: Promise<void> | undefined
  let newest = 0

  const isFresh = () => {
    const { data, fetchedAt } = held()
    const age = Date.now() - fetchedAt
    // A clock that was set back must not keep old news for ever.
    return data !== null && data !== undefined && age >= 0 && age < freshMs
  }

  async function run() {
    const own = ++newest
    publish({ loading: true, error: null })
    let news: ResourceNews<T>
    try {
      const data = await fetch()
      if (isUsable && !isUsable(data)) throw new Error('The answer is empty')
      news = { data: keepUnchanged(held().data, data), fetchedAt: Date.now() }
    } catch (error) {
      news = { error: errorText(error) }
    }
    if (own === newest) publish({ ...news, loading: false })
  }

  return {
    isFresh,
    /** Asks when the data is missing or old; with `force` in any case. Never rejects. */
    async load(force = false) {
      await restored
      if (!force && isFresh()) return
      if (running && !force) return running
      const own = run().finally(() => {
        if (running === own) running = undefined
      })
      running = own
      return own
    },
    /** Forgets a request on its way, as when another reader has come. */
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
