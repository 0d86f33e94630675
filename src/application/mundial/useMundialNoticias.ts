import type { QuerylyItem, SearchResultItem } from '@/domain/entities/busqueda'
import { normalizeLinkToPathname, parseQuerylyItem } from '@/shared/utils/parsers/parseQuerylyItem'
import { useSearchQueryly } from '../busqueda/useSearchQueryly'

const SPORTS = { facetedKey: 'section|', facetedValue: 'trevandal deportes|' }

/** The search also finds what other desks wrote. Takes a path in lower case. */
export const isAllowedPathname = (path: string) => path.startsWith('/deportes/')

function parseMundialQuerylyItem(item: QuerylyItem): SearchResultItem[] {
  const isSports = isAllowedPathname(normalizeLinkToPathname(item.link).toLowerCase())
  const result = isSports && parseQuerylyItem(item)
  return result ? [result] : []
}

/** The newspaper's articles on the World Cup. */
export function useMundialNoticias() {
  const { results, loading, error, retry } = useSearchQueryly('mundial', SPORTS)
  return { results: results.flatMap(parseMundialQuerylyItem), loading, error, retry }
}
