import { replaceEqualDeep } from '@tanstack/react-query'
import { create } from 'zustand'
import type { CarouselItem } from '@/domain/entities/carouselItem'
import type { NotaSummary } from '@/domain/entities/nota'
import { fetchCartones } from '@/infrastructure/api/cartonApi'
import { log } from '@/shared/lib/log'
import { errorText } from '@/shared/utils/errorText'
import { toCarouselItem } from '@/shared/utils/mappers/toCarouselItem'
import { readStoredSlide } from '@/shared/utils/parsers/storedRecords'
import { readList, readNumber } from '@/shared/utils/read'
import { keepOnDevice } from '../common/keepOnDevice'

const FRESH_MS = 15 * 60_000
const SHOWN = 10

interface CartonStoriesState {
  carouselItems: CarouselItem[]
  loading: boolean
  /** Why the last fetch failed; the cartoons from before stay beside it. */
  error: string | null
  /** When the service last sent them; 0 for never. */
  lastFetchedAt: number
  /** Reads the cartoons when they are missing or old; with `forceRefresh` in any case. Never rejects. */
  fetchCartonStories: (forceRefresh?: boolean) => Promise<void>
}

/** The latest cartoons, kept on the device between starts. */
export const useCartonStoriesStore = create<CartonStoriesState>((set, get) => ({
  carouselItems: [],
  loading: false,
  error: null,
  lastFetchedAt: 0,

  async fetchCartonStories(forceRefresh = false) {
    await restored
    const isFresh = Date.now() - get().lastFetchedAt < FRESH_MS
    if (!forceRefresh && (isFresh || get().loading)) return
    set({ loading: true, error: null })
    try {
      const slides = (await fetchCartones()).slice(0, SHOWN).map(toSlide)
      // What did not change stays the same object, so that nothing is drawn again.
      set({ carouselItems: replaceEqualDeep(get().carouselItems, slides), lastFetchedAt: Date.now() })
    } catch (error) {
      log.error('❌ [cartonStoriesStore] Error:', error)
      set({ error: errorText(error) })
    }
    set({ loading: false })
  },
}))

const restored = keepOnDevice(useCartonStoriesStore, 'carton-stories-store', {
  carouselItems: (stored) => readList(stored, readStoredSlide),
  lastFetchedAt: readNumber,
})

const toSlide = (nota: NotaSummary): CarouselItem => ({
  ...toCarouselItem(nota),
  section: 'Carton',
  portadaVideoUrl: undefined,
})
