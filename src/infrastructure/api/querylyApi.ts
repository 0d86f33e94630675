import type { QuerylyItem, SearchFacet } from '@/domain/entities/busqueda'
import { setting } from '@/shared/config/settings'
import { fetchWithTimeout } from '@/shared/utils/fetchWithTimeout'
import { isRecord, readAt } from '@/shared/utils/read'
import { ApiError, INVALID_REPLY, readReply } from './client'

/** The service gives one batch; there is no second page. */
const BATCH_SIZE = '50'
const EXTENDED_FIELDS = [
  'promo_image',
  'imageresizer',
  'creator',
  'author',
  'author_name',
  'author_displayName',
  'pubdate',
  'pubDate',
  'publishDate',
  'publication_date',
  'published',
  'date',
  'displaydate',
  'lastmod',
  'publishedAt',
].join(',')

function buildSearchUrl(query: string, facet?: SearchFacet) {
  const params = new URLSearchParams({
    queryly_key: setting('API_KEY_QUERYLY'),
    batchsize: BATCH_SIZE,
    extendeddatafields: EXTENDED_FIELDS,
    ...(facet && { showfaceted: 'true', facetedkey: facet.facetedKey, facetedvalue: facet.facetedValue }),
    query,
  })
  return `${setting('QUERYLY_ENDPOINT')}?${params}`
}

/** The website's pages that fit a text, best first. */
export async function searchSite(query: string, facet?: SearchFacet): Promise<QuerylyItem[]> {
  const response = await fetchWithTimeout(buildSearchUrl(query, facet))
  if (!response.ok) throw new ApiError(`HTTP ${response.status}: ${response.statusText}`, response.status)
  const items = readAt(await readReply(response), 'items')
  if (!Array.isArray(items)) throw new ApiError(INVALID_REPLY, response.status)
  return items.filter(isRecord)
}
