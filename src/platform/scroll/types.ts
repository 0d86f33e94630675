import type { GestureResponderEvent, ScrollViewProps, ViewStyle } from 'react-native'

export interface ScrollOffset {
  x: number
  y: number
}

/** To spread over a scroll view or list. One with a handler of its own for the same event calls both. */
export type ScrollRestProps = Pick<
  ScrollViewProps,
  'onScroll' | 'scrollEventThrottle' | 'onScrollEndDrag' | 'onMomentumScrollBegin' | 'onMomentumScrollEnd'
>

/** Tells where a scroll view came to rest after the reader moved it. */
export type UseScrollRest = (onRest: (offset: ScrollOffset) => void) => ScrollRestProps

export interface SnappingOptions {
  /** From the start of one entry to that of the next. */
  pitch: number
  isVertical?: boolean
  /** A fling moves one entry, however fast. */
  onePerFling: boolean
  /** Empty room before the first and after the last entry, which centres the one at rest. */
  sideSpace?: number
}

/** Lets a scroll view rest only at whole entries: what it and each entry must be given. */
export type Snapping = (options: SnappingOptions) => { scroller: ScrollViewProps; entry?: ViewStyle }

/** Whether the finger came down on something that scrolls sideways, to which its drag then belongs. */
export type IsOnSidewaysScroller = (touch: GestureResponderEvent) => boolean
