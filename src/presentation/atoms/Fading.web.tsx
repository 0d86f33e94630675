import { StyleSheet, View, type ViewStyle } from 'react-native'
import type { FadingProps } from './Fading'

const keyframes = (from: number, to: number) => ({ from: { opacity: from }, to: { opacity: to } })

/** The browser's own animation, which goes on while scripts run. */
export function Fading({ children, style, first, second, duration }: FadingProps) {
  // Keyframes reach the page only from a style sheet.
  const { animation } = StyleSheet.create({
    animation: {
      animationKeyframes: [keyframes(1, first), keyframes(first, second)],
      animationDuration: `${duration}ms`,
      animationDelay: `0ms, ${duration}ms`,
      animationIterationCount: '1, infinite',
      animationDirection: 'normal, alternate',
      animationTimingFunction: 'ease-in-out',
    } as ViewStyle,
  })
  return <View style={[style, animation]}>{children}</View>
}
