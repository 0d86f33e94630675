import type { PropsWithChildren, Ref } from 'react'
import type { Rect, Size } from './geometry'
import type { FlipbookZoomConfig } from './zoomLimits'

/** What buttons and keys do to the open page. */
export interface FlipbookPageHandle {
  resetZoom: () => void
  getZoomLevel: () => number
  /** One step closer. */
  zoomIn: () => void
  moveBy: (x: number, y: number) => void
}

export interface ZoomOptions {
  enableZoom?: boolean
  /** Only where there is zoom at all. */
  enableDoubleTap?: boolean
  /** Where a zoomed page shows: in the place that its picture had, or in the whole room of the page. */
  zoomViewportMode?: 'image' | 'viewport'
}

/** A way to zoom what it is given as children, of which the open page's picture fills a part. */
export interface ZoomEngineProps extends PropsWithChildren, Required<ZoomOptions> {
  ref: Ref<FlipbookPageHandle>
  area: Size
  picture: Rect
  /** Two pages side by side. */
  isSpread: boolean
  zoomConfig: FlipbookZoomConfig
  isZoomed: boolean
  /** From the start of a pinch until the page is whole again. */
  onZoomStateChange: (isZoomed: boolean) => void
  onZoomChange?: (scale: number) => void
}

const STEP = 1.6

export const nextScale = (scale: number, { maxZoom }: FlipbookZoomConfig) => Math.min(maxZoom, scale * STEP)
