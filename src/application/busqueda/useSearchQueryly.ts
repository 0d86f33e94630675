import { useEffect, useState } from 'react'
import type { QuerylyItem, SearchFacet } from '@/domain/entities/busqueda'
import { searchSite } from '@/infrastructure/api/querylyApi'
import { log } from '@/shared/lib/log'

const CACHE_MAX_AGE_MS = 5 * 60_000
const CACHE_SIZE = 20

interface SearchState {
  /** What these results answer, or wait to answer. */
  key?: string
  results: QuerylyItem[]
  loading: boolean
  error: string | null
}

const NOTHING: QuerylyItem[] = []

/** A word of three letters or more is usually still being typed. */
const debounceMs = (query: string) => (query.length <= 2 ? 100 : 300)

/**
 * Searches the website for a text. While a search runs, and after one that failed, `results` are still those of the
 * search before.
 */
export function useSearchQueryly(query: string, { facetedKey = '', facetedValue = '' }: Partial<SearchFacet> = {}) {
  const [cache] = useState(createResultCache)
  const [state, setState] = useState<SearchState>({ results: NOTHING, loading: false, error: null })
  const { results, loading, error } = state
  const key = facetedValue ? `${query}::${facetedValue}` : query

  // Adjusted while rendering: no frame may show the last search as the answer to this one.
  if (state.key !== key) {
    const known = query.trim() ? cache.read(key) : NOTHING
    setState({ key, results: known ?? results, loading: !known, error: null })
  }

  useEffect(() => {
    if (!loading) return
    let isCurrent = true
    const search = async () => {
      try {
        const found = await searchSite(query, facetedValue ? { facetedKey, facetedValue } : undefined)
        if (!isCurrent) return
        cache.store(key, found)
        setState({ key, results: found, loading: false, error: null })
      } catch (failure) {
        if (!isCurrent) return
        log.warn(`Search error for "${query}"`, failure)
        setState((last) => ({ ...last, loading: false, error: (failure as Error).message || 'Error desconocido' }))
      }
    }
    const timer = setTimeout(() => void search(), debounceMs(query))
    return () => {
      isCurrent = false
      clearTimeout(timer)
    }
  }, [cache, key, query, facetedKey, facetedValue, loading])

  /** Asks again, as if for the first time. */
  const retry = () => setState({ key, results: NOTHING, loading: true, error: null })

  return { results, loading, searching: loading, error, retry }
}

/** The last searches, for a reader who goes back and forth between them. */
function createResultCache() {
  const entries = new Map<string, { results: QuerylyItem[]; timestamp: number }>()
  return {
    read(key: string) {
      const entry = entries.get(key)
      return entry && Date.now() - entry.timestamp <= CACHE_MAX_AGE_MS ? entry.results : undefined
    },
    store(key: string, results: QuerylyItem[]) {
      entries.delete(key)
      if (entries.size >= CACHE_SIZE) entries.delete(entries.keys().next().value!)
      entries.set(key, { results, timestamp: Date.now() })
    },
  }
}
