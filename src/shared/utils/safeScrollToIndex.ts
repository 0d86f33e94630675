import type { RefObject } from 'react'
import { log } from '@/shared/lib/log'
import { scheduleIdleTask } from './scheduleIdleTask'

interface ScrollableList {
  scrollToIndex(params: { index: number; animated: boolean; viewPosition: number }): unknown
  scrollToOffset(params: { offset: number; animated: boolean }): unknown
}

interface ScrollOptions {
  index: number
  animated?: boolean
  /** 0 the leading edge, 0.5 the centre, 1 the trailing edge. */
  viewPosition?: number
  /** Width of an item, to find the place of one that the list has not measured yet. */
  itemWidth?: number
  onError?: (error: unknown) => void
}

/** Scrolls a horizontal list to an item at the next idle moment. */
export function safeScrollToIndex(
  listRef: RefObject<ScrollableList | null>,
  { index, animated = false, viewPosition = 0.5, itemWidth = 0, onError }: ScrollOptions,
) {
  const scroll = async () => {
    const list = listRef.current
    if (!list) return
    try {
      await list.scrollToIndex({ index, animated, viewPosition })
    } catch (error) {
      log.error('[safeScrollToIndex] scrollToIndex failed', { error, index, animated })
      if (itemWidth <= 0) return onError?.(error)
      const offset = index * itemWidth
      try {
        await list.scrollToOffset({ offset, animated })
      } catch (fallbackError) {
        log.error('[safeScrollToIndex] Fallback also failed', { error: fallbackError, index, offset })
        onError?.(fallbackError)
      }
    }
  }
  scheduleIdleTask(() => void scroll(), { timeout: 300 })
}
