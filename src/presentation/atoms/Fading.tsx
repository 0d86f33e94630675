import { useEffect, useState, type PropsWithChildren } from 'react'
import { Animated, type StyleProp, type ViewStyle } from 'react-native'

export interface FadingProps extends PropsWithChildren {
  style?: StyleProp<ViewStyle>
  first: number
  second: number
  /** Of each way, in milliseconds. */
  duration: number
}

/** Its opacity leaves 1 for the first value and then moves between the two, also while the app is busy. */
export function Fading({ children, style, first, second, duration }: FadingProps) {
  const [opacity] = useState(() => new Animated.Value(1))

  useEffect(() => {
    const fadeTo = (toValue: number) => Animated.timing(opacity, { toValue, duration, useNativeDriver: true })
    const fading = Animated.loop(Animated.sequence([fadeTo(first), fadeTo(second)]), { resetBeforeIteration: false })
    fading.start()
    return () => fading.stop()
  }, [opacity, first, second, duration])

  return <Animated.View style={[style, { opacity }]}>{children}</Animated.View>
}
