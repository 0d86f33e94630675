export interface Size {
  width: number
  height: number
}

export interface Point {
  x: number
  y: number
}

export interface Rect extends Size, Point {}

/** Where a picture lies when it is shown whole: in the middle, or at the top, which leaves room for what stands below. */
export function calculateViewportImageRect(viewport: Size, content: Size, alignment: 'center' | 'top'): Rect {
  const { width: roomX, height: roomY } = viewport
  if (!(roomX > 0 && roomY > 0 && content.width > 0 && content.height > 0)) {
    return { x: 0, y: 0, width: Math.max(0, roomX), height: Math.max(0, roomY) }
  }
  const scale = Math.min(roomX / content.width, roomY / content.height)
  const width = content.width * scale
  const height = content.height * scale
  return { x: (roomX - width) / 2, y: alignment === 'center' ? (roomY - height) / 2 : 0, width, height }
}

/** The point of the rectangle that is nearest to a point. */
export function projectPointToRect({ x, y }: Point, rect: Rect): Point {
  'worklet'
  return {
    x: Math.min(rect.x + rect.width, Math.max(rect.x, x)),
    y: Math.min(rect.y + rect.height, Math.max(rect.y, y)),
  }
}

/** The same point, measured from the corner of the rectangle. */
export function projectPointToZoomContent(point: Point, rect: Rect): Point {
  const { x, y } = projectPointToRect(point, rect)
  return { x: x - rect.x, y: y - rect.y }
}

/** Where one side of a zoomed picture may begin: while it is longer than its room, no gap shows at either end. */
export function clampStart(start: number, length: number, room: number, atRest: number) {
  'worklet'
  if (length > room) return Math.min(0, Math.max(room - length, start))
  return atRest > 0 ? (room - length) / 2 : 0
}
