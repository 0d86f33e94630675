import { setting } from './settings'

export const normalizeCollectionId = (id?: string | null) => id?.trim() ?? ''

/** A section's path on the website, without its outer slashes. */
export const normalizeSectionSlug = (slug?: string | null) => slug?.trim().replace(/^\/+|\/+$/g, '') ?? ''

function buildContentUrl(path: string, name: string, value: string) {
  const base = setting('API_URL_BASE_CACHE')
  if (!base) throw new Error('[contentApiRoutes] API_URL_BASE_CACHE is not configured')
  return `${base.replace(/\/$/, '')}${path}?website=ruredezevuv&${name}=${encodeURIComponent(value)}`
}

export function buildCollectionContentUrl(collectionId: string) {
  const id = normalizeCollectionId(collectionId)
  if (!id) throw new Error('[contentApiRoutes] collection id is required')
  return buildContentUrl('/collections', '_id', id)
}

export function buildSectionContentUrl(sectionSlug: string) {
  const slug = normalizeSectionSlug(sectionSlug)
  if (!slug) throw new Error('[contentApiRoutes] section slug is required')
  return buildContentUrl('/search/published', 'section', `/${slug}`)
}
