import {
  startTransition,
  useDeferredValue,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react'
import type { FocusEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native'
import { useScreenReader } from '@/application/common/useScreenReader'
import { isKeyFocus } from '@/platform/keyFocus'
import { useScrollRest } from '@/platform/scroll'
import { scheduleIdleTask } from '@/shared/utils/scheduleIdleTask'
import { COPIES, restInMiddleCopy } from './endlessList'

interface CarouselOptions {
  /** How many notes it shows. */
  count: number
  /** The length of one entry, its margins included. */
  pitch: number
  /** After its last note comes the first again. Who listens to the screen meets each note once. */
  endless?: boolean
  /** Entries of which a part shows beside the one at rest. */
  peeking?: number
  /** Where an endless carousel that stopped at an entry stays. */
  restingPlace?: (entry: number, count: number) => number
  /** The carousel returns to its first note when this changes. */
  resetOn?: unknown
  /** The reader went on to another note. */
  onMove?: () => void
}

/** An animated scroll that the app started may end without a word. */
const ANIMATION_MS = 600

/** Position and movement of a horizontal carousel, which `CarouselTrack` draws. */
export function useCarousel({
  count,
  pitch,
  endless = true,
  peeking = 0,
  restingPlace = restInMiddleCopy,
  resetOn,
  onMove,
}: CarouselOptions) {
  const isSpoken = useScreenReader()
  const isEndless = endless && !isSpoken
  const entries = isEndless ? COPIES * count : count
  const start = isEndless ? count : 0

  const list = useMemo(() => ({ start, pitch, resetOn }), [start, pitch, resetOn])
  const latestList = useRef(list)
  const opening = { list, resting: start, passing: start, isJumping: false }
  const [known, setKnown] = useState(opening)
  /** The entry at rest, and the one that is passing by while it moves. */
  const { resting, passing, isJumping } = known.list === list ? known : opening
  const move = (change: Partial<typeof opening>) =>
    setKnown((before) => ({ ...(before.list === list ? before : opening), ...change }))
  /** Timers and events of an earlier list still arrive, and mean nothing here. */
  const isOutdated = () => latestList.current !== list
  const [focused, setFocused] = useState<number>()
  // What only shows in part comes right after the entry at rest, what is out of sight when there is time.
  const hasPeeking = useDeferredValue(true, false)
  const [hasNeighbours, setHasNeighbours] = useState(false)
  const scroller = useRef<ScrollView>(null)
  const isPlaced = useRef(false)
  const animation = useRef<ReturnType<typeof setTimeout>>(undefined)

  const show = (entry: number, animated = false) => scroller.current?.scrollTo({ x: entry * pitch, animated })

  const open = useEffectEvent(() => {
    latestList.current = list
    clearTimeout(animation.current)
    if (start > 0 || isPlaced.current) show(start)
  })
  useLayoutEffect(() => open(), [list])

  useEffect(() => {
    const task = scheduleIdleTask(() => startTransition(() => setHasNeighbours(true)), { timeout: 1000 })
    return () => task.cancel()
  }, [])

  const jump = useEffectEvent(() => {
    show(resting)
    move({ passing: resting, isJumping: false })
  })
  // Only once the entries there are drawn, so that no empty place shows.
  useEffect(() => {
    if (!isJumping) return
    const frame = requestAnimationFrame(() => jump())
    return () => cancelAnimationFrame(frame)
  }, [isJumping])

  useEffect(() => () => clearTimeout(animation.current), [])

  const entryAt = (x: number) => Math.min(entries - 1, Math.max(0, Math.round(x / pitch)))

  const stayAt = (entry: number, change = {}) => {
    move({ resting: entry, ...change })
    if (entry % count !== resting % count) onMove?.()
  }

  const settle = (entry: number) => {
    if (isOutdated()) return
    clearTimeout(animation.current)
    // Under the keyboard's focus nothing may be exchanged.
    const place = isEndless && entry !== focused ? restingPlace(entry, count) : entry
    stayAt(place, { passing: entry, isJumping: place !== entry })
  }

  const scrollTo = (wanted: number) => {
    const entry = Math.min(entries - 1, Math.max(0, wanted))
    clearTimeout(animation.current)
    show(entry, true)
    stayAt(entry)
    animation.current = setTimeout(() => settle(entry), ANIMATION_MS)
  }

  const rest = useScrollRest(({ x }) => settle(entryAt(x)))

  return {
    entries,
    count,
    pitch,
    resting,
    /** The note at rest, counted from 0. */
    position: count ? resting % count : 0,
    isDrawn(entry: number) {
      const before = hasNeighbours ? 1 : 0
      const after = hasNeighbours ? peeking + 1 : hasPeeking ? peeking : 0
      const isNear = (place: number) => entry >= place - before && entry <= place + after
      if (isSpoken || isNear(passing) || (isJumping && isNear(resting))) return true
      // The next step of the keyboard needs something to land on.
      return focused !== undefined && Math.abs(entry - focused) <= 1
    },
    /** It shows a note that already stands in the row, beside the copy in which the reader is. */
    isRepeated: (entry: number) => isEndless && Math.floor(entry / count) !== Math.floor(resting / count),
    /** Shows another note at once. */
    jumpTo(position: number) {
      const entry = start + position
      if (entry === resting) return
      stayAt(entry, { isJumping: true })
    },
    /** Moves to a note, or by so many, as if the reader had. */
    scrollTo: (position: number) => scrollTo(start + position),
    scrollBy: (notes: number) => scrollTo(resting + notes),
    focusProps: (entry: number) => ({
      onFocus(event: FocusEvent) {
        setFocused(entry)
        // What shows in part can have the focus as well, but nobody could read it.
        if (entry !== resting && isKeyFocus(event)) scrollTo(entry)
      },
      // After the next note has taken the focus, or that one would be gone before it can.
      onBlur: () => startTransition(() => setFocused(undefined)),
    }),
    scrollerProps: {
      ...rest,
      ref: scroller,
      contentOffset: { x: start * pitch, y: 0 },
      scrollEventThrottle: 16,
      onScroll(event: NativeSyntheticEvent<NativeScrollEvent>) {
        isPlaced.current = true
        const entry = entryAt(event.nativeEvent.contentOffset.x)
        if (entry !== passing && !isOutdated()) move({ passing: entry })
        rest.onScroll?.(event)
      },
      onScrollBeginDrag: () => clearTimeout(animation.current),
      // Nothing can be scrolled before it has a size.
      onLayout: () => {
        if (!isPlaced.current) show(resting)
      },
    },
  }
}

export type Carousel = ReturnType<typeof useCarousel>
