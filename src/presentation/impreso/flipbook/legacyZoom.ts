import { projectPointToRect, type Point, type Rect, type Size } from './geometry'

/** The room of a page and the picture in it. A double page is centred up and down, a single one hangs from the top. */
export interface Frame {
  area: Size
  picture: Rect
  isCentred: boolean
}

const PAN_SPEED_BASE = 0.7
const ZOOM_PINCH_DAMPING = 0.55

const clamp = (value: number, from: number, to: number) => {
  'worklet'
  // Without the sum a page at rest would stand at minus zero.
  return Math.min(to, Math.max(from, value)) + 0
}

/** How far the picture may be moved at a scale without showing what lies beside it. */
export function clampTranslation({ x, y }: Point, scale: number, { area, picture, isCentred }: Frame): Point {
  'worklet'
  if (scale <= 1) return { x: 0, y: 0 }
  const overX = Math.max(0, picture.width * scale - area.width)
  const overY = Math.max(0, picture.height * scale - area.height)
  return {
    x: clamp(x, -overX / 2, overX / 2),
    y: isCentred ? clamp(y, -overY / 2, overY / 2) : clamp(y, -overY, 0),
  }
}

interface PinchStart {
  scale: number
  translation: Point
  focal: Point
}

/** Where a pinch has brought the page, whose picture stays under the fingers. */
export function pinched(start: PinchStart, gestureScale: number, maxZoom: number, frame: Frame) {
  'worklet'
  const { area, isCentred } = frame
  const damped = 1 + (gestureScale - 1) * ZOOM_PINCH_DAMPING
  const scale = clamp(start.scale * damped, 1, maxZoom)
  const change = (start.scale - scale) / start.scale
  const { x, y } = start.translation
  const translation = {
    x: x + (start.focal.x - area.width / 2 - x) * change,
    y: y + (start.focal.y - (isCentred ? area.height / 2 : 0) - y) * change,
  }
  return { scale, translation: clampTranslation(translation, scale, frame) }
}

/** Slower the closer the reader is. */
export function panned(start: Point, travel: Point, scale: number, frame: Frame) {
  'worklet'
  const speed = PAN_SPEED_BASE / scale
  return clampTranslation({ x: start.x + travel.x * speed, y: start.y + travel.y * speed }, scale, frame)
}

/** Brings the tapped point to the middle of the page. */
export function centredOn(tap: Point, scale: number, frame: Frame) {
  'worklet'
  const { area, picture, isCentred } = frame
  const { x, y } = projectPointToRect(tap, picture)
  const wanted = {
    x: -(x - area.width / 2) * scale,
    y: isCentred ? -(y - area.height / 2) * scale : area.height / 2 - y * scale,
  }
  return clampTranslation(wanted, scale, frame)
}
