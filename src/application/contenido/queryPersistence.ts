import type { DehydratedState } from '@tanstack/react-query'
import { createAsyncStoragePersister, type AsyncPersistRetryer } from '@tanstack/query-async-storage-persister'
import { ASYNC_STORAGE_ENTRY_MAX_BYTES, getUtf8ByteLength } from '@/infrastructure/storage/asyncStorageBudget'
import { keyValue } from '@/platform/keyValue'
import { waitForIdle } from '@/shared/utils/scheduleIdleTask'
import {
  QUERY_CACHE_BUSTER,
  QUERY_CACHE_KEY,
  QUERY_CACHE_MAX_AGE_MS,
  QUERY_PERSIST_THROTTLE_MS,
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

/**
 * Leaves out what the reader misses least: articles before content lists, the one updated longest ago first. So the
 * front page outlives the articles read since. A full device does not say how much is too much: then one goes at a time.
 */
const shrinkSnapshot: AsyncPersistRetryer = ({ persistedClient, error }) => {
  const { clientState } = persistedClient
  const queries = [...clientState.queries].sort(
    (a, b) =>
      Number(b.meta?.persistFamily === 'nota') - Number(a.meta?.persistFamily === 'nota') ||
      a.state.dataUpdatedAt - b.state.dataUpdatedAt,
  )
  if (!queries.length) return undefined

  let excess = error instanceof SnapshotTooLargeError ? error.excessBytes : 1
  while (excess > 0 && queries.length) excess -= getUtf8ByteLength(JSON.stringify(queries.shift()))
  return { ...persistedClient, clientState: { ...clientState, queries } }
}

/** A refresh that failed takes nothing away: what was there before is kept as it arrived. */
const withoutFailures = ({ queries, ...rest }: DehydratedState): DehydratedState => ({
  ...rest,
  queries: queries.map((query) => ({ ...query, state: { ...query.state, status: 'success', error: null } })),
})

export const createQueryPersistOptions = () => ({
  persister: createAsyncStoragePersister({
    storage,
    key: QUERY_CACHE_KEY,
    throttleTime: QUERY_PERSIST_THROTTLE_MS,
    async serialize(client) {
      await waitForIdle({ timeout: QUERY_PERSIST_THROTTLE_MS })
      return JSON.stringify({ ...client, clientState: withoutFailures(client.clientState) })
    },
    retry: shrinkSnapshot,
  }),
  buster: QUERY_CACHE_BUSTER,
  maxAge: QUERY_CACHE_MAX_AGE_MS,
  dehydrateOptions: { shouldDehydrateQuery: shouldPersistQuery, shouldDehydrateMutation: () => false },
})
