import { useImperativeHandle, useRef } from 'react'
import { projectPointToZoomContent, type Point } from './geometry'
import { ZoomContainer, type ZoomContainerHandle } from './ZoomContainer'
import { nextScale, type ZoomEngineProps } from './zoomEngine'

/** Scales this close to 1 show the page whole. */
const TOLERANCE = 0.01

/** Zooms by pinch, double tap and buttons about the point that the reader means. */
export function FlipbookPageZoomToolkit({
  ref,
  area,
  picture,
  isSpread,
  enableZoom,
  enableDoubleTap,
  zoomViewportMode,
  zoomConfig,
  isZoomed,
  onZoomStateChange,
  onZoomChange,
  children,
}: ZoomEngineProps) {
  const { minZoom, maxZoom, doubleTapZoom, resetThreshold } = zoomConfig
  const container = useRef<ZoomContainerHandle>(null)
  const scale = useRef(minZoom)

  const report = (newScale: number) => {
    scale.current = newScale
    onZoomStateChange(newScale > minZoom + TOLERANCE)
    onZoomChange?.(newScale)
  }
  const reset = () => {
    container.current?.reset()
    report(minZoom)
  }
  const zoomTo = (newScale: number, point: Point) => {
    container.current?.zoomTo(newScale, projectPointToZoomContent(point, picture))
    report(newScale)
  }

  useImperativeHandle(ref, () => {
    const getZoomLevel = () => (isZoomed ? scale.current : minZoom)
    return {
      resetZoom: reset,
      getZoomLevel,
      zoomIn: () => zoomTo(nextScale(getZoomLevel(), zoomConfig), { x: area.width / 2, y: area.height / 2 }),
      moveBy: (x, y) => container.current?.moveBy(x, y),
    }
  })

  return (
    <ZoomContainer
      ref={container}
      area={area}
      content={picture}
      viewport={isSpread || zoomViewportMode === 'viewport' ? { x: 0, y: 0, ...area } : picture}
      maxScale={maxZoom}
      canPinch={enableZoom}
      canPan={isZoomed}
      canDoubleTap={enableZoom && enableDoubleTap}
      // At once, or the list would turn the page under the two fingers.
      onPinchStart={() => onZoomStateChange(true)}
      onPinchEnd={(reached) => {
        if (reached > minZoom + TOLERANCE && reached < resetThreshold) reset()
        else report(reached)
      }}
      onDoubleTap={(point) => {
        if (isZoomed) reset()
        else zoomTo(doubleTapZoom, point)
      }}
    >
      {children}
    </ZoomContainer>
  )
}
