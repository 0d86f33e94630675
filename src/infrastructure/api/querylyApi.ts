import type { QuerylyItem, SearchFacet } from '@/domain/entities/busqueda'
import { setting } from '@/shared/config/settings'
import { fetchWithTimeout } from '@/shared/utils/fetchWithTimeout'

const ATTEMPTS = 3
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

async function requestItems(url: string) {
  const response = await fetchWithTimeout(url)
  if (!response.ok) throw new Error(`HTTP ${response.status}: ${response.statusText}`)
  const { items } = (await response.json()) as { items?: QuerylyItem[] }
  return items ?? []
}

/** The website's pages that fit a text, best first. */
export async function searchSite(query: string, facet?: SearchFacet) {
  const url = buildSearchUrl(query, facet)
  for (let attempt = 1; ; attempt++) {
    try {
      return await requestItems(url)
    } catch (error) {
      if (attempt === ATTEMPTS) throw error
      await new Promise((resolve) => setTimeout(resolve, 1000 * 2 ** (attempt - 1)))
    }
  }
}
