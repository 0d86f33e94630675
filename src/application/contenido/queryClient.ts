import { QueryClient, type Query } from '@tanstack/react-query'
import { keyValue } from '@/platform/keyValue'
import { errorText } from '@/shared/utils/errorText'
import { onReaderChange } from '../cuenta/readerChange'

export const QUERY_CACHE_KEY = 'ruredezevuv-query-cache-v2'
export const LEGACY_QUERY_CACHE_KEY = 'ruredezevuv-query-cache'
/** A snapshot with another tag is not restored: change it when the saved records change. */
export const QUERY_CACHE_BUSTER = 'query-persist-v1-nota-content-list'
export const QUERY_CACHE_MAX_AGE_MS = 24 * 60 * 60_000
export const QUERY_PERSIST_THROTTLE_MS = 2000

/** What the device keeps for the next start: articles and content lists. */
const PERSIST_FAMILIES = ['nota', 'content-list'] as const
export type PersistFamily = (typeof PERSIST_FAMILIES)[number]

export const buildPersistQueryMeta = (persistFamily: PersistFamily) => ({ persist: true, persistFamily })

export const shouldPersistQuery = ({ state, meta }: Query) =>
  state.data !== undefined && meta?.persist === true && PERSIST_FAMILIES.includes(meta.persistFamily as PersistFamily)

function shouldRetry(earlierFailures: number, error: Error & { status?: number }) {
  const { name, status = 0 } = error
  const isFinal = (status >= 400 && status < 500) || name === 'AbortError' || errorText(error).includes('timeout')
  return !isFinal && earlierFailures < 3
}

export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      staleTime: 5 * 60_000,
      gcTime: 20 * 60_000,
      refetchOnWindowFocus: false,
      retry: shouldRetry,
      // A refresh in the background draws nothing until its data is there.
      notifyOnChangeProps: ['data', 'error', 'isLoading'],
    },
  },
})

export function registerPersistibleQueryDefaults(client: QueryClient) {
  for (const family of PERSIST_FAMILIES) {
    client.setQueryDefaults([family], { gcTime: QUERY_CACHE_MAX_AGE_MS, meta: buildPersistQueryMeta(family) })
  }
}

registerPersistibleQueryDefaults(queryClient)

/** An article comes as the one who asked may read it. Others that hold what was meant for one reader say `ofReader`. */
const isOfReader = ({ meta }: Query) => meta?.persistFamily === 'nota' || meta?.ofReader === true

onReaderChange((wasStranger) => {
  const queries = queryClient.getQueryCache().findAll({ predicate: isOfReader })
  for (const query of queries) {
    // What a stranger could read is no secret: who logs in goes on reading until their own copy is there.
    const isPublic = wasStranger && query.meta?.persistFamily === 'nota' && query.state.data !== undefined
    if (isPublic) query.invalidate()
    else query.reset()
  }
  // The screens learn first who reads now: what only the reader before could ask for is not asked again.
  setTimeout(() => void queryClient.refetchQueries({ type: 'active', predicate: (query) => queries.includes(query) }))
})

export async function clearAllCache() {
  queryClient.clear()
  await keyValue.multiRemove([QUERY_CACHE_KEY, LEGACY_QUERY_CACHE_KEY])
}
