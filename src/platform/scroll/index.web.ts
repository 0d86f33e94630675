import { useEffect, useRef } from 'react'
import type { UseScrollRest } from './types'

const REST_MS = 120

/** A browser reports neither the end of a drag nor that of a fling, only that it scrolls. */
export const useScrollRest: UseScrollRest = (onRest) => {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  return {
    // Without it only the first and the last event of a scroll arrive.
    scrollEventThrottle: 16,
    onScroll: ({ nativeEvent: { contentOffset } }) => {
      clearTimeout(timer.current)
      timer.current = setTimeout(() => onRest({ x: contentOffset.x, y: contentOffset.y }), REST_MS)
    },
  }
}
