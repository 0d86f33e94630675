import { keepPreviousData, useQuery } from '@tanstack/react-query'
import { useEffect, useState } from 'react'
import type { QuerylyItem, SearchFacet } from '@/domain/entities/busqueda'
import { searchSite } from '@/infrastructure/api/querylyApi'
import { isTimeoutError } from '@/shared/utils/networkErrors'

const FRESH_MS = 5 * 60_000
const NOTHING: QuerylyItem[] = []

/** A word of three letters or more is usually still being typed. */
const debounceMs = (query: string) => (query.length <= 2 ? 100 : 300)

/** Searches the website for a text. While a search runs, `results` are still those of the search before. */
export function useSearchQueryly(query: string, { facetedKey = '', facetedValue = '' }: Partial<SearchFacet> = {}) {
  const isSearch = query.trim() !== ''
  const [typed, setTyped] = useState('')
  const isTyping = typed !== query
  useEffect(() => {
    const timer = setTimeout(() => setTyped(query), debounceMs(query))
    return () => clearTimeout(timer)
  }, [query])

  const search = useQuery({
    queryKey: ['busqueda', query, facetedKey, facetedValue],
    queryFn: () => searchSite(query, facetedValue ? { facetedKey, facetedValue } : undefined),
    enabled: isSearch && !isTyping,
    staleTime: FRESH_MS,
    gcTime: FRESH_MS,
    retry: (earlierFailures, error) => earlierFailures < 2 && !isTimeoutError(error),
    // The reader waits for this one: without a connection it fails at once.
    networkMode: 'always',
    placeholderData: keepPreviousData,
    notifyOnChangeProps: ['data', 'error', 'isPlaceholderData'],
  })
  const isKnown = search.data !== undefined && !search.isPlaceholderData
  const error = isSearch && !isTyping && !isKnown && search.error ? search.error.message || 'Error desconocido' : null
  const loading = isSearch && !isKnown && error === null

  return {
    results: (isSearch && search.data) || NOTHING,
    loading,
    searching: loading,
    error,
    /** Asks again, as if for the first time. */
    retry: search.refetch,
  }
}
