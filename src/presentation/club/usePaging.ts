import { useRef, useState } from 'react'
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native'

/** Moves a row by its buttons, a step at a time, and knows when it stands at an end. */
export function usePaging(step: number, tolerance: number) {
  const list = useRef<ScrollView>(null)
  const [place, setPlace] = useState({ offset: 0, width: 0, content: 0 })
  const { offset, width, content } = place

  const moveTo = (x: number) => list.current?.scrollTo({ x: Math.max(0, x), animated: true })
  return {
    isAtStart: offset <= tolerance,
    isAtEnd: offset + width >= content - tolerance,
    moveTo,
    movePrevious: () => moveTo(offset - step),
    moveNext: () => moveTo(offset + step),
    listProps: {
      ref: list,
      horizontal: true,
      showsHorizontalScrollIndicator: false,
      scrollEventThrottle: 100,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
        setPlace((last) => ({ ...last, offset: nativeEvent.contentOffset.x })),
      onLayout: ({ nativeEvent }: LayoutChangeEvent) =>
        setPlace((last) => ({ ...last, width: nativeEvent.layout.width })),
      onContentSizeChange: (wide: number) => setPlace((last) => ({ ...last, content: wide })),
    },
  }
}
