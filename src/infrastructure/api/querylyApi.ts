import type { QuerylyItem, SearchFacet } from '@/domain/entities/busqueda'
import { setting } from '@/shared/config/settings'
import { isRecord } from '@/shared/utils/read'
import { ApiError, createClient, INVALID_REPLY } from './client'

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

const search = createClient({ base: 'QUERYLY_ENDPOINT', timeout: 15_000 })

/** The website's pages that fit a text, best first. */
export async function searchSite(text: string, facet?: SearchFacet): Promise<QuerylyItem[]> {
  // Written as a form, in which a blank is "+".
  const query = new URLSearchParams({
    queryly_key: setting('API_KEY_QUERYLY'),
    batchsize: BATCH_SIZE,
    extendeddatafields: EXTENDED_FIELDS,
    ...(facet && { showfaceted: 'true', facetedkey: facet.facetedKey, facetedvalue: facet.facetedValue }),
    query: text,
  })
  const reply = await search.read(`?${query}`)
  // Without a list it found nothing, unless it tells of an error.
  const items = isRecord(reply) && !reply.message && !reply.error ? (reply.items ?? []) : null
  if (!Array.isArray(items)) throw new ApiError(INVALID_REPLY)
  // The same page comes twice now and then, and lists would draw it in one of its places only.
  return [...new Map(items.filter(isRecord).map((item) => [item.link ?? item, item])).values()]
}
