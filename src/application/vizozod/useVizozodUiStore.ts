import { create } from 'zustand'
import { readNumber } from '@/shared/utils/read'
import { keepOnDevice } from '../common/keepOnDevice'

interface VizozodUiState {
  swipeIndicatorVisitCount: number
  /** Counts a visit; true while the reader still gets the hint. */
  registerSwipeIndicatorVisit: (maxVisits?: number) => boolean
}

/** How often the reader was shown that the feed is swiped. */
export const useVizozodUiStore = create<VizozodUiState>((set, get) => ({
  swipeIndicatorVisitCount: 0,

  registerSwipeIndicatorVisit(maxVisits = 5) {
    const count = get().swipeIndicatorVisitCount
    if (count >= maxVisits) return false
    set({ swipeIndicatorVisitCount: count + 1 })
    return true
  },
}))

/** Settles once the earlier visits are known: none may be counted before. */
export const visitsRestored = keepOnDevice(useVizozodUiStore, 'vizozod-ui-store-v1', {
  swipeIndicatorVisitCount: readNumber,
})
