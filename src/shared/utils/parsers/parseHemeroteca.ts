import { isRecord, readList, readNumber, readRecord, readText } from '@/shared/utils/read'

/** A scanned page of the archive. Its pictures are only to be had with a signed address. */
export interface HemerotecaPage {
  section: string
  title: string
  name: string
  /** Within its section. */
  pageNumber: number
  imagePath: string
  imageMiniPath: string
}

export interface HemerotecaFeed {
  total: number
  limit: number
  offset: number
  pages: HemerotecaPage[]
}

const PAGE_LIMIT = 100

/** The archive writes one path in several ways: " \scans\p1.jpg" is "/scans/p1.jpg". */
export function normalizeHemerotecaFilePath(path: unknown) {
  const bare = readText(path).trim().replaceAll('\\', '/').replace(/^\/+/, '')
  return bare && `/${bare}`
}

/** One reply of the feed. Pages that lack one of their pictures cannot be shown. */
export function parseHemerotecaFeedResponse(reply: unknown): HemerotecaFeed {
  const { total, limit, offset, results } = readRecord(reply)
  const pages = readList(results, (entry, index): HemerotecaPage | null => {
    const row = readRecord(entry)
    const imagePath = normalizeHemerotecaFilePath(row.imagepath)
    const imageMiniPath = normalizeHemerotecaFilePath(row.imagemini)
    if (!imagePath || !imageMiniPath) return null
    const [section, title, name] = [row.section, row.title, row.name].map((text) => readText(text).trim())
    const number = Number(name!.match(/\d+/g)?.at(-1))
    return { section: section!, title: title!, name: name!, pageNumber: number || index + 1, imagePath, imageMiniPath }
  })
  return {
    total: readNumber(total, pages.length),
    limit: readNumber(limit, PAGE_LIMIT),
    offset: readNumber(offset, 0),
    pages,
  }
}

/** "Opinión" and "OPINION" are one section. */
export const sortHemerotecaPages = (pages: readonly HemerotecaPage[]) =>
  [...pages].sort(
    (a, b) => a.section.localeCompare(b.section, 'es-MX', { sensitivity: 'base' }) || a.pageNumber - b.pageNumber,
  )

/** The signed address of each path. The service lists them, or answers with a record of path and address. */
export function parseSignedUrls(reply: unknown) {
  const record = readRecord(reply)
  const listed = readList(record.tokens, (entry): [string, string] => {
    const { File, file, Url, url } = readRecord(entry)
    return [normalizeHemerotecaFilePath(File ?? file), readText(Url ?? url)]
  })
  if (listed.length) return new Map(listed.filter(([path, url]) => path && url))
  const signed = [record.urls, record.files, record.data, record].find(
    (candidate) => isRecord(candidate) && Object.values(candidate).some((url) => typeof url === 'string'),
  )
  const entries = Object.entries(readRecord(signed)).map(
    ([path, url]) => [normalizeHemerotecaFilePath(path), readText(url).trim()] as const,
  )
  return new Map(entries.filter(([path, url]) => path && url))
}

/** The signed address of one path; "" when the reply holds none. */
export function parseSignedUrl(reply: unknown, path: string) {
  const record = readRecord(reply)
  const places = [record, record.token, record.result, record.data].map(readRecord)
  const found = places.map(({ Url, url }) => readText(Url ?? url).trim()).find(Boolean)
  return parseSignedUrls(reply).get(path) ?? found ?? ''
}
