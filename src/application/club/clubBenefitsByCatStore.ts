import { create } from 'zustand'
import { keepOnDevice } from '@/application/common/keepOnDevice'
import { createResource, type Resource } from '@/application/common/resource'
import type { ClubBenefit, ClubCategory } from '@/domain/entities/club'
import { clubApiService } from '@/infrastructure/api/clubApiService'
import { readBenefit, readCategory } from '@/shared/utils/parsers/parseClub'
import { readList, readNumber, readRecord, readText, recordReader } from '@/shared/utils/read'

export const CLUB_FRESH_MS = 24 * 3_600_000

export interface ClubBenefitIndexEntry {
  byCat: ClubBenefit
  categoryId: string
  categoryName: string
}

interface ClubBenefitsByCatState {
  categories: ClubCategory[]
  /** Every benefit by its id. One that several categories list belongs to the last of them. */
  benefitIndex: Record<string, ClubBenefitIndexEntry | undefined>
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
  benefitIndex: {},
  fetchedAt: null,
  isLoading: false,
  error: null,
  fetchIfStale: () => catalogue.load(),
  invalidate: () => set({ fetchedAt: null }),
}))

const readIndexEntry = recordReader<ClubBenefitIndexEntry>({
  byCat: readBenefit,
  categoryId: (value) => readText(value),
  categoryName: (value) => readText(value),
})

const catalogue: Resource = createResource<ClubCategory[]>({
  name: 'club',
  fetch: () => clubApiService.fetchClubBenefitsByCategories(),
  freshMs: CLUB_FRESH_MS,
  isUsable: (categories) => categories.some(({ beneficios }) => beneficios.length > 0),
  held() {
    const { categories, fetchedAt } = useClubBenefitsByCatStore.getState()
    return { data: categories, fetchedAt: fetchedAt ?? 0 }
  },
  publish: ({ data: categories, loading: isLoading, ...news }) =>
    useClubBenefitsByCatStore.setState({
      ...news,
      ...(categories && { categories, benefitIndex: buildBenefitIndex(categories) }),
      ...(isLoading !== undefined && { isLoading }),
    }),
  restored: keepOnDevice(useClubBenefitsByCatStore, 'club-benefits-by-cat-storage', {
    categories: (stored) => readList(stored, readCategory),
    benefitIndex: (stored) => readTable(stored, readIndexEntry),
    fetchedAt: readNumber,
  }),
})

/** What is kept by a benefit's id; an unusable entry costs that entry. */
export const readTable = <Entry>(stored: unknown, read: (entry: unknown) => Entry | null): Record<string, Entry> =>
  Object.fromEntries(
    Object.entries(readRecord(stored)).flatMap(([id, value]) => {
      const entry = read(value)
      return entry ? [[id, entry]] : []
    }),
  )

const buildBenefitIndex = (categories: ClubCategory[]): ClubBenefitsByCatState['benefitIndex'] =>
  Object.fromEntries(
    categories.flatMap(({ id, categoria, beneficios }) =>
      beneficios.map((byCat) => [byCat.id, { byCat, categoryId: id, categoryName: categoria }]),
    ),
  )
