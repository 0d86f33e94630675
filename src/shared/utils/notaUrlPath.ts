import { WEBSITE_ORIGIN } from '@/shared/config/settings'

const parse = (address: string, base?: string) => (URL.canParse(address, base) ? new URL(address, base) : null)

const website = parse(WEBSITE_ORIGIN)

const withoutTrailingSlashes = (path: string) => path.replace(/\/+$/, '')

/** The article's path in a link found in content, or null when the link leads anywhere but to the website. */
export function extractUrlPath(link?: string | null) {
  if (typeof link !== 'string' || link.includes('..')) return null
  const text = link.trim()
  // The address parser would encode these, or read them as something else.
  if (/[\s<>{}\\^`|]/.test(text.split(/[?#]/)[0]!)) return null

  const isPath = /^\/(?!\/)/.test(text)
  const url = text.startsWith('//') ? parse(`https:${text}`) : parse(text, isPath ? WEBSITE_ORIGIN : undefined)
  if (!url && !isPath) return null
  if (url && !(/^https?:$/.test(url.protocol) && url.host === website?.host)) return null
  return withoutTrailingSlashes(url?.pathname ?? text) || null
}

/** The one form of an article's path, which cache keys and requests use. */
export function normalizeNotaUrlPath(pathOrAddress?: string | null) {
  if (typeof pathOrAddress !== 'string') return null
  const url = pathOrAddress.startsWith('/') ? null : parse(pathOrAddress)
  if (url && url.origin !== website?.origin) return null
  const path = withoutTrailingSlashes((url?.pathname ?? pathOrAddress).trim())
  if (!path) return null
  return path.startsWith('/') ? path : `/${path}`
}
