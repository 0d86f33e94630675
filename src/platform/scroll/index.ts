import { useEffect, useRef } from 'react'
import type { IsOnSidewaysScroller, Snapping, UseScrollRest } from './types'

/** Within this time after the finger has left, a fling has begun or there is none. */
const FLING_MS = 60

export const useScrollRest: UseScrollRest = (onRest) => {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  return {
    onScrollEndDrag: ({ nativeEvent: { contentOffset } }) => {
      clearTimeout(timer.current)
      timer.current = setTimeout(() => onRest(contentOffset), FLING_MS)
    },
    onMomentumScrollBegin: () => clearTimeout(timer.current),
    onMomentumScrollEnd: ({ nativeEvent: { contentOffset } }) => {
      clearTimeout(timer.current)
      onRest(contentOffset)
    },
  }
}

export const snapping: Snapping = ({ pitch, isVertical, onePerFling }) => ({
  scroller: {
    snapToInterval: pitch,
    snapToAlignment: 'start',
    decelerationRate: 'fast',
    disableIntervalMomentum: onePerFling,
    ...(!isVertical && { bounces: false, overScrollMode: 'never' }),
  },
})

/** What scrolls takes the touch from everyone else by itself. */
export const isOnSidewaysScroller: IsOnSidewaysScroller = () => false
