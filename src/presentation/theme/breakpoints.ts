/** Window widths in points. */
export const BREAKPOINTS = {
  PHONE_MAX: 479,
  SMALL_TABLET_MIN: 480,
  SMALL_TABLET_MAX: 767,
  TABLET_MIN: 768,
  TABLET_MAX: 1023,
  LARGE_TABLET_MIN: 1024,
} as const

export type DeviceCategory = 'phone' | 'smallTablet' | 'tablet' | 'largeTablet'

/** The widest comfortable column of reading. */
const CONTENT_MAX_WIDTH = 672
const CONTENT_MIN_PADDING = 16
const MAX_COLUMNS = 4

export function getDeviceCategory(width: number): DeviceCategory {
  if (width >= BREAKPOINTS.LARGE_TABLET_MIN) return 'largeTablet'
  if (width >= BREAKPOINTS.TABLET_MIN) return 'tablet'
  if (width >= BREAKPOINTS.SMALL_TABLET_MIN) return 'smallTablet'
  return 'phone'
}

export const isTablet = (width: number) => width >= BREAKPOINTS.TABLET_MIN

export const isSmallTabletOrLarger = (width: number) => width >= BREAKPOINTS.SMALL_TABLET_MIN

export const getContentMaxWidth = (width: number, maxWidth = CONTENT_MAX_WIDTH) => Math.min(width, maxWidth)

/** Centres a column of `maxWidth` in a window wider than that. */
export function getContentHorizontalPadding(width: number, maxWidth = CONTENT_MAX_WIDTH) {
  return Math.max(CONTENT_MIN_PADDING, (width - maxWidth) / 2)
}

export function getResponsiveColumns(width: number, minColumnWidth = 300) {
  return Math.min(MAX_COLUMNS, Math.max(1, Math.floor(width / minColumnWidth)))
}
