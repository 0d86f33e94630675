import { useEffect, useState, type PropsWithChildren } from 'react'
import { Animated, Easing, type ViewStyle } from 'react-native'

export type Step = [value: number, ms: number, easing?: 'in' | 'out']

export interface RepeatingProps extends PropsWithChildren {
  property: 'opacity' | 'scale' | 'translateY'
  /** The value at the beginning of every round. */
  from: number
  steps: Step[]
  /** It stays at the last value instead of beginning again. */
  once?: boolean
  style?: ViewStyle
}

const EASINGS = { in: Easing.in(Easing.ease), out: Easing.out(Easing.ease) }

/** Runs one property of a view through some steps, also while the app is busy. */
export function Repeating({ property, from, steps, once = false, style, children }: RepeatingProps) {
  const [value] = useState(() => new Animated.Value(from))

  useEffect(() => {
    const round = Animated.sequence(
      steps.map(([toValue, duration, easing]) =>
        Animated.timing(value, { toValue, duration, easing: easing && EASINGS[easing], useNativeDriver: true }),
      ),
    )
    const run = once ? round : Animated.loop(round)
    run.start()
    return () => run.stop()
  }, [value, steps, once])

  const animated = property === 'opacity' ? { opacity: value } : { transform: [{ [property]: value }] }
  return <Animated.View style={[style, animated as object]}>{children}</Animated.View>
}
