import { useEffect } from 'react'
import Animated, { Easing, useAnimatedProps, useSharedValue, withTiming } from 'react-native-reanimated'
import { Circle } from 'react-native-svg'
import type { ProgressArcComponent } from './types'

const AnimatedCircle = Animated.createAnimatedComponent(Circle)

export const ProgressArc: ProgressArcComponent = ({ length, rest, ...circle }) => {
  const offset = useSharedValue(rest)
  useEffect(() => {
    offset.set(withTiming(rest, { duration: 300, easing: Easing.out(Easing.cubic) }))
  }, [offset, rest])
  const animated = useAnimatedProps(() => ({ strokeDashoffset: offset.get() }))
  return <AnimatedCircle {...circle} strokeDasharray={length} animatedProps={animated} />
}
