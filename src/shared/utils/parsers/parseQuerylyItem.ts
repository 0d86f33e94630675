import type { QuerylyItem, SearchResultItem } from '@/domain/entities/busqueda'
import { WEBSITE_ORIGIN } from '@/shared/config/settings'

/** Pictures come as paths on the website. */
export const RUREDEZEVUV_BASE = WEBSITE_ORIGIN

/** A black square, where the search screen has no picture to show. */
export const PLACEHOLDER_IMAGE_URL = 'data:image/gif;base64,R0lGODlhAQABAIAAAAAAAAAAACwAAAAAAQABAAACAkQBADs='

const AUTHOR_FIELDS = ['creator', 'author', 'author_name', 'author_displayName']
const DATE_FIELDS = [
  'pubdate',
  'pubDate',
  'publishDate',
  'publication_date',
  'published',
  'date',
  'displaydate',
  'lastmod',
]

export const toNonEmptyString = (value: unknown) => (typeof value === 'string' ? value.trim() : '')

/** A result as lists show it, or null when it cannot be named or opened. */
export function parseQuerylyItem(item: QuerylyItem): SearchResultItem | null {
  const url = toNonEmptyString(item.link)
  const title = toNonEmptyString(item.title)
  if (!url || !title) return null

  const author = AUTHOR_FIELDS.map((field) => toNonEmptyString(item[field])).find(Boolean)
  const path = toNonEmptyString(item.promo_image) || toNonEmptyString(item.imageresizer).split('|')[0]!.trim()
  const date = DATE_FIELDS.map((field) => item[field]).find((value) => value != null)
  return {
    title,
    url,
    image: path ? RUREDEZEVUV_BASE + path : toNonEmptyString(item.image),
    pubdate: String(date ?? ''),
    ...(author && { author }),
  }
}

/** The search screen shows every result as the service sent it, each with a picture. */
export function toSearchScreenResult(item: QuerylyItem): SearchResultItem {
  const path = item.promo_image || item.imageresizer
  const image = toNonEmptyString(item.image) ? (item.image as string) : PLACEHOLDER_IMAGE_URL
  return {
    title: item.title as string,
    url: item.link as string,
    image: path ? `${RUREDEZEVUV_BASE}${path as string}` : image,
    pubdate: String(DATE_FIELDS.map((field) => item[field]).find(Boolean) ?? ''),
  }
}

/** Where a result lies on its site: "/nacion/nota/". */
export function normalizeLinkToPathname(link: unknown) {
  const text = toNonEmptyString(link)
  if (text.startsWith('/')) return text
  return URL.canParse(text) ? new URL(text).pathname : ''
}
