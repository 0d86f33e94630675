import type { PropsWithChildren, Ref } from 'react'
import type { Rect, Size } from './geometry'
import type { FlipbookZoomConfig } from './zoomLimits'

/** What buttons and keys do to the open page. */
export interface ZoomHandle {
  resetZoom: () => void
  /** One step closer. */
  zoomIn: () => void
  moveBy: (x: number, y: number) => void
}

/** A way to zoom what it is given as children, of which the open page's picture fills a part. */
export interface ZoomEngineProps extends PropsWithChildren {
  ref: Ref<ZoomHandle>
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
