/** Scales of one page, where 1 shows it whole. */
export interface FlipbookZoomConfig {
  minZoom: number
  maxZoom: number
  doubleTapZoom: number
  /** A pinch that ends below it was none. */
  resetThreshold: number
}

export const NEWSPAPER_ZOOM_CONFIG: FlipbookZoomConfig = {
  minZoom: 1,
  maxZoom: 4,
  doubleTapZoom: 2.5,
  resetThreshold: 1.1,
}

/** A page is drawn larger on a phone that lies on its side, and needs less. */
export const getOrientationAwareZoomConfig = (isLandscape: boolean): FlipbookZoomConfig => ({
  ...NEWSPAPER_ZOOM_CONFIG,
  ...(isLandscape && { maxZoom: 3, doubleTapZoom: 2 }),
})

/** Two pages side by side are drawn half as large. */
export const DOUBLE_PAGE_MAX_ZOOM_MULTIPLIER = 2
export const DOUBLE_PAGE_DOUBLETAP_MULTIPLIER = 1.6

/** The limits of what lies on the screen. An edition may have some of its own. */
export function getZoomConfig(isLandscape: boolean, isSpread = false, own?: Partial<FlipbookZoomConfig>) {
  const single = { ...getOrientationAwareZoomConfig(isLandscape), ...own }
  if (!isSpread) return single
  return {
    ...single,
    maxZoom: single.maxZoom * DOUBLE_PAGE_MAX_ZOOM_MULTIPLIER,
    doubleTapZoom: single.doubleTapZoom * DOUBLE_PAGE_DOUBLETAP_MULTIPLIER,
  }
}
