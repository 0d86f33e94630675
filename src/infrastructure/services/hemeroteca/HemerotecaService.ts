/*
 * Loads one dated edition in stages: the feed is read batch by batch, the thumbnails are signed
 * together and downloaded as data URIs, and only the first scan gets a signed address. Later scans
 * get theirs through refreshSignedPageImage, which reads what getSignedPageData stored, so an
 * edition must be loaded before one of its pages can be refreshed. That state sits in maps keyed
 * by date, and a session number checked after each stage lets an overtaken load end with an empty
 * list. Both signing requests share one cached token. Failed replies are logged in sanitized form
 * and thrown as errors with Spanish messages.
 */
import type { PageData } from '@/domain/entities/flipbook'
import { readReply } from '@/infrastructure/api/client'
import {
  buildHemerotecaAuthUrl,
  buildHemerotecaBatchTokenUrl,
  buildHemerotecaFeedUrl,
  buildHemerotecaSingleTokenUrl,
  HEMEROTECA_AUTH_API_KEY,
  HEMEROTECA_AUTH_APP_ID,
  HEMEROTECA_AUTH_URL_BASE,
  HEMEROTECA_FEED_API_KEY,
  HEMEROTECA_FEED_PAGE_LIMIT,
  HEMEROTECA_FEED_URL_BASE,
  HEMEROTECA_NO_RECORDS_MESSAGE,
} from '@/shared/config/hemeroteca'
import { log } from '@/shared/lib/log'
import { fetchWithTimeout, type RequestOptions } from '@/shared/utils/fetchWithTimeout'
import {
  getHemerotecaFullQualityDiagnostics,
  mapSignedHemerotecaPagesToPageData,
  type SignedHemerotecaPage,
} from '@/shared/utils/hemerotecaQuality'
import {
  mapHemerotecaFeedPagesToPendingPageData,
  normalizeHemerotecaFilePath,
  parseHemerotecaFeedResponse,
  parseSignedUrl,
  parseSignedUrls,
  sortHemerotecaPages,
  type HemerotecaFeedResult,
  type HemerotecaPage,
} from '@/shared/utils/parsers/parseHemeroteca'
import { readNumber, readRecord, readText } from '@/shared/utils/read'
import { readResponseBodyForLog, sanitizeForLog, stripSignedUrlForLog } from './serviceLog'
import { toDataUri } from './thumbnailDataUri'

export interface HemerotecaServiceConfig {
  feedUrlBase: string
  feedApiKey: string
  authUrlBase: string
  authApiKey: string
  authAppId: string
  /** Pages per request of the feed. */
  pageLimit: number
}

const BUILD_CONFIG: HemerotecaServiceConfig = {
  feedUrlBase: HEMEROTECA_FEED_URL_BASE,
  feedApiKey: HEMEROTECA_FEED_API_KEY,
  authUrlBase: HEMEROTECA_AUTH_URL_BASE,
  authApiKey: HEMEROTECA_AUTH_API_KEY,
  authAppId: HEMEROTECA_AUTH_APP_ID,
  pageLimit: HEMEROTECA_FEED_PAGE_LIMIT,
}

const FEED_MS = 20_000
const SIGNING_MS = 15_000
/**
 * Both the longest time a token is reused and the lifetime assumed when the reply states none:
 * 3,000,000 ms, or fifty minutes.
 */
const MAX_TOKEN_MS = 50 * 60_000
const MAX_THUMBNAIL_BYTES = 1_048_576
const SAMPLES = 5
const JSON_HEADERS = { Accept: 'application/json', 'Content-Type': 'application/json' }

/**
 * The scanned editions of the archive, by their date ("1950-03-01"). Nothing of them is kept on the device: an edition
 * lives from its loading until its session is cleared, and the address of a scan for a few minutes.
 */
export class HemerotecaService {
  /**
   * expiresAt is in milliseconds on the clock of Date.now().
   */
  private cachedJwtToken: { token: string; expiresAt: number } | null = null
  /**
   * Shared by all dates and not reset by clearing, so a load that was overtaken can't take a later
   * session of the same date for its own.
   */
  private signedPageSessionSequence = 0
  private readonly activeSignedPageSessionIds = new Map<string, number>()
  /**
   * By date, then by page id, after the ids were made distinct. A refresh takes the path of the
   * scan from here.
   */
  private readonly feedPageSessions = new Map<string, Map<number, HemerotecaPage>>()
  /**
   * Held as data URIs, so a refreshed page needs no new signature for its thumbnail.
   */
  private readonly thumbnailDataUriSessions = new Map<string, Map<number, string>>()

  constructor(private readonly config = BUILD_CONFIG) {}

  /**
   * The pages of a date with their thumbnails; only the first has its scan. None when the archive has no such edition,
   * or when the session was cleared or begun again meanwhile.
   */
  async getSignedPageData(dateIso: string): Promise<PageData[]> {
    // Comes before the session begins, because beginning one drops the edition already loaded for
    // this date. An incomplete configuration therefore throws and leaves that edition in place.
    this.assertConfigured()
    const sessionId = this.beginSignedPageSession(dateIso)
    const isOver = () => !this.isSignedPageSessionActive(dateIso, sessionId)

    const pages = await this.fetchAllPages(dateIso)
    // The check stands before the write: a load that was overtaken must not put its pages over
    // those of the newer session.
    if (isOver() || !pages.length) return []
    this.feedPageSessions.set(dateIso, new Map(pages.map((page) => [page.id, page])))

    const thumbnails = await this.signAndDownloadThumbnailBatch(dateIso, pages)
    if (isOver()) return []
    // Has to be stored before the refresh below, which reads the first page's thumbnail from this
    // map.
    this.thumbnailDataUriSessions.set(dateIso, thumbnails)

    const first = await this.refreshSignedPageImage(dateIso, pages[0]!.id)
    // The pending list is built from the whole edition, and its first entry gives way to the
    // signed page.
    return isOver() ? [] : [first, ...mapHemerotecaFeedPagesToPendingPageData(pages, thumbnails).slice(1)]
  }

  /** A page with a fresh address of its scan. */
  async refreshSignedPageImage(dateIso: string, pageId: number): Promise<PageData> {
    this.assertConfigured()
    const page = this.feedPageSessions.get(dateIso)?.get(pageId)
    if (!page) {
      warn('cannot refresh page without active session', { dateIso, pageId })
      throw new Error('No hay una sesión activa de hemeroteca para reintentar la página')
    }
    // The page was taken from the session before this wait, so clearing the session meanwhile
    // doesn't stop the call. getSignedPageData checks for that itself afterwards.
    const signedImageUrl = await this.signSingleFile(page.imagePath, { dateIso, pageId })
    const signedImageMiniUrl = this.thumbnailDataUriSessions.get(dateIso)?.get(pageId) ?? ''
    const signed = { ...page, signedImageUrl, signedImageMiniUrl }
    this.logSignedPageQuality(dateIso, signed)
    return mapSignedHemerotecaPagesToPageData([signed])[0]!
  }

  /** Forgets the edition of a date, or all of them. A load that still runs gives nothing any more. */
  clearSignedPageSession(dateIso?: string) {
    // The three maps are emptied together. Losing the session number is what makes a running load
    // give up at its next check.
    for (const sessions of [this.activeSignedPageSessionIds, this.feedPageSessions, this.thumbnailDataUriSessions]) {
      if (dateIso === undefined) sessions.clear()
      else sessions.delete(dateIso)
    }
  }

  beginSignedPageSession(dateIso: string) {
    this.clearSignedPageSession(dateIso)
    // Incremented before it is stored, so the first session has number 1.
    this.activeSignedPageSessionIds.set(dateIso, ++this.signedPageSessionSequence)
    return this.signedPageSessionSequence
  }

  isSignedPageSessionActive(dateIso: string, sessionId: number) {
    // A cleared date yields undefined, which equals no session number.
    return this.activeSignedPageSessionIds.get(dateIso) === sessionId
  }

  /** All pages of a date, in the order of the archive. */
  async fetchAllPages(dateIso: string) {
    const pages: HemerotecaPage[] = []
    let offset = 0
    while (true) {
      const feed = await this.fetchFeedPage(dateIso, offset)
      if (feed.total) pages.push(...feed.results)
      // Reckoned from the offset and limit that the reply reports, not from those requested. With
      // a total of 45 and a limit of 20 the offsets are 0, 20 and 40; the next would be 60, which
      // is past the total and ends the loop.
      const next = feed.offset + feed.limit
      // A feed that does not move on would be asked for the same pages for ever.
      if (!feed.results.length || next <= offset || next >= feed.total) break
      offset = next
    }
    // An empty edition is no failure: it is logged, and the caller receives an empty list.
    if (!pages.length) warn('no records with imagemini/imagepath', { dateIso, message: HEMEROTECA_NO_RECORDS_MESSAGE })
    return sortHemerotecaPages(withDistinctIds(pages))
  }

  async fetchFeedPage(dateIso: string, offset: number): Promise<HemerotecaFeedResult> {
    const { feedUrlBase, feedApiKey, pageLimit } = this.config
    const response = await fetchWithTimeout(buildHemerotecaFeedUrl(dateIso, offset, pageLimit, feedUrlBase), {
      headers: { Accept: 'application/json', 'x-api-key': feedApiKey },
      timeout: FEED_MS,
    })
    if (!response.ok) {
      void logFailure('feed request failed', response, { dateIso, offset })
      throw new Error('No pudimos cargar la hemeroteca')
    }
    const reply = await readReply(response)
    // An error that is sent for an answer does not say that the day had no edition.
    const { total, results } = readRecord(reply)
    // Both signs must be absent before the reply is refused. A reply of { total: 0 } passes as a
    // day without an edition, while one with only an error message throws.
    if (total === undefined && !Array.isArray(results)) {
      warn('feed response without results', { dateIso, offset, body: reply })
      throw new Error('No pudimos cargar la hemeroteca')
    }
    const feed = parseHemerotecaFeedResponse(reply)
    const { skippedMissingImageCount, missingImageSamples } = feed.diagnostics
    if (skippedMissingImageCount) {
      warn('feed rows skipped missing imagemini/imagepath', { dateIso, skippedMissingImageCount, missingImageSamples })
    }
    return feed
  }

  getCachedJwtToken() {
    // Expiry is noticed on reading, with no timer. A token counts as expired from the very
    // millisecond of expiresAt.
    if (this.cachedJwtToken && Date.now() >= this.cachedJwtToken.expiresAt) this.cachedJwtToken = null
    return this.cachedJwtToken?.token
  }

  /** A refused token is forgotten, but not a newer one that came meanwhile. */
  invalidateCachedJwtToken(token = this.cachedJwtToken?.token) {
    // Called without an argument, it compares the cached token with itself and so drops whatever
    // is cached.
    if (this.cachedJwtToken?.token === token) this.cachedJwtToken = null
  }

  async getJwtToken() {
    const cached = this.getCachedJwtToken()
    if (cached) return cached
    const { authUrlBase, authApiKey: apiKey, authAppId: appId } = this.config
    const response = await fetchWithTimeout(buildHemerotecaAuthUrl(authUrlBase), {
      method: 'POST',
      headers: JSON_HEADERS,
      body: JSON.stringify({ apiKey, appId }),
      timeout: SIGNING_MS,
    })
    if (!response.ok) {
      void logFailure('auth request failed', response)
      throw new Error('No pudimos autenticar la hemeroteca')
    }
    const reply = readRecord(await readReply(response))
    const token = readText(reply.access_token)
    if (!token) {
      warn('auth response missing access_token', { body: reply })
      throw new Error('Respuesta inválida de autenticación Hemeroteca')
    }
    const lifetime = readNumber(reply.expires_in, 0) * 1000
    // The lifetime arrives in seconds. 600 gives 600,000 ms and is kept, 3600 gives 3,600,000 and
    // is cut to 3,000,000, and zero or a negative number takes the full maximum.
    const expiresAt = Date.now() + (lifetime > 0 ? Math.min(lifetime, MAX_TOKEN_MS) : MAX_TOKEN_MS)
    this.cachedJwtToken = { token, expiresAt }
    return token
  }

  /** The thumbnails themselves, by page id. */
  async signAndDownloadThumbnailBatch(dateIso: string, pages: readonly HemerotecaPage[]) {
    const paths = pages.map(({ imageMiniPath }) => imageMiniPath)
    const signed = await this.signBatchFiles(paths, { dateIso, purpose: 'thumbnail' })
    const thumbnails = await this.downloadThumbnailBatch(signed, { dateIso })
    // The downloads are keyed by normalized path, so the lookup relies on imageMiniPath having
    // that form already. A page without a match gets an empty string.
    return new Map(pages.map(({ id, imageMiniPath }) => [id, thumbnails.get(imageMiniPath) ?? '']))
  }

  /** The signed address of every path, or a failure. */
  async signBatchFiles(paths: readonly string[], context: { dateIso: string; purpose: string }) {
    // Normalized first, so that two spellings of one path merge in the set; empty paths are
    // dropped.
    const files = [...new Set(paths.map(normalizeHemerotecaFilePath).filter(Boolean))]
    // With nothing to sign, neither a token nor a signature is requested.
    if (!files.length) return new Map<string, string>()
    const response = await this.sendWithJwtToken(buildHemerotecaBatchTokenUrl(this.config.authUrlBase), {
      method: 'POST',
      headers: JSON_HEADERS,
      body: JSON.stringify({ files }),
    })
    if (!response.ok) {
      void logFailure('batch token request failed', response, context, severityOf(response))
      throw new Error('No pudimos firmar las miniaturas de la hemeroteca')
    }
    const signed = parseSignedUrls(await readReply(response))
    // The reply must cover each requested path. A single gap fails the batch, and the log names at
    // most five of the missing ones.
    const missing = files.filter((path) => !signed.has(path))
    if (missing.length) {
      const details = { ...context, missingCount: missing.length, sampleFiles: missing.slice(0, SAMPLES) }
      warn('batch token response missing urls', details)
      throw new Error('Respuesta inválida al firmar miniaturas de la hemeroteca')
    }
    // Built from the requested paths, so extra entries in the reply are left out. The check above
    // guarantees that each lookup succeeds.
    return new Map(files.map((path) => [path, signed.get(path)!]))
  }

  /** From path and signed address to path and thumbnail. One that fails, fails them all. */
  async downloadThumbnailBatch(signed: ReadonlyMap<string, string>, context: { dateIso: string }) {
    const download = async ([filePath, signedUrl]: [string, string]) =>
      [filePath, await this.downloadThumbnailAsDataUri(signedUrl, { ...context, filePath })] as const
    // The downloads all start at once. The first failure rejects the batch, though the others are
    // not cancelled.
    return new Map(await Promise.all([...signed].map(download)))
  }

  async downloadThumbnailAsDataUri(signedUrl: string, context: { dateIso: string; filePath: string }) {
    const response = await fetchWithTimeout(signedUrl, {
      headers: { Accept: 'image/*' },
      timeout: SIGNING_MS,
      maxContentLengthBytes: MAX_THUMBNAIL_BYTES,
    })
    const details = { ...context, url: stripSignedUrlForLog(signedUrl) }
    if (!response.ok) {
      void logFailure('thumbnail download failed', response, details, severityOf(response))
      throw new Error('No pudimos descargar las miniaturas de la hemeroteca')
    }
    const bytes = new Uint8Array(await response.arrayBuffer())
    // A successful status with an empty body would otherwise become a data URI with no picture in
    // it.
    if (!bytes.length) {
      warn('thumbnail download returned empty body', details)
      throw new Error('Miniatura inválida de hemeroteca')
    }
    // The address is passed along because its ending decides the type when the header doesn't
    // declare an image.
    return toDataUri(bytes, response.headers.get('content-type'), signedUrl)
  }

  async signSingleFile(path: string, context: { dateIso: string; pageId: number }) {
    const file = normalizeHemerotecaFilePath(path)
    const response = await this.sendWithJwtToken(buildHemerotecaSingleTokenUrl(file, this.config.authUrlBase), {
      headers: { Accept: 'application/json' },
    })
    if (!response.ok) {
      void logFailure('single token request failed', response, { ...context, file })
      throw new Error('No pudimos firmar la imagen de la hemeroteca')
    }
    const url = parseSignedUrl(await readReply(response), file)
    if (!url) {
      warn('single token response missing url', { ...context, file })
      throw new Error('Respuesta inválida al firmar la imagen de la hemeroteca')
    }
    return url
  }

  logSignedPageQuality(dateIso: string, page: SignedHemerotecaPage) {
    const { issues, warnings, ...paths } = getHemerotecaFullQualityDiagnostics(page)
    const counts = { issueCount: issues.length, warningCount: warnings.length }
    const details = { dateIso, ...counts, ...paths, issues: issues.join('|'), warnings: warnings.join('|') }
    // Issues are only logged; the page is still returned to the caller. One page can produce both
    // an error and a warning.
    if (issues.length) report(log.error, 'signed page quality contract issues', details)
    if (warnings.length) warn('signed page quality warnings', details)
  }

  /** A token that the service refuses is exchanged once, and the request repeated once. */
  private async sendWithJwtToken(url: string, request: RequestOptions) {
    // The token is a parameter so that the same request can go out again with another one.
    // Authorization follows the spread and so wins over a header of that name in the request.
    const send = (token: string) =>
      fetchWithTimeout(url, {
        ...request,
        headers: { ...request.headers, Authorization: `Bearer ${token}` },
        timeout: SIGNING_MS,
      })
    const token = await this.getJwtToken()
    const response = await send(token)
    // Other failures go back unchanged, for the caller to judge by response.ok.
    if (response.status !== 401) return response
    // Names the token that was refused. If a parallel request has already stored a newer one, that
    // one survives and getJwtToken returns it without asking again.
    this.invalidateCachedJwtToken(token)
    // A second 401 is returned like any other reply, so this can't loop.
    return send(await this.getJwtToken())
  }

  private assertConfigured() {
    const { feedUrlBase, feedApiKey, authUrlBase, authApiKey } = this.config
    const settings = {
      HEMEROTECA_FEED_URL_BASE: feedUrlBase,
      HEMEROTECA_FEED__KEY: feedApiKey,
      HEMEROTECA_AUTH_URL_BASE: authUrlBase,
      HEMEROTECA_AUTH__KEY: authApiKey,
    }
    // An empty string counts as missing. The error carries the names of the settings, not their
    // values.
    const missing = Object.entries(settings).flatMap(([name, value]) => (value ? [] : [name]))
    if (missing.length) throw new Error(`Configuración incompleta de Hemeroteca: ${missing.join(', ')}`)
  }
}

/**
 * Importers of this instance share its sessions and its token.
 */
export default new HemerotecaService()

/** The feed derives ids from what is printed, so two can meet, and one page would open in place of the other. */
function withDistinctIds(pages: readonly HemerotecaPage[]) {
  // Starts with the ids of all pages, so a replacement can't take one that a later page holds. Ids
  // 1, 1, 2 become 1, 3, 2: the second 1 moves past 2, and the page with 2 keeps it.
  const taken = new Set(pages.map(({ id }) => id))
  const met = new Set<number>()
  return pages.map((page) => {
    let { id } = page
    if (met.has(id)) while (taken.has(id)) id++
    met.add(id)
    taken.add(id)
    return { ...page, id }
  })
}

type Report = (...items: unknown[]) => void

/**
 * Details pass through sanitizeForLog here, which cuts long texts and redacts fields named like
 * tokens or keys.
 */
const report = (write: Report, text: string, details: object) =>
  write(`[HemerotecaService] ${text}`, sanitizeForLog(details))

const warn = (text: string, details: object) => report(log.warn, text, details)

const severityOf = ({ status }: Response) => (status >= 500 ? log.error : log.warn)

/** Nobody waits for it: the body of a refused request may take long. */
async function logFailure(text: string, response: Response, context: object = {}, write: Report = log.warn) {
  // Consumes the body, which can be read only once, so callers throw without reading it
  // themselves. A body that can't be read is caught in the helper, which is why they may leave
  // this promise unawaited.
  report(write, text, { ...context, status: response.status, body: await readResponseBodyForLog(response) })
}
