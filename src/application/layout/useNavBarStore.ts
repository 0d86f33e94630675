import { create } from 'zustand'
import type { MenuItem } from '@/domain/entities/menu'
import { fetchNavBar } from '@/infrastructure/api/navBarApi'
import { readStoredMenuItem } from '@/shared/utils/parsers/storedRecords'
import { readList, readNumber } from '@/shared/utils/read'
import { keepOnDevice } from '../common/keepOnDevice'
import { createResource, heldIn, type Resource } from '../common/resource'

/** From this age on, the items are read again without the reader noticing. */
export const NAVBAR_REVALIDATE_INTERVAL = 2 * 3_600_000

interface NavBarState {
  navItems: MenuItem[]
  isLoading: boolean
  /** Why the last fetch failed; items from before stay beside it. */
  error: string | null
  /** When the service sent the items; 0 for never. */
  lastFetchTime: number
  /** Reads the items when they are missing or old. Never rejects. */
  fetchNavBarData: () => Promise<void>
  /** Reads them in any case. */
  refreshNavBarData: () => Promise<void>
}

/** The sections of the strip, kept on the device between starts. */
export const useNavBarStore = create<NavBarState>(() => ({
  navItems: [],
  isLoading: false,
  error: null,
  lastFetchTime: 0,
  fetchNavBarData: () => menu.load(),
  refreshNavBarData: () => menu.load(true),
}))

const menu: Resource = createResource<MenuItem[]>({
  fetch: fetchNavBar,
  freshMs: NAVBAR_REVALIDATE_INTERVAL,
  // The newspaper always has sections.
  isUsable: (items) => items.length > 0,
  ...heldIn(useNavBarStore, { data: 'navItems', fetchedAt: 'lastFetchTime', loading: 'isLoading', error: 'error' }),
  restored: keepOnDevice(useNavBarStore, 'section_:nav-bar', {
    navItems: (stored) => readList(stored, readStoredMenuItem),
    lastFetchTime: readNumber,
  }),
})
