import { useQueryClient } from '@tanstack/react-query'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import type { SearchResultItem } from '@/domain/entities/busqueda'
import { log } from '@/shared/lib/log'
import { extractUrlPath } from '@/shared/utils/notaUrlPath'
import { hasNotaDetailCached, prefetchNotaQuery } from '../nota/useNotaQuery'

const WORKERS = 6
const FIRST_ROWS = 10
const FIRST_BUDGET_MS = 1200

/**
 * Loads the articles behind search results before the reader opens them. `isReady` tells that the first ones are there,
 * as far as the time allowed.
 */
export function useResultsPrefetch(results: SearchResultItem[]) {
  const client = useQueryClient()
  const handed = useRef(new Set<string>())
  const [readyResults, setReadyResults] = useState<SearchResultItem[]>()

  /** The articles of the rows from `first` to `last`. No new one is asked for after `budgetMs`. */
  const prefetchRows = async (first: number, last: number, budgetMs: number) => {
    const paths = results.slice(Math.max(0, first), last + 1).flatMap(({ url }) => extractUrlPath(url) ?? [])
    const until = Date.now() + budgetMs
    const work = async () => {
      while (paths.length && Date.now() <= until) {
        const urlPath = paths.shift()!
        if (handed.current.has(urlPath)) continue
        handed.current.add(urlPath)
        if (hasNotaDetailCached(client, { urlPath })) continue
        await prefetchNotaQuery(client, { urlPath }).catch((error: unknown) =>
          log.debug('[SearchResultsList] prefetch failed', { urlPath, error }),
        )
      }
    }
    await Promise.all(Array.from({ length: Math.min(WORKERS, paths.length) }, work))
  }

  const prefetchFirst = useEffectEvent(() => {
    handed.current = new Set()
    return prefetchRows(0, FIRST_ROWS - 1, FIRST_BUDGET_MS)
  })

  useEffect(() => {
    let isCurrent = true
    const show = () => {
      if (isCurrent) setReadyResults(results)
    }
    void prefetchFirst().then(show)
    // An article that does not come keeps nobody waiting.
    const timer = setTimeout(show, FIRST_BUDGET_MS)
    return () => {
      isCurrent = false
      clearTimeout(timer)
    }
  }, [results])

  return { isReady: readyResults === results, prefetchRows }
}
