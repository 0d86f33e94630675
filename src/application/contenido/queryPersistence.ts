import { hashKey, type DehydratedState } from '@tanstack/react-query'
import { createAsyncStoragePersister, type AsyncPersistRetryer } from '@tanstack/query-async-storage-persister'
import type { PersistedClient } from '@tanstack/react-query-persist-client'
import type { NotaDetail } from '@/domain/entities/notaDetail'
import { ASYNC_STORAGE_ENTRY_MAX_BYTES, getUtf8ByteLength } from '@/infrastructure/storage/asyncStorageBudget'
import { keyValue } from '@/platform/keyValue'
import { normalizeNotaUrlPath } from '@/shared/utils/notaUrlPath'
import { readStoredArticle, readStoredList } from '@/shared/utils/parsers/storedRecords'
import { waitForIdle } from '@/shared/utils/scheduleIdleTask'
import { notaQueryKeys } from '../nota/notaQueryKeys'
import { readingsSince, readNotasRestored } from '../nota/readNotas'
import {
  QUERY_CACHE_BUSTER,
  QUERY_CACHE_KEY,
  QUERY_CACHE_MAX_AGE_MS,
  QUERY_PERSIST_THROTTLE_MS,
  queryClient,
  shouldPersistQuery,
} from './queryClient'

class SnapshotTooLargeError extends Error {
  constructor(readonly excessBytes: number) {
    super(`The snapshot is ${excessBytes} bytes too large`)
  }
}

const storage = {
  getItem: (key: string) => keyValue.getItem(key),
  removeItem: (key: string) => keyValue.removeItem(key),
  async setItem(key: string, text: string) {
    const excessBytes = getUtf8ByteLength(text) - ASYNC_STORAGE_ENTRY_MAX_BYTES
    if (excessBytes > 0) throw new SnapshotTooLargeError(excessBytes)
    await keyValue.setItem(key, text)
  },
}

type Saved = DehydratedState['queries'][number]

const articleIn = ({ queryKey, state }: Saved) =>
  queryKey[0] === notaQueryKeys.all[0] ? (state.data as Partial<NotaDetail>) : undefined

/** What the reader misses least has the highest rank: what was only fetched ahead, then what was read longest ago. */
const rankOf = (query: Saved) => {
  const article = articleIn(query)
  return article ? readingsSince(article.id ?? '') : -1
}

/**
 * Leaves out articles before content lists, so that the front page outlives them. A full device does not say how much is
 * too much: then one goes at a time.
 */
const shrinkSnapshot: AsyncPersistRetryer = ({ persistedClient, error }) => {
  const { clientState } = persistedClient
  const queries = clientState.queries
    .filter((query) => !isRepeated(query))
    .map((query) => ({ query, rank: rankOf(query) }))
    .sort((a, b) => (a.rank === b.rank ? a.query.state.dataUpdatedAt - b.query.state.dataUpdatedAt : b.rank - a.rank))
    .map(({ query }) => query)
  if (!queries.length) return undefined

  let excess = error instanceof SnapshotTooLargeError ? error.excessBytes : 1
  while (excess > 0 && queries.length) excess -= getUtf8ByteLength(JSON.stringify(queries.shift()))
  return { ...persistedClient, clientState: { ...clientState, queries } }
}

/** An article lies under its id and under its path, and is saved once. */
function isRepeated(query: Saved) {
  const [, kind, path] = query.queryKey
  const article = kind === 'url' ? articleIn(query) : undefined
  return Boolean(article?.id) && path === normalizeNotaUrlPath(article?.url)
}

/**
 * As it is held now: a snapshot waits for its turn, and the reader whose articles it holds may have left meanwhile. A
 * refresh that failed takes nothing away: what was there before is kept as it arrived.
 */
function heldNow(query: Saved): Saved[] {
  const state = queryClient.getQueryState(query.queryKey)
  return state?.data === undefined ? [] : [{ ...query, state: { ...state, status: 'success', error: null } }]
}

const toSnapshot = ({ queries, ...rest }: DehydratedState): DehydratedState => ({
  ...rest,
  queries: queries.flatMap(heldNow).filter((query) => !isRepeated(query)),
})

/** What can be used of a snapshot, with each article under both its keys again. */
function fromSnapshot(text: string): PersistedClient {
  const client = JSON.parse(text) as PersistedClient
  const queries = client.clientState.queries.flatMap((query): Saved[] => {
    const isArticle = articleIn(query) !== undefined
    const data = isArticle ? readStoredArticle(query.state.data) : readStoredList(query.state.data)
    if (!data) return []
    // A clock that was set back must not keep old news for ever.
    const dataUpdatedAt = query.state.dataUpdatedAt > Date.now() ? 0 : query.state.dataUpdatedAt
    const restored = { ...query, state: { ...query.state, data, dataUpdatedAt } }
    const path = 'url' in data && query.queryKey[1] === 'id' ? normalizeNotaUrlPath(data.url) : null
    if (!path) return [restored]
    const queryKey = notaQueryKeys.url(path)
    return [restored, { ...restored, queryKey, queryHash: hashKey(queryKey) }]
  })
  return { ...client, clientState: { ...client.clientState, queries } }
}

/** With `atOnce`, a snapshot waits neither for the one before nor for an idle moment. */
export const createQueryPersistOptions = ({ atOnce = false } = {}) => ({
  persister: createAsyncStoragePersister({
    storage,
    key: QUERY_CACHE_KEY,
    throttleTime: atOnce ? 0 : QUERY_PERSIST_THROTTLE_MS,
    async serialize(client) {
      await Promise.all([!atOnce && waitForIdle({ timeout: QUERY_PERSIST_THROTTLE_MS }), readNotasRestored])
      return JSON.stringify({ ...client, clientState: toSnapshot(client.clientState) })
    },
    deserialize: fromSnapshot,
    retry: shrinkSnapshot,
  }),
  buster: QUERY_CACHE_BUSTER,
  maxAge: QUERY_CACHE_MAX_AGE_MS,
  dehydrateOptions: { shouldDehydrateQuery: shouldPersistQuery, shouldDehydrateMutation: () => false },
})
