import type { QuerylyItem, SearchResultItem } from '@/domain/entities/busqueda'
import { WEBSITE_ORIGIN } from '@/shared/config/settings'
import { readText } from '../read'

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
    pubdate: readText(date),
    ...(author && { author }),
  }
}

/** The same for the search screen, where each result has a picture. */
export function toSearchScreenResult(item: QuerylyItem): SearchResultItem | null {
  const { title, url } = parseQuerylyItem(item) ?? {}
  if (!title || !url) return null
  const path = readText(item.promo_image) || readText(item.imageresizer)
  return {
    title,
    url,
    image: path ? RUREDEZEVUV_BASE + path : toNonEmptyString(item.image) || PLACEHOLDER_IMAGE_URL,
    pubdate: DATE_FIELDS.map((field) => readText(item[field])).find(Boolean) ?? '',
  }
}

/** Where a result lies on its site: "/nacion/nota/". */
export function normalizeLinkToPathname(link: unknown) {
  const text = toNonEmptyString(link)
  if (text.startsWith('/')) return text
  return URL.canParse(text) ? new URL(text).pathname : ''
}
