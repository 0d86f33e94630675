import { create } from 'zustand'
import { fetchStaticPages } from '@/infrastructure/api/staticPagesApi'
import { readNumber } from '@/shared/utils/read'
import { filterStaticEntries, sanitizeEntries, type StaticPage } from '@/shared/utils/staticPages'
import { keepOnDevice } from '../common/keepOnDevice'
import { createResource, heldIn, type Resource } from '../common/resource'
import { useKeptFresh } from '../common/useKeptFresh'

interface StaticsState {
  filteredData: StaticPage[]
  loading: boolean
  /** Why the last read failed; the pages from before stay beside it. */
  error: string | null
  fetchedAt: number
  /** Reads the pages when they are missing or old; with `force` in any case. Never rejects. */
  load: (force?: boolean) => Promise<void>
}

/** The help and legal pages, kept on the device between starts. */
export const useStaticsStore = create<StaticsState>(() => ({
  filteredData: [],
  loading: false,
  error: null,
  fetchedAt: 0,
  load: (force) => pages.load(force),
}))

const pages: Resource = createResource<StaticPage[]>({
  name: 'statics',
  fetch: async () => filterStaticEntries(await fetchStaticPages()),
  freshMs: 48 * 3_600_000,
  isUsable: (received) => received.length > 0,
  ...heldIn(useStaticsStore, { data: 'filteredData', fetchedAt: 'fetchedAt', loading: 'loading', error: 'error' }),
  restored: keepOnDevice(useStaticsStore, 'useFetchStaticsCache_v1', {
    filteredData: sanitizeEntries,
    fetchedAt: readNumber,
  }),
})

/** The help and legal pages, read whenever they are missing or old. */
export function useFetchStatics() {
  const { filteredData, loading, error, load } = useStaticsStore()
  useKeptFresh(load)
  // The first frame comes before the reading has begun.
  return { filteredData, loading: loading || (!filteredData.length && !error), error, reload: () => load(true) }
}
