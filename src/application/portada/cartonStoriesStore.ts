import { create } from 'zustand'
import type { CarouselItem } from '@/domain/entities/carouselItem'
import type { NotaSummary } from '@/domain/entities/nota'
import { fetchCartones } from '@/infrastructure/api/cartonApi'
import { toCarouselItem } from '@/shared/utils/mappers/toCarouselItem'
import { readStoredSlide } from '@/shared/utils/parsers/storedRecords'
import { readList, readNumber } from '@/shared/utils/read'
import { keepOnDevice } from '../common/keepOnDevice'
import { createResource, heldIn, type Resource } from '../common/resource'

/** How old cartoons may grow before they are worth another look. */
export const CARTON_REVALIDATE_INTERVAL = 30 * 60_000

const SHOWN = 10

/** The service has one list of cartoons, which it sends whole: only these are ever asked for. */
type Wanted = [site?: 'ruredezevuv', limit?: typeof SHOWN, offset?: 0]

interface CartonStoriesState {
  carouselItems: CarouselItem[]
  loading: boolean
  /** Why the last fetch failed; the cartoons from before stay beside it. */
  error: string | null
  /** When the service last sent them; 0 for never. */
  lastFetchedAt: number
  /** Reads the cartoons when they are missing or old; with `forceRefresh` in any case. Never rejects. */
  fetchCartonStories: (...wanted: [...Wanted, forceRefresh?: boolean]) => Promise<void>
  revalidateCartonStories: (...wanted: Wanted) => Promise<void>
}

/** The latest cartoons, kept on the device between starts. */
export const useCartonStoriesStore = create<CartonStoriesState>(() => ({
  carouselItems: [],
  loading: false,
  error: null,
  lastFetchedAt: 0,
  fetchCartonStories: (_site, _limit, _offset, forceRefresh) => cartones.load(forceRefresh),
  revalidateCartonStories: () => cartones.load(true),
}))

const cartones: Resource = createResource<CarouselItem[]>({
  name: 'cartones',
  fetch: async () => (await fetchCartones()).slice(0, SHOWN).map(toSlide),
  freshMs: 15 * 60_000,
  isUsable: (slides) => slides.length > 0,
  ...heldIn(useCartonStoriesStore, {
    data: 'carouselItems',
    fetchedAt: 'lastFetchedAt',
    loading: 'loading',
    error: 'error',
  }),
  restored: keepOnDevice(useCartonStoriesStore, 'carton-stories-store', {
    carouselItems: (stored) => readList(stored, readStoredSlide),
    lastFetchedAt: readNumber,
  }),
})

const toSlide = (nota: NotaSummary): CarouselItem => ({
  ...toCarouselItem(nota),
  section: 'Carton',
  portadaVideoUrl: undefined,
})
