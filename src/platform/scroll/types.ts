import type { ScrollViewProps } from 'react-native'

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
