import { useEffect, useReducer, useState } from 'react'
import { StyleSheet, View } from 'react-native'

/** As long as the second tap of a double tap may take. */
const SECOND_TAP_MS = 300

/**
 * Takes the second of two taps. It is meant neither for what the first one has opened, a question that it would answer
 * or close unread, nor for what lay below what the first one has closed.
 */
export const Shield = ({ front }: { front?: string }) => useShield(front).shield

/** For a place with a shield of its own. `settled` is what stood there until the shield came, at the start `first`. */
export function useShield<T>(front: T, first = front) {
  const [settled, setSettled] = useState(first)
  // A browser presses what lies there when the touch ends, so each touch gets its time.
  const [touches, countTouch] = useReducer((count: number) => count + 1, 0)
  useEffect(() => {
    const timer = setTimeout(() => setSettled(front), SECOND_TAP_MS)
    return () => clearTimeout(timer)
  }, [front, touches])
  // The phone draws no empty view that may collapse.
  const shield = settled !== front && (
    <View collapsable={false} onTouchStart={countTouch} style={StyleSheet.absoluteFill} />
  )
  return { settled, shield }
}
