import { useEffect, useState } from 'react'
import { Animated, Easing } from 'react-native'
import type { RepeatingComponent, Step } from './types'

const EASINGS = { in: Easing.in(Easing.ease), out: Easing.out(Easing.ease), linear: Easing.linear }

export const Repeating: RepeatingComponent = ({ property, from, steps, once, isPaused, style, children }) => {
  const [value] = useState(() => new Animated.Value(from))
  // By its content: the caller may write the same steps anew each time it is drawn.
  const plan = JSON.stringify(steps)

  useEffect(() => {
    if (isPaused) return
    const round = Animated.sequence(
      (JSON.parse(plan) as Step[]).map(([toValue, duration, easing]) =>
        Animated.timing(value, { toValue, duration, easing: easing && EASINGS[easing], useNativeDriver: true }),
      ),
    )
    const run = once ? round : Animated.loop(round)
    run.start()
    return () => run.stop()
  }, [value, plan, once, isPaused])

  const degrees = value.interpolate({ inputRange: [0, 360], outputRange: ['0deg', '360deg'] })
  const moving = property === 'rotate' ? degrees : value
  const animated = property === 'opacity' ? { opacity: value } : { transform: [{ [property]: moving }] }
  return <Animated.View style={[style, animated as object]}>{children}</Animated.View>
}
