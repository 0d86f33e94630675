import { useEffect } from 'react'
import { queryOptions, useQuery, type QueryClient } from '@tanstack/react-query'
import { followReader } from '@/application/cuenta/readerChange'
import { useUserTypeStore, whenRestored } from '@/application/cuenta/useUserTypeStore'
import { buildPersistQueryMeta, QUERY_CACHE_MAX_AGE_MS } from '@/application/contenido/queryClient'
import type { NotaDetail } from '@/domain/entities/notaDetail'
import { fetchNotaDetail, type NotaDetailRequest } from '@/infrastructure/api/notaService'
import { log } from '@/shared/lib/log'
import { normalizeNotaUrlPath } from '@/shared/utils/notaUrlPath'
import { settleWithin } from '@/shared/utils/settleWithin'
import { notaQueryKeys } from './notaQueryKeys'
import { rememberReading } from './readNotas'

export const NOTA_STALE_TIME_MS = 5 * 60_000
export const NOTA_GC_TIME_MS = QUERY_CACHE_MAX_AGE_MS

type NotaAddress = Pick<NotaDetailRequest, 'id' | 'urlPath'>

export function getNotaQueryKey({ id, urlPath }: NotaAddress): readonly string[] {
  if (id) return notaQueryKeys.id(id)
  const path = normalizeNotaUrlPath(urlPath)
  return path ? notaQueryKeys.url(path) : notaQueryKeys.all
}

/** Files an article under both its keys. */
export function hydrateNotaQueryData(client: QueryClient, nota?: NotaDetail | null, urlPath?: string | null) {
  if (!nota) return
  const path = normalizeNotaUrlPath(nota.url) ?? normalizeNotaUrlPath(urlPath)
  if (nota.id) client.setQueryData(notaQueryKeys.id(nota.id), nota)
  if (path) client.setQueryData(notaQueryKeys.url(path), nota)
}

/** The query of one article, for every screen and card that shows it. */
export function createNotaQueryOptions(request: NotaDetailRequest, contentType = 'NOTA_DETAIL') {
  const { id } = request
  const urlPath = normalizeNotaUrlPath(request.urlPath)
  return queryOptions({
    queryKey: getNotaQueryKey(request),
    queryFn: async ({ client, queryKey }) => {
      // Who comes by a link is faster than their session; a phone that is slow to tell keeps nobody waiting.
      const restored = whenRestored()
      const isSlow = await settleWithin(restored, 1000).then(
        () => false,
        () => true,
      )
      const isStillThere = followReader()
      const answer = fetchNotaDetail({ ...currentReader(), ...request, urlPath })
      if (isSlow) void Promise.allSettled([answer, restored]).then(() => askAsMember(client, queryKey))
      const { nota } = await answer
      // The query itself was reset for the next reader, but not what runs here.
      if (isStillThere()) hydrateNotaQueryData(client, nota, urlPath)
      return nota
    },
    enabled: Boolean(id || urlPath),
    staleTime: NOTA_STALE_TIME_MS,
    gcTime: NOTA_GC_TIME_MS,
    meta: { ...buildPersistQueryMeta('nota'), contentType, id, urlPath },
  })
}

/**
 * Who asks, as the content service wants to know it, unless the caller says so. Read at each request: another reader may
 * have come.
 */
function currentReader() {
  const { usuario } = useUserTypeStore.getState()
  return { userUuid: usuario?.id || 'anonimo', userPPID: usuario?.ppid || '' }
}

/** Asks again for what a member was given as a stranger, once the query has taken that answer. */
function askAsMember(client: QueryClient, queryKey: readonly string[]) {
  if (useUserTypeStore.getState().userType === 'anonimo') return
  setTimeout(() => void client.invalidateQueries({ queryKey, exact: true }))
}

interface NotaQueryRequest extends NotaAddress {
  fromNotification?: boolean
}

/** The article that the reader has opened. A stored one is there at once and is refreshed behind the reader's back. */
export function useNotaQuery({ id, urlPath, fromNotification = false }: NotaQueryRequest) {
  const options = createNotaQueryOptions({ id, urlPath, fromNotification })
  const query = useQuery({
    ...options,
    // A live article goes on while its reader is elsewhere.
    refetchOnWindowFocus: ({ state }) => Boolean(state.data?.contenido.some(({ tipo }) => tipo === 'tiempo')),
  })
  const { data: nota, error, isLoading, isFetching, refetch } = query

  const isUnaddressed = !options.enabled
  useEffect(() => {
    if (isUnaddressed) log.warn('[useNotaQuery] called without id/urlPath', { id, urlPath, fromNotification })
  }, [isUnaddressed, id, urlPath, fromNotification])

  useEffect(() => {
    if (nota?.id) void rememberReading(nota.id)
  }, [nota?.id])

  return { data: nota ?? null, loading: isLoading, error, refetch, isFetching }
}

/** Loads an article before the reader asks for it. Rejects when that fails. */
export async function prefetchNotaQuery(client: QueryClient, request: NotaDetailRequest) {
  const options = createNotaQueryOptions(request)
  if (options.enabled) await client.fetchQuery(options)
}

/** Whether an article can be read at once, however old the stored record is. */
export function hasNotaDetailCached(client: QueryClient, { id, urlPath }: NotaAddress) {
  const path = normalizeNotaUrlPath(urlPath)
  const keys = [id && notaQueryKeys.id(id), path && notaQueryKeys.url(path)]
  return keys.some((key) => key && client.getQueryData(key) !== undefined)
}
