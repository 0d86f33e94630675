import { startTransition, useDeferredValue, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native'
import { useScrollRest } from '@/platform/scroll'
import { scheduleIdleTask } from '@/shared/utils/scheduleIdleTask'
import { COPIES, restInMiddleCopy } from './endlessList'

interface CarouselOptions {
  /** How many notes it shows. */
  count: number
  /** The length of one entry, its margins included. */
  pitch: number
  endless?: boolean
  /** Entries of which a part shows beside the one at rest. */
  peeking?: number
  /** Where an endless carousel that stopped at an entry stays. */
  restingPlace?: (entry: number, count: number) => number
  /** The carousel returns to its first note when this changes. */
  resetOn?: unknown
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
}: CarouselOptions) {
  const entries = endless ? COPIES * count : count
  const start = endless ? count : 0

  /** At rest, and what is passing by while it moves. */
  const [resting, setResting] = useState(start)
  const [passing, setPassing] = useState(start)
  const [isJumping, setIsJumping] = useState(false)
  // What only shows in part comes right after the entry at rest, what is out of sight when there is time.
  const hasPeeking = useDeferredValue(true, false)
  const [hasNeighbours, setHasNeighbours] = useState(false)
  const scroller = useRef<ScrollView>(null)
  const isPlaced = useRef(false)
  const animation = useRef<ReturnType<typeof setTimeout>>(undefined)

  const [known, setKnown] = useState({ start, pitch, resetOn })
  if (known.start !== start || known.pitch !== pitch || known.resetOn !== resetOn) {
    setKnown({ start, pitch, resetOn })
    setResting(start)
    setPassing(start)
    setIsJumping(false)
  }

  const show = (entry: number, animated = false) => scroller.current?.scrollTo({ x: entry * pitch, animated })

  const open = useEffectEvent(() => {
    clearTimeout(animation.current)
    if (start > 0 || isPlaced.current) show(start)
  })
  useLayoutEffect(() => open(), [start, pitch, resetOn])

  useEffect(() => {
    const task = scheduleIdleTask(() => startTransition(() => setHasNeighbours(true)), { timeout: 1000 })
    return () => task.cancel()
  }, [])

  const jump = useEffectEvent(() => {
    show(resting)
    setPassing(resting)
    setIsJumping(false)
  })
  // Only once the entries there are drawn, so that no empty place shows.
  useEffect(() => {
    if (!isJumping) return
    const frame = requestAnimationFrame(() => jump())
    return () => cancelAnimationFrame(frame)
  }, [isJumping])

  useEffect(() => () => clearTimeout(animation.current), [])

  const entryAt = (x: number) => Math.min(entries - 1, Math.max(0, Math.round(x / pitch)))

  const settle = (entry: number) => {
    clearTimeout(animation.current)
    const place = endless ? restingPlace(entry, count) : entry
    setPassing(entry)
    setResting(place)
    if (place !== entry) setIsJumping(true)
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
      return isNear(passing) || (isJumping && isNear(resting))
    },
    /** Shows another entry at once. */
    jumpTo(entry: number) {
      if (entry === resting) return
      setResting(entry)
      setIsJumping(true)
    },
    /** Moves to an entry as if the reader had. */
    scrollTo(wanted: number) {
      const entry = Math.min(entries - 1, Math.max(0, wanted))
      clearTimeout(animation.current)
      show(entry, true)
      setResting(entry)
      animation.current = setTimeout(() => settle(entry), ANIMATION_MS)
    },
    scrollerProps: {
      ...rest,
      ref: scroller,
      contentOffset: { x: known.start * known.pitch, y: 0 },
      scrollEventThrottle: 16,
      onScroll(event: NativeSyntheticEvent<NativeScrollEvent>) {
        isPlaced.current = true
        setPassing(entryAt(event.nativeEvent.contentOffset.x))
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
