import { create } from 'zustand'
import type { MenuGroup, SectionNavigation } from '@/domain/entities/menu'
import { fetchMenuEntries } from '@/infrastructure/api/menuApi'
import { MENU_HIERARCHIES, parseMenu, parseMenuToSectionNavigation } from '@/shared/utils/parsers/parseMenu'
import { readStoredMenus } from '@/shared/utils/parsers/storedRecords'
import { readNumber } from '@/shared/utils/read'
import { keepOnDevice } from '../common/keepOnDevice'
import { createResource, heldIn, type Resource } from '../common/resource'

interface NavigationState {
  navData: SectionNavigation | null
  loading: boolean
  /** Why the last read failed; the menus from before stay beside it. */
  error: string | null
  /** When the service last sent the menus; 0 for never. */
  lastFetched: number
  isStale: () => boolean
  /** Reads the menus if they are missing or old; with `force` in any case. Never rejects. */
  fetchNavigation: (force?: boolean) => Promise<void>
}

/** The sidebar's menus, kept on the device between starts. */
export const useNavigationStore = create<NavigationState>(() => ({
  navData: null,
  loading: false,
  error: null,
  lastFetched: 0,
  isStale: () => !menus.isFresh(),
  fetchNavigation: (force) => menus.load(force),
}))

const menus: Resource = createResource<SectionNavigation>({
  name: 'menus',
  fetch: fetchMenus,
  freshMs: 24 * 3_600_000,
  isUsable: isFilled,
  ...heldIn(useNavigationStore, { data: 'navData', fetchedAt: 'lastFetched', loading: 'loading', error: 'error' }),
  restored: keepOnDevice(useNavigationStore, 'nav_menu_ruredezevuv', {
    navData: readStoredMenus,
    lastFetched: readNumber,
  }),
})

const GROUPS = Object.keys(MENU_HIERARCHIES) as MenuGroup[]

function isFilled(sections: SectionNavigation) {
  return GROUPS.some((group) => sections[group].length > 0)
}

async function fetchMenus() {
  const received = parseMenuToSectionNavigation(parseMenu(await fetchMenuEntries()))
  const held = useNavigationStore.getState().navData
  if (!held || !isFilled(received)) return received
  // A menu that the newspaper has filled does not end from one day to the next: an empty one is a mishap.
  const groups = GROUPS.map((group) => [group, received[group].length ? received[group] : held[group]])
  return Object.fromEntries(groups) as SectionNavigation
}
