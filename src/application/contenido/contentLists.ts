import { useMemo } from 'react'
import {
  queryOptions,
  useIsFetching,
  useQueries,
  useQuery,
  useQueryClient,
  type QueryClient,
} from '@tanstack/react-query'
import { keepUnchanged } from '../common/resource'
import { buildPersistQueryMeta, QUERY_CACHE_MAX_AGE_MS } from './queryClient'
import type { ContentListResult, ContentListSource } from '@/domain/entities/nota'
import { fetchCollectionContentList, fetchSectionContentList } from '@/infrastructure/api/contentListService'
import { normalizeCollectionId, normalizeSectionSlug } from '@/shared/config/contentApiRoutes'

export const CONTENT_LIST_STALE_TIME_MS = 30 * 60_000
export const CONTENT_LIST_GC_TIME_MS = QUERY_CACHE_MAX_AGE_MS

export const contentListQueryKeys = {
  all: ['content-list'],
  collectionRoot: ['content-list', 'collection'],
  sectionRoot: ['content-list', 'section'],
  collection: (id: string) => ['content-list', 'collection', normalizeCollectionId(id)],
  section: (slug: string) => ['content-list', 'section', normalizeSectionSlug(slug)],
} as const

export const normalizeContentListSource = (source: ContentListSource): ContentListSource =>
  source.kind === 'collection'
    ? { kind: 'collection', id: normalizeCollectionId(source.id) }
    : { kind: 'section', slug: normalizeSectionSlug(source.slug) }

/** Its id, or its section's slug. */
const nameOf = (source: ContentListSource) => (source.kind === 'collection' ? source.id : source.slug)

export const isContentListSourceReady = (source: ContentListSource) => nameOf(normalizeContentListSource(source)) !== ''

export const getContentListQueryKey = (source: ContentListSource) => contentListQueryKeys[source.kind](nameOf(source))

export const fetchContentListBySource = (source: ContentListSource) =>
  source.kind === 'collection' ? fetchCollectionContentList(source.id) : fetchSectionContentList(source.slug)

/**
 * Its notes, unless it lost them all from one refresh to the next: then something went wrong at the newspaper, and what
 * the device holds stays.
 */
async function refreshList(source: ContentListSource, held?: ContentListResult) {
  const list = await fetchContentListBySource(source)
  if (held?.notas.length && !list.notas.length) throw new Error('The list came back empty')
  return list
}

export function createContentListQueryOptions(source: ContentListSource, enabled = true) {
  const normalized = normalizeContentListSource(source)
  return queryOptions({
    queryKey: getContentListQueryKey(normalized),
    queryFn: ({ client, queryKey }) => refreshList(normalized, client.getQueryData(queryKey)),
    enabled: enabled && isContentListSourceReady(normalized),
    // Asked for again at each visit: an empty list, and one from later than now, when the clock was set back.
    staleTime: ({ state: { data, dataUpdatedAt } }) =>
      data?.notas.length && dataUpdatedAt <= Date.now() ? CONTENT_LIST_STALE_TIME_MS : -Infinity,
    gcTime: CONTENT_LIST_GC_TIME_MS,
    // The reader opens the app in the morning where they left it at night, and would take the old news for today's.
    refetchOnWindowFocus: true,
    // A new note on top moves all the others down; they stay the same objects, so their cards are not drawn again.
    structuralSharing: (before, after) => {
      const list = after as ContentListResult
      return { ...list, notas: keepUnchanged((before as ContentListResult | undefined)?.notas, list.notas) }
    },
    meta: { ...buildPersistQueryMeta('content-list'), contentType: 'CONTENT_LIST', source: normalized },
  })
}

export const useCollectionContentList = (id: string, { enabled = true } = {}) =>
  useQuery(createContentListQueryOptions({ kind: 'collection', id }, enabled))

export const useSectionContentList = (slug: string, { enabled = true } = {}) =>
  useQuery(createContentListQueryOptions({ kind: 'section', slug }, enabled))

/** One result for each source, in their order. */
export const useContentListQueries = (sources: readonly ContentListSource[]) =>
  useQueries({ queries: sources.map((source) => createContentListQueryOptions(source)) })

/** Of "collection", of "section", or of both for any other kind. */
function rootKey(kind?: string) {
  if (kind === 'collection') return contentListQueryKeys.collectionRoot
  return kind === 'section' ? contentListQueryKeys.sectionRoot : contentListQueryKeys.all
}

/** The lists that the cache holds, whoever asked for them. */
export const getCachedContentLists = (client: QueryClient, kind?: string) =>
  client.getQueriesData<ContentListResult>({ queryKey: rootKey(kind) }).flatMap(([, list]) => list ?? [])

export function useCachedContentLists(kind?: string) {
  'use no memo'
  const client = useQueryClient()
  const fetching = useIsFetching({ queryKey: rootKey(kind) })
  // The cache changes when a fetch ends, which neither the compiler nor the linter can see.
  // eslint-disable-next-line react-hooks/exhaustive-deps
  return useMemo(() => getCachedContentLists(client, kind), [client, kind, fetching])
}

export async function clearContentListQueryCache(client: QueryClient) {
  await client.cancelQueries({ queryKey: contentListQueryKeys.all })
  client.removeQueries({ queryKey: contentListQueryKeys.all })
}
