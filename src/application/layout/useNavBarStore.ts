import { create } from 'zustand'
import type { MenuItem } from '@/domain/entities/menu'
import { fetchNavBar } from '@/infrastructure/api/navBarApi'
import { readStoredMenuItem } from '@/shared/utils/parsers/storedRecords'
import { readList, readNumber } from '@/shared/utils/read'
import { keepOnDevice } from '../common/keepOnDevice'
import { createResource, heldIn, type Resource } from '../common/resource'

/** From this age on, the items are read again without the reader noticing. */
export const NAVBAR_REVALIDATE_INTERVAL = 2 * 3_600_000

export interface NavBarState {
  navItems: MenuItem[]
  isLoading: boolean
  /** Why the last fetch failed; items from before stay beside it. */
  error: string | null
  /** `refreshNavBarData` runs. */
  isRefreshing: boolean
  /** When the service sent the items; 0 for never. */
  lastFetchTime: number
  /** The items are less than a day old. */
  isCacheValid: () => boolean
  /** In whole hours; 0 when there are no items. */
  getCacheAge: () => number
  setError: (error: Error | null) => void
  /** Forgets the items, on the device too. */
  clearCache: () => Promise<void>
  /** Reads the items when they are missing or old. Never rejects. */
  fetchNavBarData: () => Promise<void>
  /** Reads them in any case. */
  refreshNavBarData: () => Promise<void>
  /** Reads them once they are two hours old. */
  revalidateNavBarData: () => Promise<void>
}

const HOUR = 3_600_000

/** The sections of the strip, kept on the device between starts. */
export const useNavBarStore = create<NavBarState>((set, get) => ({
  navItems: [],
  isLoading: false,
  isRefreshing: false,
  error: null,
  lastFetchTime: 0,
  isCacheValid: () => Date.now() - get().lastFetchTime < 24 * HOUR,
  getCacheAge: () => (get().lastFetchTime ? Math.round((Date.now() - get().lastFetchTime) / HOUR) : 0),
  setError: (error) => set({ error: error && error.message }),
  async clearCache() {
    await restored
    set({ navItems: [], lastFetchTime: 0, error: null })
  },
  fetchNavBarData: () => menu.load(),
  async refreshNavBarData() {
    set({ isRefreshing: true })
    await menu.load(true)
    set({ isRefreshing: false })
  },
  revalidateNavBarData: () => menu.load(),
}))

const restored = keepOnDevice(useNavBarStore, 'section_:nav-bar', {
  navItems: (stored) => readList(stored, readStoredMenuItem),
  lastFetchTime: readNumber,
})

const menu: Resource = createResource<MenuItem[]>({
  name: 'nav-bar',
  fetch: fetchNavBar,
  freshMs: NAVBAR_REVALIDATE_INTERVAL,
  // The newspaper always has sections.
  isUsable: (items) => items.length > 0,
  ...heldIn(useNavBarStore, { data: 'navItems', fetchedAt: 'lastFetchTime', loading: 'isLoading', error: 'error' }),
  restored,
})
