import { StyleSheet, View, type ViewStyle } from 'react-native'
import type { RepeatingComponent } from './types'

const EASINGS = { in: 'ease-in', out: 'ease-out', linear: 'linear' }

/** The browser's own animation, which goes on while scripts run. */
export const Repeating: RepeatingComponent = ({ property, from, steps, once, isPaused, style, children }) => {
  const unit = property === 'rotate' ? 'deg' : property === 'scale' ? '' : 'px'
  // Keyframes take a transform only as the browser writes it.
  const at = (value: number) =>
    property === 'opacity' ? { opacity: value } : { transform: `${property}(${value}${unit})` }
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
  return (
    <View style={[style, animation, { animationPlayState: isPaused ? 'paused' : 'running' } as ViewStyle]}>
      {children}
    </View>
  )
}
