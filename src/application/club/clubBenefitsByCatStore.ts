import { create } from 'zustand'
import { keepOnDevice } from '@/application/common/keepOnDevice'
import { createResource, heldIn, type Resource } from '@/application/common/resource'
import type { ClubBenefit, ClubCategory } from '@/domain/entities/club'
import { clubApiService } from '@/infrastructure/api/clubApiService'
import { readCategory } from '@/shared/utils/parsers/parseClub'
import { readList, readNumber } from '@/shared/utils/read'

export const CLUB_FRESH_MS = 24 * 3_600_000

interface ClubBenefitsByCatState {
  categories: ClubCategory[]
  /** When the catalogue last came; null for never, and for one that is to be read again. */
  fetchedAt: number | null
  isLoading: boolean
  /** Why the last load failed; the catalogue from before stays beside it. */
  error: string | null
  /** Never rejects. */
  fetchIfStale: () => Promise<void>
  invalidate: () => void
}

/** Every benefit of the club by category, kept on the device. */
export const useClubBenefitsByCatStore = create<ClubBenefitsByCatState>((set) => ({
  categories: [],
  fetchedAt: null,
  isLoading: false,
  error: null,
  fetchIfStale: () => catalogue.load(),
  invalidate: () => set({ fetchedAt: null }),
}))

const catalogue: Resource = createResource<ClubCategory[]>({
  fetch: () => clubApiService.fetchClubBenefitsByCategories(),
  freshMs: CLUB_FRESH_MS,
  ...heldIn(useClubBenefitsByCatStore, {
    data: 'categories',
    fetchedAt: 'fetchedAt',
    loading: 'isLoading',
    error: 'error',
  }),
  restored: keepOnDevice(useClubBenefitsByCatStore, 'club-benefits-by-cat-storage', {
    categories: (stored) => readList(stored, readCategory),
    fetchedAt: readNumber,
  }),
})

export interface ClubBenefitIndexEntry {
  byCat: ClubBenefit
  categoryName: string
}

/** A benefit that several categories list belongs to the last of them. */
export function findInCatalogue(categories: ClubCategory[], id: string): ClubBenefitIndexEntry | undefined {
  const category = categories.findLast(({ beneficios }) => beneficios.some((benefit) => benefit.id === id))
  const byCat = category?.beneficios.findLast((benefit) => benefit.id === id)
  return category && byCat && { byCat, categoryName: category.categoria }
}
