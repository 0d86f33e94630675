import { useImperativeHandle, type PropsWithChildren, type Ref } from 'react'
import { Gesture } from 'react-native-gesture-handler'
import { useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { clampStart, type Point, type Rect, type Size } from './geometry'
import { useZoomPlace, ZoomFrame } from './ZoomFrame'

const PAN_SENSITIVITY = 1.2
const MOVE_MS = 220

export interface ZoomContainerHandle {
  /** Shows everything again. */
  reset: () => void
  /** Scales about a point of the content, measured from its corner, which stays where it is. */
  zoomTo: (scale: number, point: Point) => void
  moveBy: (x: number, y: number) => void
}

interface ZoomContainerProps extends PropsWithChildren {
  ref: Ref<ZoomContainerHandle>
  area: Size
  /** The part of the area that the reader wants to see: nothing beside it comes into view. */
  content: Rect
  /** The part of the area in which it shows while it is zoomed. */
  viewport: Rect
  maxScale: number
  canPinch: boolean
  canPan: boolean
  canDoubleTap: boolean
  onPinchStart: () => void
  onPinchEnd: (scale: number) => void
  onDoubleTap: (point: Point) => void
}

/** Lets the reader scale and move its children with their fingers. All of it happens beside the app's own work. */
export function ZoomContainer({
  ref,
  area,
  content,
  viewport,
  maxScale,
  canPinch,
  canPan,
  canDoubleTap,
  onPinchStart,
  onPinchEnd,
  onDoubleTap,
  children,
}: ZoomContainerProps) {
  const place = useZoomPlace(area)
  const { scale, shiftX, shiftY } = place
  /** What a pinch holds on to: the scale at its start and the point between the fingers. */
  const held = useSharedValue({ scale: 1, x: 0, y: 0 })

  const placed = (newScale: number, x: number, y: number) => {
    'worklet'
    const left = content.x * newScale - viewport.x
    const top = content.y * newScale - viewport.y
    return {
      x: clampStart(left + x, content.width * newScale, viewport.width, content.x - viewport.x) - left,
      y: clampStart(top + y, content.height * newScale, viewport.height, content.y - viewport.y) - top,
    }
  }
  /** The point under a finger, as it lies at rest. */
  const pointAt = (x: number, y: number) => {
    'worklet'
    return { x: (x - shiftX.get()) / scale.get(), y: (y - shiftY.get()) / scale.get() }
  }

  const pinch = Gesture.Pinch()
    .enabled(canPinch)
    .onStart(({ focalX, focalY }) => {
      held.set({ scale: scale.get(), ...pointAt(focalX, focalY) })
      scheduleOnRN(onPinchStart)
    })
    .onUpdate((event) => {
      // The last finger to leave would pull the page after it.
      if (event.numberOfPointers < 2) return
      const { scale: start, x, y } = held.get()
      const newScale = Math.min(maxScale, Math.max(1, start * event.scale))
      const shift = placed(newScale, event.focalX - x * newScale, event.focalY - y * newScale)
      scale.set(newScale)
      shiftX.set(shift.x)
      shiftY.set(shift.y)
    })
    .onFinalize((_event, hasBegun) => {
      if (hasBegun) scheduleOnRN(onPinchEnd, scale.get())
    })

  const pan = Gesture.Pan()
    .enabled(canPan)
    .maxPointers(1)
    .onChange(({ changeX, changeY }) => {
      const x = shiftX.get() + changeX * PAN_SENSITIVITY
      const shift = placed(scale.get(), x, shiftY.get() + changeY * PAN_SENSITIVITY)
      shiftX.set(shift.x)
      shiftY.set(shift.y)
    })

  const doubleTap = Gesture.Tap()
    .enabled(canDoubleTap)
    .numberOfTaps(2)
    .onEnd(({ x, y }, isRecognised) => {
      if (isRecognised) scheduleOnRN(onDoubleTap, { x, y })
    })

  useImperativeHandle(ref, () => {
    const move = (newScale: number, { x, y }: Point) => {
      scale.set(withTiming(newScale, { duration: MOVE_MS }))
      shiftX.set(withTiming(x, { duration: MOVE_MS }))
      shiftY.set(withTiming(y, { duration: MOVE_MS }))
    }
    return {
      reset: () => move(1, { x: 0, y: 0 }),
      zoomTo(newScale, focus) {
        const x = content.x + focus.x
        const y = content.y + focus.y
        const point = pointAt(x, y)
        move(newScale, placed(newScale, x - point.x * newScale, y - point.y * newScale))
      },
      moveBy: (x, y) => move(scale.get(), placed(scale.get(), shiftX.get() + x, shiftY.get() + y)),
    }
  })

  return (
    <ZoomFrame
      area={area}
      viewport={viewport}
      place={place}
      origin="top left"
      gestures={{ pinch, pan, doubleTap }}
      isZoomed={canPan}
    >
      {children}
    </ZoomFrame>
  )
}
