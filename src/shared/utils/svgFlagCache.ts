import { ALL_MUNDIAL_FLAG_URLS } from '@/shared/config/mundialTeams'
import { log } from '@/shared/lib/log'
import { fetchWithTimeout } from './fetchWithTimeout'

const TIMEOUT_MS = 8000

/** Flags as SVG text, so that any size is drawn from one request. */
const cache = new Map<string, string>()
const running = new Map<string, Promise<string | null>>()

export const getSvgFromCache = (url: string) => cache.get(url) ?? null

/** The drawing, or null when it can't be had; the next caller tries again. */
export function loadSvgToCache(url: string): Promise<string | null> {
  const known = cache.get(url)
  if (known) return Promise.resolve(known)
  const load = running.get(url) ?? fetchSvg(url).finally(() => running.delete(url))
  running.set(url, load)
  return load
}

async function fetchSvg(url: string) {
  try {
    const response = await fetchWithTimeout(url, { timeout: TIMEOUT_MS })
    const text = response.ok ? await response.text() : ''
    // Public networks answer everything with their sign-in page, and a phone takes half a drawing for the whole.
    if (/<svg[\s>][^]*<\/svg\s*>/.test(text)) {
      cache.set(url, text)
      return text
    }
    log.warn('[svgFlagCache] fetch failed', { url, status: response.status })
  } catch {
    log.warn('[svgFlagCache] network error', { url })
  }
  return null
}

export function prefetchSvgFlags(urls: string[]) {
  for (const url of urls) void loadSvgToCache(url)
}

export const prefetchAllMundialFlags = () => prefetchSvgFlags(ALL_MUNDIAL_FLAG_URLS)
