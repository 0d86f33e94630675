import { decodeText } from './decodeText'
import {
  hemerotecaReference,
  normalizeHemerotecaFilePath,
  toHemerotecaPageData,
  type HemerotecaPage,
} from './parsers/parseHemeroteca'

export interface SignedHemerotecaPage extends HemerotecaPage {
  signedImageUrl: string
  /** The thumbnail itself, as a data URI; "" when there is none. */
  signedImageMiniUrl: string
}

/** Why a page is refused, the first reason first. */
const REFUSALS = {
  missing_full_signed_url: 'is missing a full-size signed image URL',
  same_signed_thumbnail_and_full_url: 'cannot reuse thumbnail URL as full-size image',
  same_thumbnail_and_full_path: 'cannot reuse imagemini path as imagepath',
  thumbnail_directory_in_full_path: 'full-size image points to a thumbnail source',
  thumbnail_directory_in_signed_full_url: 'full-size image points to a thumbnail source',
  resize_or_quality_query_in_signed_full_url: 'full-size image URL includes resize or quality parameters',
}

export interface HemerotecaFullQualityDiagnostics {
  /** Names the page in messages. */
  reference: string
  imagePath: string
  imageMiniPath: string
  /** The signed addresses without what signs them. */
  signedImagePath: string
  signedImageMiniPath: string
  issues: (keyof typeof REFUSALS)[]
  warnings: string[]
}

const THUMBNAIL_FOLDERS = ['thumb', 'thumbs', 'thumbnail', 'thumbnails', 'mini', 'minis', 'miniaturas']
const PREVIEW_FOLDERS = ['preview', 'previews']
const RESIZE_KEYS = ['auto', 'crop', 'dpr', 'fit', 'fm', 'format', 'height', 'quality', 'resize', 'width']
/** These also stand for other things, unless their value is a number. */
const SHORT_RESIZE_KEYS = ['h', 'q', 'w']
const THUMBNAIL_MARKER = /(^|[-_.])(thumb|thumbnail|mini|th)([-_.]|$)/
const WATERMARK_MARKER = /(^|[-_.])wm([-_.]|$)/

const bareAddress = (address: string) => address.split(/[?#]/)[0]!

/** How an address looks to the tests below: the folders that it leads through, and the file's name. */
function inspect(address: string) {
  const path = decodeText(bareAddress(address)).toLowerCase()
  const segments = path.split('/').filter(Boolean)
  const fileName = segments.at(-1) ?? path
  return {
    liesIn: (folders: string[]) => segments.some((segment) => folders.includes(segment)),
    isMarked: (marker: RegExp) => marker.test(fileName),
  }
}

function isResized(address: string) {
  const query = address.split('?')[1]?.split('#')[0] ?? ''
  return query.split('&').some((piece) => {
    const [name = '', value = ''] = piece.split('=').map((part) => decodeText(part).trim())
    const key = name.toLowerCase()
    return RESIZE_KEYS.includes(key) || (SHORT_RESIZE_KEYS.includes(key) && /^\d+(\.\d+)?$/.test(value))
  })
}

const whatHolds = <Code extends string>(tests: Record<Code, boolean>) =>
  (Object.keys(tests) as Code[]).filter((code) => tests[code])

/** What speaks against a page, and what only looks odd about it. */
export function getHemerotecaFullQualityDiagnostics(page: SignedHemerotecaPage): HemerotecaFullQualityDiagnostics {
  const { signedImageUrl, signedImageMiniUrl } = page
  const imagePath = normalizeHemerotecaFilePath(page.imagePath)
  const imageMiniPath = normalizeHemerotecaFilePath(page.imageMiniPath)
  const full = inspect(imagePath)
  const signed = inspect(signedImageUrl)
  return {
    reference: hemerotecaReference(page) || String(page.id),
    imagePath,
    imageMiniPath,
    signedImagePath: bareAddress(signedImageUrl),
    signedImageMiniPath: bareAddress(signedImageMiniUrl),
    issues: whatHolds({
      missing_full_signed_url: !signedImageUrl,
      same_signed_thumbnail_and_full_url: signedImageUrl === signedImageMiniUrl,
      same_thumbnail_and_full_path: imagePath === imageMiniPath,
      thumbnail_directory_in_full_path: full.liesIn(THUMBNAIL_FOLDERS),
      thumbnail_directory_in_signed_full_url: signed.liesIn(THUMBNAIL_FOLDERS),
      resize_or_quality_query_in_signed_full_url: isResized(signedImageUrl),
    }),
    warnings: whatHolds({
      preview_directory_in_full_path: full.liesIn(PREVIEW_FOLDERS),
      preview_directory_in_signed_full_url: signed.liesIn(PREVIEW_FOLDERS),
      thumbnail_marker_in_full_filename: full.isMarked(THUMBNAIL_MARKER),
      thumbnail_marker_in_signed_full_filename: signed.isMarked(THUMBNAIL_MARKER),
      watermark_marker_in_full_filename: full.isMarked(WATERMARK_MARKER),
      watermark_marker_in_signed_full_filename: signed.isMarked(WATERMARK_MARKER),
    }),
  }
}

/**
 * Refuses a page for which the archive hands out a thumbnail or a smaller copy in place of the scan: its text could not
 * be read, however far the reader zooms.
 */
export function assertHemerotecaFullQualityPage(page: SignedHemerotecaPage) {
  const { reference, issues } = getHemerotecaFullQualityDiagnostics(page)
  if (issues[0]) throw new Error(`Hemeroteca page ${reference} ${REFUSALS[issues[0]]}`)
}

/** Pages to be read, or a failure when one of them is refused. */
export const mapSignedHemerotecaPagesToPageData = (pages: readonly SignedHemerotecaPage[]) =>
  pages.map((page) => {
    assertHemerotecaFullQualityPage(page)
    return toHemerotecaPageData(page, page.signedImageUrl, page.signedImageMiniUrl)
  })
