import { useEffect, useLayoutEffect, useRef, useState } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native'
import { useScrollRest } from '@/platform/scroll'
import type { ScrollOffset } from '@/platform/scroll/types'
import { useSteady } from './useSteady'

/** The end of a scroll that the app began may never be reported. */
const GUARD_MS = 1000

/** Soon enough to see a reader outrun the pages. Each look makes the page that moves wait. */
const LOOK_MS = 50

interface PagerOptions {
  initialPage: number
  count: number
  /** Of a page, which is that of the window. */
  width: number
  /** Pages that are ready at either side of the open one. */
  reach: number
  /** The reader's finger has turned the page. */
  onTurn: (page: number) => void
}

/** Keeps track of the page that fills the window, and moves to others. */
export function usePager({ initialPage, count, width, reach, onTurn }: PagerOptions) {
  const [current, setCurrent] = useState(initialPage)
  const scroller = useRef<ScrollView>(null)
  /** While the app itself scrolls, the pages that pass by are not the reader's choice. */
  const guard = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(guard.current), [])
  const release = () => {
    clearTimeout(guard.current)
    guard.current = undefined
  }

  const scrollTo = (page: number, animated: boolean) => {
    release()
    guard.current = setTimeout(release, GUARD_MS)
    scroller.current?.scrollTo({ x: page * width, animated })
  }

  // A turned phone has pages of another width, and would show parts of two.
  const keepPlace = useSteady(() => {
    if (current > 0) scrollTo(current, false)
  })
  useLayoutEffect(() => keepPlace(), [width, keepPlace])

  const pageAt = (x: number) => Math.min(count - 1, Math.max(0, Math.round(x / width)))
  const turn = (page: number) => {
    if (page === current) return
    setCurrent(page)
    onTurn(page)
  }
  const comeToRest = useSteady(({ x }: ScrollOffset) => {
    release()
    turn(pageAt(x))
  })
  const rest = useScrollRest(comeToRest)
  const follow = useSteady((event: NativeSyntheticEvent<NativeScrollEvent>) => {
    rest.onScroll?.(event)
    if (guard.current) return
    // A page that moves is drawn best when nothing else is, unless the reader is about to outrun those that are ready.
    const page = pageAt(event.nativeEvent.contentOffset.x)
    if (Math.abs(page - current) >= reach) turn(page)
  })

  return {
    current,
    /** False where there is no such page. */
    goTo(page: number, animated = true) {
      if (page < 0 || page >= count) return false
      // Farther away it would race past pages that nobody has drawn.
      scrollTo(page, animated && Math.abs(page - current) === 1)
      setCurrent(page)
      return true
    },
    scrollerProps: {
      ...rest,
      ref: scroller,
      onTouchStart: release,
      scrollEventThrottle: LOOK_MS,
      onScroll: follow,
      // The new places of the pages reach the device after the first attempt to stay.
      onContentSizeChange: keepPlace,
    },
  }
}
