import { Dimensions } from 'react-native'
import type { AdSize } from '@/platform/ads/types'
import { WIDE_WINDOW } from './bannerHeight'

const AD_SIZE_MAPPING = {
  '320x50': 'BANNER',
  '320x100': 'LARGE_BANNER',
  '300x250': 'MEDIUM_RECTANGLE',
  '336x280': 'MEDIUM_RECTANGLE',
  '320x480': 'FULL_BANNER',
} as const satisfies Record<string, AdSize>

type SizeKey = keyof typeof AD_SIZE_MAPPING

type AdKind = 'STICKY' | 'TOP' | 'BOX' | 'ARTICLE_VERTICAL' | 'INTERSTITIAL' | 'OVERLAY'

/** What the ad server has for each kind of place. */
const ALLOWED_SIZES: Record<AdKind, [SizeKey, ...SizeKey[]]> = {
  STICKY: ['320x50', '320x100'],
  TOP: ['320x50', '320x100'],
  BOX: ['300x250', '320x50', '320x100'],
  ARTICLE_VERTICAL: ['300x250', '320x50', '320x100'],
  INTERSTITIAL: ['300x250', '320x480', '336x280'],
  OVERLAY: ['320x480'],
}

const WIDE_FIRST: SizeKey[] = ['300x250', '320x100', '320x50']
const NARROW_FIRST: SizeKey[] = ['320x50', '320x100', '300x250']

/** The size that suits the window best. */
export function getOptimalAdSize(kind: AdKind, width?: number): AdSize {
  const windowWidth = width || Dimensions.get('window').width
  const allowed = ALLOWED_SIZES[kind]
  const preferred = windowWidth < WIDE_WINDOW ? NARROW_FIRST : WIDE_FIRST
  return AD_SIZE_MAPPING[preferred.find((size) => allowed.includes(size)) ?? allowed[0]]
}

export const isValidSizeForAdType = (kind: AdKind, size: string) => ALLOWED_SIZES[kind].some((key) => key === size)

export const getAdSizeInfo = (kind: AdKind) => ({
  selectedSize: getOptimalAdSize(kind),
  allowedSizes: ALLOWED_SIZES[kind],
  deviceWidth: Dimensions.get('window').width,
})

export const getAdSizeForType = {
  sticky: () => getOptimalAdSize('STICKY'),
  top: () => getOptimalAdSize('TOP'),
  box: () => getOptimalAdSize('BOX'),
  articleVertical: () => getOptimalAdSize('ARTICLE_VERTICAL'),
  overlay: () => getOptimalAdSize('OVERLAY'),
}
