import type { PageData } from '@/domain/entities/flipbook'
import { HEMEROTECA_FEED_PAGE_LIMIT } from '@/shared/config/hemeroteca'
import { readList, readNumber, readRecord, readText, type Raw } from '@/shared/utils/read'

/** A scanned page of the archive. Its pictures are only to be had with a signed address. */
export interface HemerotecaPage {
  /** Names the page within its date. */
  id: number
  publicationDate: string
  publication: string
  section: string
  title: string
  name: string
  /** Within its section. */
  pageNumber: number
  imagePath: string
  imageMiniPath: string
  documentPath?: string
}

/** A page of the feed that cannot be shown, for lack of one of its pictures. */
interface MissingImageSample {
  index: number
  title: string
  name: string
  hasImageMini: boolean
  hasImagePath: boolean
}

export interface HemerotecaFeedResult {
  /** All pages of the date, of which this reply holds some. */
  total: number
  limit: number
  offset: number
  results: HemerotecaPage[]
  diagnostics: {
    rawResultsCount: number
    skippedMissingImageCount: number
    missingImageSamples: MissingImageSample[]
  }
}

const SAMPLES = 5

/** The archive writes one path in several ways: " \scans\p1.jpg" is "/scans/p1.jpg". */
export function normalizeHemerotecaFilePath(path: unknown) {
  const bare = readText(path).trim().replaceAll('\\', '/').replace(/^\/+/, '')
  return bare && `/${bare}`
}

/** One reply of the feed, its pages in the order of the archive. */
export function parseHemerotecaFeedResponse(reply: unknown): HemerotecaFeedResult {
  const feed = readRecord(reply)
  const samples: MissingImageSample[] = []
  const results = readList(feed.results, (entry, index) => {
    const page = readPage(readRecord(entry), index)
    const { title, name, imageMiniPath, imagePath } = page
    if (imageMiniPath && imagePath) return page
    samples.push({ index, title, name, hasImageMini: imageMiniPath !== '', hasImagePath: imagePath !== '' })
    return null
  })
  const count = (value: unknown, otherwise: number) => (value === null ? 0 : readNumber(value, otherwise))
  return {
    total: count(feed.total, results.length),
    limit: count(feed.limit, HEMEROTECA_FEED_PAGE_LIMIT),
    offset: count(feed.offset, 0),
    results: sortHemerotecaPages(results),
    diagnostics: {
      rawResultsCount: results.length + samples.length,
      skippedMissingImageCount: samples.length,
      missingImageSamples: samples.slice(0, SAMPLES),
    },
  }
}

function readPage(row: Raw, index: number): HemerotecaPage {
  const text = (field: string) => readText(row[field]).trim()
  const [publicationDate, section, name] = [text('publicationdate'), text('section'), text('name')]
  const digits = Number((publicationDate + section + name).replace(/\D/g, '').slice(0, 9))
  const documentPath = normalizeHemerotecaFilePath(row.documentpath)
  return {
    id: digits ? digits + index : index + 1,
    publicationDate,
    publication: text('publication'),
    section,
    title: text('title'),
    name,
    pageNumber: Number(name.match(/\d+/g)?.at(-1)) || index + 1,
    imagePath: normalizeHemerotecaFilePath(row.imagepath),
    imageMiniPath: normalizeHemerotecaFilePath(row.imagemini),
    ...(documentPath && { documentPath }),
  }
}

/** "Opinión" and "OPINION" are one section. */
export const sortHemerotecaPages = (pages: readonly HemerotecaPage[]) =>
  [...pages].sort(
    (a, b) => a.section.localeCompare(b.section, 'es-MX', { sensitivity: 'base' }) || a.pageNumber - b.pageNumber,
  )

/** What the page-flip reader shows of a page. Archive pages never lie side by side. */
export const toHemerotecaPageData = (page: HemerotecaPage, url: string, urlt: string): PageData => ({
  id: page.id,
  url,
  urlt,
  doble: '0',
  spreadBehavior: 'single',
  referencia: hemerotecaReference(page),
})

export const hemerotecaReference = ({ section, name, title }: HemerotecaPage) => `${section} ${name}`.trim() || title

/** Pages whose scans have no address yet, with their thumbnails by page id. */
export const mapHemerotecaFeedPagesToPendingPageData = (
  pages: readonly HemerotecaPage[],
  thumbnails: ReadonlyMap<number, string> = new Map(),
) => pages.map((page) => toHemerotecaPageData(page, '', thumbnails.get(page.id) ?? ''))

/** The signed address of each path. The service lists them, or answers with a record of path and address. */
export function parseSignedUrls(reply: unknown) {
  const { tokens, urls, files, data } = readRecord(reply)
  const listed = readList(tokens, (entry): [string, string] => {
    const { File, file, Url, url } = readRecord(entry)
    return [normalizeHemerotecaFilePath(File ?? file), readText(Url ?? url)]
  })
  const records = [urls, files, data, reply].map((record) =>
    Object.entries(readRecord(record)).map(([path, url]): [string, string] => [
      normalizeHemerotecaFilePath(path),
      readText(url).trim(),
    ]),
  )
  const found = [listed, ...records].map((entries) => entries.filter(([path, url]) => path && url))
  return new Map(found.find(({ length }) => length))
}

/** The signed address of one path; "" when the reply holds none. */
export function parseSignedUrl(reply: unknown, path: string) {
  const record = readRecord(reply)
  const places = [record, record.token, record.result, record.data].map(readRecord)
  const found = places.map(({ Url, url }) => readText(Url ?? url).trim()).find(Boolean)
  return parseSignedUrls(reply).get(path) ?? found ?? ''
}
