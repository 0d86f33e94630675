import { useEffect, type PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector, type GestureType } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { colors } from '@/presentation/theme/colors'
import type { Rect, Size } from './geometry'

/** How large something is drawn and where. It changes beside the app's own work. */
export function useZoomPlace({ width, height }: Size) {
  const scale = useSharedValue(1)
  const shiftX = useSharedValue(0)
  const shiftY = useSharedValue(0)

  // A turned phone shows everything.
  useEffect(() => {
    scale.set(1)
    shiftX.set(0)
    shiftY.set(0)
  }, [width, height, scale, shiftX, shiftY])

  return { scale, shiftX, shiftY }
}

interface ZoomFrameProps extends PropsWithChildren {
  area: Size
  /** Nothing of a zoomed page shows beside it. */
  viewport?: Rect
  place: ReturnType<typeof useZoomPlace>
  /** The point that scaling leaves where it is. */
  origin: 'center' | 'top' | 'top left'
  gestures: Record<'pinch' | 'pan' | 'doubleTap', GestureType>
  isZoomed: boolean
}

/** Draws its children in their place, and hears the fingers on them. */
export function ZoomFrame({ area, viewport, place, origin, gestures, isZoomed, children }: ZoomFrameProps) {
  const { scale, shiftX, shiftY } = place
  const { pinch, pan, doubleTap } = gestures
  const zoomed = useAnimatedStyle(() => ({
    transform: [{ translateX: shiftX.get() }, { translateY: shiftY.get() }, { scale: scale.get() }],
  }))
  return (
    // At rest a browser turns the pages; a zoomed page is moved instead.
    <GestureDetector
      gesture={Gesture.Race(doubleTap, Gesture.Simultaneous(pinch, pan))}
      touchAction={isZoomed ? 'none' : 'pan-x'}
    >
      <Animated.View collapsable={false} style={[area, { overflow: 'hidden' }]}>
        <Animated.View style={[area, { transformOrigin: origin }, zoomed]}>{children}</Animated.View>
        {isZoomed && viewport && <View pointerEvents="none" style={[styles.margins, marginsOf(area, viewport)]} />}
      </Animated.View>
    </GestureDetector>
  )
}

const marginsOf = (area: Size, { x, y, width, height }: Rect) => ({
  borderLeftWidth: x,
  borderRightWidth: Math.max(0, area.width - x - width),
  borderTopWidth: y,
  borderBottomWidth: Math.max(0, area.height - y - height),
})

const styles = StyleSheet.create({ margins: { ...StyleSheet.absoluteFill, borderColor: colors.white } })
