// How large carousels, cards and grids are in a window of a given size, in points and unrounded.

const SMALL_TABLET_MIN = 480
const TABLET_MIN = 768

/** The share of the window that a cartoon's card takes. */
export const CARTONES_WRAPPER_W = 0.78
export const CARTONES_WRAPPER_H = 0.45

const isTabletWidth = (w: number) => w >= TABLET_MIN

export function getResponsiveAvatarSizes(w: number) {
  const isTablet = isTabletWidth(w)
  return { avatarSize: isTablet ? Math.min(w * 0.12, 80) : Math.min(w * 0.15, 60), isTablet }
}

/** Cards that rest one screen apart on a phone, and one card apart and centred on a tablet. */
function carouselSizes(w: number, phoneRatio: number, tabletRatio: number) {
  const isTablet = isTabletWidth(w)
  const cardW = w * (isTablet ? tabletRatio : phoneRatio)
  const gapPx = w * 0.04
  const snap = isTablet ? cardW + gapPx : w
  return { cardW, gapPx, snap, sidePad: Math.max(0, (w - snap) / 2), isTablet }
}

export const getResponsiveCarouselSizes = (w: number) => carouselSizes(w, 0.85, 0.65)

export const getCartonesCarouselSizes = (w: number) => carouselSizes(w, 0.78, 0.6)

export function getResponsiveCollectionCardSizes(w: number, h: number) {
  const isTablet = isTabletWidth(w)
  return { cardW: w * (isTablet ? 0.6 : 0.78), cardH: h * (isTablet ? 0.45 : 0.6), gapPx: w * 0.04 }
}

export function getResponsiveVideoCarouselSizes(w: number, _h?: number) {
  const cardW = w * 0.85
  return { cardW, cardH: cardW * 0.5625, gapPx: w * 0.04, isTablet: isTabletWidth(w) }
}

export const getResponsivePodcastCarouselSizes = (w: number, h: number) => ({
  cardW: w * 0.8,
  cardH: h * 0.7,
  gapPx: w * 0.04,
  isTablet: isTabletWidth(w),
})

export function getResponsiveVoicesCardSizes(w: number, h: number) {
  const isTablet = isTabletWidth(w)
  const fullScreenCardWidth = w * (isTablet ? 0.85 : 0.9)
  return {
    cardWidth: w * (isTablet ? 0.35 : 0.65),
    cardHeight: h * (isTablet ? 0.3 : 0.45),
    avatarSize: w * (isTablet ? 0.12 : 0.14),
    gapPx: w * 0.03,
    fullScreenCardWidth,
    itemWidth: fullScreenCardWidth,
    snapInterval: fullScreenCardWidth,
    isTablet,
  }
}

export function getResponsiveImpresoPortadaSizes(w: number) {
  const isTablet = isTabletWidth(w)
  const isSmallTablet = w >= SMALL_TABLET_MIN
  const [ratio, portadaMaxWidth] = isTablet ? [0.55, 480] : isSmallTablet ? [0.72, 400] : [0.84, 390]
  return { portadaWidth: w * ratio, portadaMaxWidth, isTablet, isSmallTablet }
}

export function getImpresoGridSizes(w: number) {
  const isTablet = isTabletWidth(w)
  const columns = 3
  const horizontalPadding = isTablet ? 24 : 16
  const itemGap = isTablet ? 12 : 8
  const itemWidth = (w - 2 * horizontalPadding - (columns - 1) * itemGap) / columns
  return { columns, horizontalPadding, itemGap, itemWidth, isTablet }
}

export const getResponsiveNewsListCardSizes = (_w?: number) => ({ textWidthPercentage: 100 })

export const getCartonesWrapperMultipliers = (_w?: number, _h?: number) => ({
  w: CARTONES_WRAPPER_W,
  h: CARTONES_WRAPPER_H,
})

export function getDeviceCategory(w: number) {
  if (isTabletWidth(w)) return 'tablet'
  return w >= SMALL_TABLET_MIN ? 'smallTablet' : 'phone'
}

export const getOrientation = (w: number, h: number) => (w >= h ? 'landscape' : 'portrait')
