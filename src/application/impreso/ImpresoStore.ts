import { useAnalyticsStore } from '@/application/analytics/useAnalyticsStore'
import type { ImpresoEdition } from '@/domain/entities/impreso'
import { fetchFromApi, impresoToken } from '@/infrastructure/api/impresoApi'
import { impresoImageCache } from '@/infrastructure/services/impreso/impresoImageCache'
import { asyncStorageService } from '@/infrastructure/storage/asyncStorageService'
import { files } from '@/platform/files'
import { log } from '@/shared/lib/log'
import { calculateExpirationTimestamp, calculateImpresoDate, getCutoffDate } from '@/shared/utils/impresoDates'
import { restoreImpreso, sortPagesByNumber } from '@/shared/utils/parsers/parseImpreso'
import { readList, readNumber, readRecord, readText } from '@/shared/utils/read'
import { getMexicoTimestamp } from '@/shared/utils/mexicoTime'
import { useFlipbookDownloadProgressStore } from './useFlipbookDownloadProgressStore'

const KEY_PREFIX = 'impreso_data_'
const RETENTION_DAYS = 7

/** The first page alone, so that it is soon there; then the next ones, for which the reader still waits; then the rest. */
const PRIORITY = { first: 1, next: 6 }

interface ImpresoCacheEntry {
  /** With the addresses that the service gave: which pages lie on the device is found out at each reading. */
  data: ImpresoEdition
  fetchedAt: number
  impresoDate: string
  expiresAt: number
  /** Whether all pages have been asked for, and where each could be shown from then. */
  imagesPrefetched: boolean
  localImageUrls: string[]
}

interface GetImpresoOptions {
  /** Leaves aside what is held, also when the service fails. */
  forceRefresh?: boolean
  /** The service failed, and an older answer stands in. */
  onUsingExpiredCache?: () => void
  /** The first page is there to be read, long before the others. */
  onFirstPage?: (edition: ImpresoEdition) => void
}

/** The editions of the printed newspaper, held in memory and on the device. */
export class ImpresoStore {
  private readonly impresoCache = new Map<string, ImpresoCacheEntry>()
  private cacheStats = { hits: 0, misses: 0, lastReset: Date.now() }

  getMexicoTimestamp = getMexicoTimestamp
  calculateExpirationTimestamp = calculateExpirationTimestamp
  calculateImpresoDate = calculateImpresoDate
  createDataWithLocalUrls = createDataWithLocalUrls
  getCutoffDate = () => getCutoffDate(RETENTION_DAYS)

  /** The edition that is current at an instant, its pages in reading order and from the device where they lie on it. */
  async getImpreso(
    instant: Date | number = Date.now(),
    { forceRefresh = false, onUsingExpiredCache, onFirstPage }: GetImpresoOptions = {},
  ): Promise<ImpresoEdition> {
    const impresoDate = calculateImpresoDate(instant)
    const inMemory = forceRefresh ? undefined : this.impresoCache.get(impresoDate)
    if (inMemory && this.isCacheValid(inMemory)) return this.answerHeld(inMemory, 'cache_hit_memory')
    const held = forceRefresh ? undefined : ((await readStored(impresoDate)) ?? inMemory)
    if (held && this.isCacheValid(held)) return this.answerHeld(held, 'cache_hit_storage')

    this.cacheStats.misses++
    trackImpresoCacheMetric('cache_miss')
    const fetched = await fetchFromApi(impresoDate).catch((error: unknown) => {
      if (!held) throw error
      return held.data
    })
    if (held && (fetched === held.data || !fetched.paginacion.length)) {
      onUsingExpiredCache?.()
      this.impresoCache.set(impresoDate, held)
      return this.getDataWithLocalUrls(held, impresoDate)
    }
    // An edition that is asked for before it is published has no pages yet: the next opening asks again.
    if (!fetched.paginacion.length) return fetched

    const data = { ...fetched, paginacion: sortPagesByNumber(fetched.paginacion) }
    const expiresAt = calculateExpirationTimestamp(impresoDate)
    const entry = { data, fetchedAt: Date.now(), impresoDate, expiresAt, imagesPrefetched: false, localImageUrls: [] }
    // First, or an older edition would go as soon as it has come.
    await this.cleanOldImpresoCache()
    this.keep(entry)
    return files.isSupported ? this.downloadImages(entry, onFirstPage) : data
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
    return entry !== undefined && this.isCacheValid(entry)
  }

  async clearCache() {
    this.impresoCache.clear()
    await removeStored(() => true)
    impresoImageCache.clearAllImageCache()
  }

  get token() {
    return impresoToken.held?.token ?? null
  }

  /** When the token was obtained, on Mexico City's wall clock. */
  get tokenTimestamp() {
    return impresoToken.held?.timestamp ?? null
  }

  getToken() {
    return impresoToken.get()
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

  debugPrintCacheState() {
    const entries = [...this.impresoCache.values()].map((entry) => ({
      impresoDate: entry.impresoDate,
      isValid: this.isCacheValid(entry),
      pages: entry.data.paginacion.length,
      imagesPrefetched: entry.imagesPrefetched,
    }))
    log.debug('[ImpresoCache]', { entries, ...this.cacheStats, hitRate: this.getCacheHitRate() })
  }

  isCacheValid({ expiresAt }: ImpresoCacheEntry) {
    return Date.now() < expiresAt
  }

  async getDataWithLocalUrls({ data }: ImpresoCacheEntry, impresoDate: string) {
    const localUrls = data.paginacion.map(({ url }) => impresoImageCache.getLocalImageUrl(url, impresoDate))
    return createDataWithLocalUrls(data, localUrls)
  }

  /** The pages for which the reader waits, under a new run of the download's counter. */
  async downloadPriorityImages(
    edition: ImpresoEdition,
    impresoDate: string,
    onFirstPage?: (edition: ImpresoEdition) => void,
  ) {
    const { startRun, setProgress } = useFlipbookDownloadProgressStore.getState()
    const progressRunId = startRun()
    setProgress(0, edition.paginacion.length, progressRunId)
    const localUrls = await downloadPages(edition, impresoDate, 0, PRIORITY.first, progressRunId)
    onFirstPage?.(createDataWithLocalUrls(edition, localUrls))
    localUrls.push(...(await downloadPages(edition, impresoDate, PRIORITY.first, PRIORITY.next, progressRunId)))
    return { downloaded: localUrls.filter(isLocal).length, localUrls, progressRunId }
  }

  async downloadRemainingImages(
    edition: ImpresoEdition,
    impresoDate: string,
    start = PRIORITY.next,
    onProgress?: (done: number, total: number) => void,
    progressRunId?: number,
  ) {
    const localUrls = await downloadPages(edition, impresoDate, start, undefined, progressRunId, onProgress)
    return { success: true, prefetchedCount: localUrls.filter(isLocal).length, localUrls }
  }

  async cleanOldImpresoCache() {
    const cutoff = getCutoffDate(RETENTION_DAYS)
    impresoImageCache.cleanOldImageCache()
    for (const date of this.impresoCache.keys()) if (date < cutoff) this.impresoCache.delete(date)
    await removeStored((date) => date < cutoff).catch((error: unknown) =>
      log.warn('[ImpresoCache] Old editions were not removed', error),
    )
  }

  private answerHeld(entry: ImpresoCacheEntry, metric: ImpresoCacheMetric) {
    this.impresoCache.set(entry.impresoDate, entry)
    this.cacheStats.hits++
    trackImpresoCacheMetric(metric)
    return this.getDataWithLocalUrls(entry, entry.impresoDate)
  }

  private keep(entry: ImpresoCacheEntry) {
    this.impresoCache.set(entry.impresoDate, entry)
    asyncStorageService
      .storeData(KEY_PREFIX + entry.impresoDate, entry)
      .catch((error: unknown) => log.warn('[ImpresoCache] The edition was not stored', error))
  }

  /** Answers with the first pages; the others follow by themselves. */
  private async downloadImages(entry: ImpresoCacheEntry, onFirstPage?: (edition: ImpresoEdition) => void) {
    const { data, impresoDate } = entry
    const { localUrls, progressRunId } = await this.downloadPriorityImages(data, impresoDate, onFirstPage)
    void this.downloadRemainingImages(data, impresoDate, PRIORITY.next, undefined, progressRunId).then((remaining) => {
      // Cleared or fetched again meanwhile, it must not come back.
      if (this.impresoCache.get(impresoDate) !== entry) return
      const localImageUrls = [...localUrls, ...remaining.localUrls]
      this.keep({ ...entry, imagesPrefetched: remaining.success, localImageUrls })
    })
    return createDataWithLocalUrls(data, localUrls)
  }
}

export const impresoStore = new ImpresoStore()

type ImpresoCacheMetric = 'cache_hit_memory' | 'cache_hit_storage' | 'cache_miss'

/** Tells the newspaper how often its readers wait for an edition. */
const trackImpresoCacheMetric = (metric: ImpresoCacheMetric) =>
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
      imagesPrefetched: entry.imagesPrefetched === true,
      localImageUrls: readList(entry.localImageUrls, (url) => readText(url)),
    }
  } catch (error) {
    log.warn('[ImpresoCache] The stored edition could not be read', error)
    return undefined
  }
}

const isLocal = (url: string) => url.startsWith('file://')

/** Pages without an address in the list keep their own. */
function createDataWithLocalUrls(edition: ImpresoEdition, localUrls: (string | null)[], start = 0): ImpresoEdition {
  const paginacion = edition.paginacion.map((page, i) => ({ ...page, url: localUrls[i - start] || page.url }))
  return { ...edition, paginacion }
}

async function downloadPages(
  { paginacion }: ImpresoEdition,
  impresoDate: string,
  from: number,
  to: number | undefined,
  progressRunId?: number,
  onProgress?: (done: number, total: number) => void,
) {
  const { setProgress } = useFlipbookDownloadProgressStore.getState()
  const wanted = paginacion.slice(from, to).map(({ url }) => url)
  if (!wanted.length) return []
  const localUrls = await impresoImageCache.getOrDownloadImages(wanted, impresoDate, {
    onProgress(done) {
      setProgress(from + done, paginacion.length, progressRunId)
      onProgress?.(from + done, paginacion.length)
    },
  })
  // Those that lay on the device already report nothing.
  setProgress(from + wanted.length, paginacion.length, progressRunId)
  return localUrls
}
