/** Scales of one page, where 1 shows it whole. */
export interface FlipbookZoomConfig {
  minZoom: number
  maxZoom: number
  doubleTapZoom: number
  /** A pinch that ends below it was none. */
  resetThreshold: number
}

const PORTRAIT: FlipbookZoomConfig = { minZoom: 1, maxZoom: 4, doubleTapZoom: 2.5, resetThreshold: 1.1 }
const LANDSCAPE: FlipbookZoomConfig = { minZoom: 1, maxZoom: 3, doubleTapZoom: 2, resetThreshold: 1.1 }

/** Two pages side by side are drawn half as large. */
const DOUBLE_PAGE_MAX_ZOOM_MULTIPLIER = 2
const DOUBLE_PAGE_DOUBLETAP_MULTIPLIER = 1.6

export function getZoomConfig(isLandscape: boolean, isSpread = false): FlipbookZoomConfig {
  const single = isLandscape ? LANDSCAPE : PORTRAIT
  if (!isSpread) return single
  return {
    ...single,
    maxZoom: single.maxZoom * DOUBLE_PAGE_MAX_ZOOM_MULTIPLIER,
    doubleTapZoom: single.doubleTapZoom * DOUBLE_PAGE_DOUBLETAP_MULTIPLIER,
  }
}
