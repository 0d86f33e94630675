import { useImperativeHandle } from 'react'
import { Gesture } from 'react-native-gesture-handler'
import { useSharedValue, withSpring } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { projectPointToRect, type Point } from './geometry'
import { centredOn, clampTranslation, panned, pinched } from './legacyZoom'
import { nextScale, type ZoomEngineProps } from './zoomEngine'
import { useZoomPlace, ZoomFrame } from './ZoomFrame'

const SPRING_CONFIG = { damping: 40, stiffness: 180, mass: 1, overshootClamping: true }
const ORIGIN: Point = { x: 0, y: 0 }

/** The gentler way to zoom the open page, with springs. A build chooses it by its flag. */
export function LegacyFlipbookPage({
  ref,
  area,
  picture,
  isSpread,
  enableZoom,
  enableDoubleTap,
  zoomConfig,
  isZoomed,
  onZoomStateChange,
  onZoomChange,
  children,
}: ZoomEngineProps) {
  const { maxZoom, doubleTapZoom, resetThreshold } = zoomConfig
  const frame = { area, picture, isCentred: isSpread }

  const place = useZoomPlace(area)
  const { scale, shiftX, shiftY } = place
  /** What the gesture under way began with. */
  const start = useSharedValue({ scale: 1, translation: ORIGIN, focal: ORIGIN })
  const isPinching = useSharedValue(false)

  const report = (nowZoomed: boolean, reached: number) => {
    onZoomStateChange(nowZoomed)
    onZoomChange?.(reached)
  }
  const begin = (focal: Point) => {
    'worklet'
    start.set({ scale: scale.get(), translation: { x: shiftX.get(), y: shiftY.get() }, focal })
  }
  const put = (newScale: number, { x, y }: Point) => {
    'worklet'
    scale.set(newScale)
    shiftX.set(x)
    shiftY.set(y)
  }
  const springTo = (newScale: number, { x, y }: Point) => {
    'worklet'
    scale.set(withSpring(newScale, SPRING_CONFIG))
    shiftX.set(withSpring(x, SPRING_CONFIG))
    shiftY.set(withSpring(y, SPRING_CONFIG))
  }

  const pinch = Gesture.Pinch()
    .enabled(enableZoom)
    .onStart(({ focalX, focalY }) => {
      isPinching.set(true)
      begin(projectPointToRect({ x: focalX, y: focalY }, picture))
    })
    .onUpdate((event) => {
      const now = pinched(start.get(), event.scale, maxZoom, frame)
      put(now.scale, now.translation)
    })
    .onEnd(() => {
      const reached = scale.get()
      const isHeld = reached >= resetThreshold
      if (isHeld) springTo(reached, clampTranslation({ x: shiftX.get(), y: shiftY.get() }, reached, frame))
      else springTo(1, ORIGIN)
      scheduleOnRN(report, isHeld, reached)
    })
    .onFinalize(() => isPinching.set(false))

  const pan = Gesture.Pan()
    .manualActivation(true)
    .maxPointers(1)
    // At rest the same swipe turns the page.
    .onTouchesMove((_event, manager) => {
      if (scale.get() > 1 && !isPinching.get()) manager.activate()
      else manager.fail()
    })
    .onStart(() => begin(ORIGIN))
    .onUpdate(({ translationX, translationY }) => {
      if (isPinching.get()) return
      const travel = { x: translationX, y: translationY }
      put(scale.get(), panned(start.get().translation, travel, scale.get(), frame))
    })

  const doubleTap = Gesture.Tap()
    .enabled(enableZoom && enableDoubleTap)
    .numberOfTaps(2)
    .onEnd((tap, isRecognised) => {
      if (!isRecognised) return
      const target = scale.get() > 1 ? 1 : doubleTapZoom
      springTo(target, centredOn(tap, target, frame))
      scheduleOnRN(report, target > 1, target)
    })

  useImperativeHandle(ref, () => {
    const shifted = (x: number, y: number, at: number) =>
      clampTranslation({ x: shiftX.get() + x, y: shiftY.get() + y }, at, frame)
    return {
      resetZoom() {
        springTo(1, ORIGIN)
        report(false, 1)
      },
      getZoomLevel: () => scale.get(),
      zoomIn() {
        const target = nextScale(scale.get(), zoomConfig)
        springTo(target, shifted(0, 0, target))
        report(true, target)
      },
      moveBy: (x, y) => springTo(scale.get(), shifted(x, y, scale.get())),
    }
  })

  return (
    <ZoomFrame
      area={area}
      place={place}
      origin={isSpread ? 'center' : 'top'}
      gestures={{ pinch, pan, doubleTap }}
      isZoomed={isZoomed}
    >
      {children}
    </ZoomFrame>
  )
}
