import { useEffect, useRef, useState } from 'react'
import type {
  LayoutChangeEvent,
  LayoutRectangle,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollView,
} from 'react-native'

/** The active section may change twice while a move is under way; the strip follows only where it ends. */
const SETTLE_MS = 70

interface ActiveTab {
  key: string
  /** Tabs at the start stay where they are as long as they can be seen. */
  isPinned?: boolean
}

/** Scrolls a strip of tabs so that the active one is seen. Gives what the strip and its tabs must be handed. */
export function useTabInView(active: ActiveTab | undefined) {
  const list = useRef<ScrollView>(null)
  const layouts = useRef<Record<string, LayoutRectangle>>({})
  const offset = useRef(0)
  const hasMoved = useRef(false)
  const [listWidth, setListWidth] = useState(0)
  const [contentWidth, setContentWidth] = useState(0)
  const { key, isPinned } = active ?? {}

  useEffect(() => {
    if (!key || !listWidth || !contentWidth) return
    const timer = setTimeout(() => {
      const tab = layouts.current[key]
      if (!tab) return
      const isSeen = tab.x >= offset.current && tab.x + tab.width <= offset.current + listWidth
      if (!(isPinned && isSeen)) {
        const x = Math.max(0, tab.x + tab.width / 2 - listWidth / 2)
        list.current?.scrollTo({ x, animated: hasMoved.current })
      }
      hasMoved.current = true
    }, SETTLE_MS)
    return () => clearTimeout(timer)
  }, [key, isPinned, listWidth, contentWidth])

  return {
    listProps: {
      ref: list,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => setListWidth(nativeEvent.layout.width),
      onContentSizeChange: setContentWidth,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        offset.current = nativeEvent.contentOffset.x
      },
      scrollEventThrottle: 16,
    },
    onTabLayout: (tabKey: string, layout: LayoutRectangle) => {
      layouts.current[tabKey] = layout
    },
  }
}
