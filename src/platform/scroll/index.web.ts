import { useEffect, useRef } from 'react'
import type { ViewStyle } from 'react-native'
import type { IsOnSidewaysScroller, Snapping, UseScrollRest } from './types'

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

const css = (style: Record<string, string | number>) => style as ViewStyle

const entry = css({ scrollSnapAlign: 'start' })
const onlyEntry = css({ scrollSnapAlign: 'start', scrollSnapStop: 'always' })
// Contained, so that drawing a page does not make the browser lay out and snap all of them again.
const page = css({ scrollSnapAlign: 'start', scrollSnapStop: 'always', contain: 'strict' })

/** The browser snaps to the entries themselves. */
export const snapping: Snapping = ({ isVertical, onePerFling, sideSpace = 0 }) =>
  isVertical
    ? { scroller: { style: css({ scrollSnapType: 'y mandatory', overscrollBehaviorY: 'contain' }) }, entry: page }
    : {
        scroller: {
          style: css({ scrollSnapType: 'x mandatory', overscrollBehaviorX: 'contain', scrollPaddingLeft: sideSpace }),
        },
        entry: onePerFling ? onlyEntry : entry,
      }

const scrollsSideways = (element: Element) =>
  element.scrollWidth > element.clientWidth && /auto|scroll/.test(getComputedStyle(element).overflowX)

/** Also below a button that lies over it. */
export const isOnSidewaysScroller: IsOnSidewaysScroller = ({ nativeEvent: { pageX, pageY } }) =>
  document.elementsFromPoint(pageX, pageY).some(scrollsSideways)
