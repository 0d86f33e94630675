import { useAnalyticsStore } from '@/application/analytics/useAnalyticsStore'
import type { ImpresoEdition } from '@/domain/entities/impreso'
import { fetchImpreso } from '@/infrastructure/api/impresoApi'
import { impresoImageCache } from '@/infrastructure/services/impreso/impresoImageCache'
import { asyncStorageService } from '@/infrastructure/storage/asyncStorageService'
import { files } from '@/platform/files'
import { log } from '@/shared/lib/log'
import { calculateExpirationTimestamp, calculateImpresoDate, cutoffDate } from '@/shared/utils/impresoDates'
import { restoreImpreso, sortPagesByNumber } from '@/shared/utils/parsers/parseImpreso'
import { readNumber, readRecord } from '@/shared/utils/read'
import { useFlipbookDownloadProgressStore } from './useFlipbookDownloadProgressStore'

const KEY_PREFIX = 'impreso_data_'
const RETENTION_DAYS = 7

interface ImpresoCacheEntry {
  /** With the addresses that the service gave: which pages lie on the device is found out at each reading. */
  data: ImpresoEdition
  fetchedAt: number
  impresoDate: string
  expiresAt: number
}

interface GetImpresoOptions {
  /** Leaves aside what is held, also when the service fails. */
  forceRefresh?: boolean
  /** The service failed, and an older answer stands in. */
  onUsingExpiredCache?: () => void
  /** The first page is there to be read, long before the others. */
  onFirstPage?: (edition: ImpresoEdition) => void
}

const isValid = ({ expiresAt }: ImpresoCacheEntry) => Date.now() < expiresAt

/** The editions of the printed newspaper, held in memory and on the device. */
export class ImpresoStore {
  private readonly impresoCache = new Map<string, ImpresoCacheEntry>()
  private cacheStats = { hits: 0, misses: 0, lastReset: Date.now() }

  /** The edition that is current at an instant, its pages in reading order and from the device where they lie on it. */
  async getImpreso(
    instant: Date | number = Date.now(),
    { forceRefresh = false, onUsingExpiredCache, onFirstPage }: GetImpresoOptions = {},
  ): Promise<ImpresoEdition> {
    const impresoDate = calculateImpresoDate(instant)
    const isInMemory = this.hasCachedData(instant)
    const held = forceRefresh ? undefined : await this.findEntry(impresoDate)
    if (held && isValid(held)) {
      this.cacheStats.hits++
      trackImpresoCacheMetric(isInMemory ? 'cache_hit_memory' : 'cache_hit_storage')
      return withLocalUrls(held)
    }

    this.cacheStats.misses++
    trackImpresoCacheMetric('cache_miss')
    const fetched = await fetchImpreso(impresoDate).catch((error: unknown) => {
      if (!held) throw error
      return held.data
    })
    if (held && (fetched === held.data || !fetched.paginacion.length)) {
      onUsingExpiredCache?.()
      return withLocalUrls(held)
    }
    // An edition that is asked for before it is published has no pages yet: the next opening asks again.
    if (!fetched.paginacion.length) return fetched

    const data = { ...fetched, paginacion: sortPagesByNumber(fetched.paginacion) }
    this.keep({ data, impresoDate, fetchedAt: Date.now(), expiresAt: calculateExpirationTimestamp(impresoDate) })
    void this.cleanOldImpresoCache()
    return files.isSupported ? downloadImages(data, impresoDate, onFirstPage) : data
  }

  /** Where to show a page's picture from. One that is not on the device yet is downloaded, once for all who ask. */
  async findPicture(address: string, instant: Date | number) {
    if (address.startsWith('file://')) return address
    const [found] = await impresoImageCache.getOrDownloadImages([address], calculateImpresoDate(instant))
    return found ?? address
  }

  forceRefresh(instant?: Date | number) {
    return this.getImpreso(instant, { forceRefresh: true })
  }

  /** Whether `getImpreso` would answer without asking anyone. The device is not looked at. */
  hasCachedData(instant: Date | number = Date.now()) {
    const entry = this.impresoCache.get(calculateImpresoDate(instant))
    return entry !== undefined && isValid(entry)
  }

  async clearCache() {
    this.impresoCache.clear()
    await removeStored(() => true)
    impresoImageCache.clearAllImageCache()
  }

  getCacheStats() {
    return { ...this.cacheStats }
  }

  resetCacheStats() {
    this.cacheStats = { hits: 0, misses: 0, lastReset: Date.now() }
  }

  getCacheHitRate() {
    const { hits, misses } = this.cacheStats
    return hits + misses ? (hits / (hits + misses)) * 100 : 0
  }

  /** What is held of an edition, expired or not. */
  private async findEntry(impresoDate: string) {
    const inMemory = this.impresoCache.get(impresoDate)
    if (inMemory && isValid(inMemory)) return inMemory
    const entry = (await readStored(impresoDate)) ?? inMemory
    if (entry) this.impresoCache.set(impresoDate, entry)
    return entry
  }

  private keep(entry: ImpresoCacheEntry) {
    this.impresoCache.set(entry.impresoDate, entry)
    asyncStorageService
      .storeData(KEY_PREFIX + entry.impresoDate, entry)
      .catch((error: unknown) => log.warn('[ImpresoCache] The edition was not stored', error))
  }

  private async cleanOldImpresoCache() {
    const cutoff = cutoffDate(RETENTION_DAYS)
    impresoImageCache.cleanOldImageCache()
    for (const date of this.impresoCache.keys()) if (date < cutoff) this.impresoCache.delete(date)
    await removeStored((date) => date < cutoff).catch((error: unknown) =>
      log.warn('[ImpresoCache] Old editions were not removed', error),
    )
  }
}

export const impresoStore = new ImpresoStore()

/** Tells the newspaper how often its readers wait for an edition. */
const trackImpresoCacheMetric = (metric: 'cache_hit_memory' | 'cache_hit_storage' | 'cache_miss') =>
  useAnalyticsStore.getState().trackSectionEngagement({ sectionId: `impreso_${metric}`, sectionName: 'Impreso Cache' })

async function removeStored(isOld: (impresoDate: string) => boolean) {
  const keys = await asyncStorageService.getAllKeys()
  const old = keys.filter((key) => key.startsWith(KEY_PREFIX) && isOld(key.slice(KEY_PREFIX.length)))
  await Promise.all(old.map(asyncStorageService.removeData))
}

async function readStored(impresoDate: string): Promise<ImpresoCacheEntry | undefined> {
  try {
    const entry = readRecord(await asyncStorageService.getData(KEY_PREFIX + impresoDate))
    const data = restoreImpreso(entry.data)
    if (!data.paginacion.length) return undefined
    return {
      data,
      impresoDate,
      fetchedAt: readNumber(entry.fetchedAt, 0),
      expiresAt: readNumber(entry.expiresAt, 0),
    }
  } catch (error) {
    log.warn('[ImpresoCache] The stored edition could not be read', error)
    return undefined
  }
}

const withUrls = (edition: ImpresoEdition, urls: (string | null)[]): ImpresoEdition => ({
  ...edition,
  paginacion: edition.paginacion.map((page, i) => ({ ...page, url: urls[i] ?? page.url })),
})

const withLocalUrls = ({ data, impresoDate }: ImpresoCacheEntry) =>
  withUrls(
    data,
    data.paginacion.map(({ url }) => impresoImageCache.getLocalImageUrl(url, impresoDate)),
  )

/** The first page alone, so that it is soon there; then the next ones, for which the reader still waits; then the rest. */
const AT_ONCE = { first: 1, next: 6 }

async function downloadImages(
  edition: ImpresoEdition,
  impresoDate: string,
  onFirstPage?: (edition: ImpresoEdition) => void,
) {
  const addresses = edition.paginacion.map(({ url }) => url)
  const { startRun, setProgress } = useFlipbookDownloadProgressStore.getState()
  const runId = startRun()
  setProgress(0, addresses.length, runId)

  const download = async (from: number, to = addresses.length) => {
    const wanted = addresses.slice(from, to)
    const urls = await impresoImageCache.getOrDownloadImages(wanted, impresoDate, {
      onProgress: (done) => setProgress(from + done, addresses.length, runId),
    })
    // Those that lay on the device already report nothing.
    setProgress(from + wanted.length, addresses.length, runId)
    return urls
  }
  const urls = await download(0, AT_ONCE.first)
  onFirstPage?.(withUrls(edition, urls))
  urls.push(...(await download(AT_ONCE.first, AT_ONCE.next)))
  void download(AT_ONCE.next)
  return withUrls(edition, urls)
}
