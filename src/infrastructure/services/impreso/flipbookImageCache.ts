import { files } from '@/platform/files'
import { log } from '@/shared/lib/log'
import { getCutoffDate } from '@/shared/utils/impresoDates'

interface CacheConfig {
  /** Its folder below the app's documents. */
  namespace?: string
  /** Days that an edition stays; for ever without. */
  retentionDays?: number
  /** Opens its lines in the log. */
  debugLabel?: string
}

interface BatchOptions {
  /** Downloads at the same time. */
  concurrency?: number
  onProgress?: (done: number, total: number) => void
}

/** After this many failures the disk is left alone for a while. */
const TOLERATED_FAILURES = 3
const REST_MS = 30_000
const CONCURRENCY = 3

/** Page pictures kept as files, in one folder an edition. Where there are no files, their addresses stay. */
export function createFlipbookImageCache(cacheConfig: CacheConfig = {}) {
  const { namespace = 'flipbook_images', retentionDays, debugLabel = 'FlipbookImageCache' } = cacheConfig
  const root = namespace.replace(/[^\w-]/g, '_')
  const running = new Map<string, Promise<string | null>>()
  let stats = { downloaded: 0, fromCache: 0, errors: 0 }
  let circuitBreakerFailures = 0
  /** Runs while the circuit breaker is open. */
  let resetTimer: ReturnType<typeof setTimeout> | undefined

  const pathOf = (address: string, date: string) => `${root}/${date}/${fileNameOf(address)}`

  function recordFailure() {
    stats.errors++
    circuitBreakerFailures++
    if (circuitBreakerFailures < TOLERATED_FAILURES || resetTimer) return
    resetTimer = setTimeout(closeCircuitBreaker, REST_MS)
  }

  function closeCircuitBreaker() {
    clearTimeout(resetTimer)
    resetTimer = undefined
    circuitBreakerFailures = 0
  }

  function find(path: string) {
    if (!files.sizeOf(path)) return null
    stats.fromCache++
    return files.addressOf(path)
  }

  function getLocalImageUrl(address: string, date: string) {
    if (resetTimer) return null
    try {
      return find(pathOf(address, date))
    } catch {
      recordFailure()
      return null
    }
  }

  async function download(address: string, date: string) {
    const path = pathOf(address, date)
    // The file has its name once it is whole, or half a page would pass for one until the edition is cleared away.
    const part = `${path}.part`
    try {
      files.createFolder(`${root}/${date}`)
      const known = find(path)
      if (known) return known
      await files.download(address, part)
      if (!files.sizeOf(part)) throw new Error('The file is empty')
      await files.move(part, path)
      stats.downloaded++
      return files.addressOf(path)
    } catch (error) {
      recordFailure()
      log.error(`[${debugLabel}] Error descargando imagen`, error)
      quietly(() => files.remove(part))
      return null
    }
  }

  /** The address of the picture's file, or null. Callers at the same time share one download. */
  function downloadImage(address: string, date: string): Promise<string | null> {
    if (!files.isSupported) return Promise.resolve(null)
    const path = pathOf(address, date)
    const known = running.get(path)
    if (known) return known
    const started = download(address, date).finally(() => running.delete(path))
    running.set(path, started)
    return started
  }

  /** For each address that of its file, or itself where there is none and none could be had. */
  async function getOrDownloadImages(
    addresses: string[],
    date: string,
    { skipDownload = false, concurrency = CONCURRENCY, onProgress }: BatchOptions & { skipDownload?: boolean } = {},
  ) {
    const found = addresses.map((address) => getLocalImageUrl(address, date))
    const missing = skipDownload || !files.isSupported ? [] : addresses.filter((_, i) => !found[i])
    let done = addresses.length - missing.length
    const arrived = new Map<string, string | null>()
    await inBatches(missing, concurrency, async (address) => {
      arrived.set(address, await downloadImage(address, date))
      onProgress?.(++done, addresses.length)
    })
    return addresses.map((address, i) => found[i] ?? arrived.get(address) ?? address)
  }

  async function downloadImages(
    addresses: string[],
    date: string,
    { concurrency = CONCURRENCY, onProgress }: BatchOptions = {},
  ) {
    const localUrls: (string | null)[] = []
    let done = 0
    await inBatches(addresses, concurrency, async (address, i) => {
      localUrls[i] = await downloadImage(address, date)
      onProgress?.(++done, addresses.length)
    })
    const success = localUrls.filter(Boolean).length
    return { success, failed: addresses.length - success, localUrls }
  }

  function isImageCached(address: string, date: string) {
    try {
      return files.sizeOf(pathOf(address, date)) > 0
    } catch {
      return false
    }
  }

  function cleanOldImageCache() {
    if (!retentionDays) return
    try {
      const cutoff = getCutoffDate(retentionDays)
      for (const date of files.list(root).folders.filter((name) => name < cutoff)) {
        files.remove(`${root}/${date}`)
        log.info(`[${debugLabel}] Cache antiguo eliminado:`, date)
      }
    } catch (error) {
      log.warn(`[${debugLabel}] Error limpiando cache antiguo`, error)
    }
  }

  function clearAllImageCache() {
    try {
      files.remove(root)
      resetImageCacheStats()
    } catch (error) {
      log.warn(`[${debugLabel}] Error limpiando todo el cache`, error)
    }
  }

  function getCacheSize() {
    try {
      const sizes = files
        .list(root)
        .folders.flatMap((date) => files.list(`${root}/${date}`).files.map((name) => `${root}/${date}/${name}`))
        .map(files.sizeOf)
        .filter(Boolean)
      return { files: sizes.length, sizeBytes: sizes.reduce((sum, size) => sum + size, 0) }
    } catch {
      return { files: 0, sizeBytes: 0 }
    }
  }

  function resetImageCacheStats() {
    stats = { downloaded: 0, fromCache: 0, errors: 0 }
    closeCircuitBreaker()
  }

  return {
    getOrDownloadImages,
    downloadImage,
    downloadImages,
    getLocalImageUrl,
    isImageCached,
    cleanOldImageCache,
    clearAllImageCache,
    getCacheSize,
    getImageCacheStats: () => ({ ...stats }),
    resetImageCacheStats,
  }
}

/** The last part of the address, made safe: "." and ".." would be the folder itself and the one above it. */
function fileNameOf(address: string) {
  const name = address
    .split('?')[0]!
    .split('/')
    .at(-1)!
    .replace(/[^A-Za-z0-9.-]/g, '_')
  return ['', '.', '..'].includes(name) ? 'image' : name
}

async function inBatches<T>(items: T[], size: number, run: (item: T, index: number) => Promise<void>) {
  for (let start = 0; start < items.length; start += size) {
    await Promise.all(items.slice(start, start + size).map((item, i) => run(item, start + i)))
  }
}

function quietly(action: () => void) {
  try {
    action()
  } catch {
    // What is left of it goes with its folder.
  }
}
