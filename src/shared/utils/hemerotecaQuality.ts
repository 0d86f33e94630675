import type { HemerotecaPage } from './parsers/parseHemeroteca'

const THUMBNAIL_FOLDERS = new Set(['thumb', 'thumbs', 'thumbnail', 'thumbnails', 'mini', 'minis', 'miniaturas'])
const RESIZE_KEYS = new Set(['auto', 'crop', 'dpr', 'fit', 'fm', 'format', 'height', 'quality', 'resize', 'width'])
/** These also stand for other things, unless their value is a number. */
const SHORT_RESIZE_KEYS = new Set(['h', 'q', 'w'])

function decode(text: string) {
  try {
    return decodeURIComponent(text)
  } catch {
    return text
  }
}

const isThumbnail = (address: string) =>
  decode(address.split(/[?#]/)[0]!)
    .toLowerCase()
    .split('/')
    .some((segment) => THUMBNAIL_FOLDERS.has(segment))

function isResized(address: string) {
  const query = address.split(/[?#]/)[1] ?? ''
  return query.split('&').some((piece) => {
    const [name = '', value = ''] = piece.split('=').map((part) => decode(part).trim())
    const key = name.toLowerCase()
    return RESIZE_KEYS.has(key) || (SHORT_RESIZE_KEYS.has(key) && /^\d+(\.\d+)?$/.test(value))
  })
}

/**
 * Refuses a page for which the archive hands out a thumbnail or a smaller copy in place of the scan: its text could not
 * be read, however far the reader zooms.
 */
export function assertHemerotecaFullQualityPage(page: HemerotecaPage, signedUrl: string) {
  const fail = (reason: string) => {
    throw new Error(`Hemeroteca page ${`${page.section} ${page.name}`.trim() || page.title} ${reason}`)
  }
  if (!signedUrl) fail('is missing a full-size signed image URL')
  if (page.imagePath === page.imageMiniPath) fail('cannot reuse imagemini path as imagepath')
  if (isThumbnail(page.imagePath) || isThumbnail(signedUrl)) fail('full-size image points to a thumbnail source')
  if (isResized(signedUrl)) fail('full-size image URL includes resize or quality parameters')
}
