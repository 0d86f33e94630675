import { StyleSheet, View, type ViewStyle } from 'react-native'
import type { RepeatingProps } from './Repeating'

const EASINGS = { in: 'ease-in', out: 'ease-out' }

/** The browser's own animation, which goes on while scripts run. */
export function Repeating({ property, from, steps, once = false, style, children }: RepeatingProps) {
  const at = (value: number) => (property === 'opacity' ? { opacity: value } : { transform: [{ [property]: value }] })
  const total = steps.reduce((sum, [, ms]) => sum + ms, 0)
  const keyframes: Record<string, object> = {}
  let [elapsed, before] = [0, from]
  for (const [value, ms, easing] of steps) {
    const name = `${((elapsed / total) * 100).toFixed(2)}%`
    keyframes[name] = { ...at(before), animationTimingFunction: easing ? EASINGS[easing] : 'ease-in-out' }
    elapsed += ms
    before = value
  }
  keyframes['100%'] = at(before)

  // Keyframes reach the page only from a style sheet.
  const { animation } = StyleSheet.create({
    animation: {
      animationKeyframes: [keyframes],
      animationDuration: `${total}ms`,
      animationIterationCount: once ? 1 : 'infinite',
      animationFillMode: 'forwards',
    } as ViewStyle,
  })
  return <View style={[style, animation]}>{children}</View>
}
