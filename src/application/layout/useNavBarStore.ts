import { create } from 'zustand'
import type { MenuItem } from '@/domain/entities/menu'
import { fetchNavBar } from '@/infrastructure/api/navBarApi'
import { safeAsyncStorage } from '@/infrastructure/storage/safeAsyncStorage'

const ITEMS_KEY = 'section_:nav-bar'
const TIME_KEY = 'section_:nav-bar:timestamp'

const HOUR = 3_600_000
const TRUSTED_MS = 24 * HOUR
/** From this age on, the items are read again without the reader noticing. */
export const NAVBAR_REVALIDATE_INTERVAL = 2 * HOUR

interface NavBarState {
  navItems: MenuItem[]
  isLoading: boolean
  /** Why the last fetch failed; items from before stay beside it. */
  error: Error | null
  /** When the service sent the items; 0 for never. */
  lastFetchTime: number
  isCacheValid: () => boolean
  fetchNavBarData: () => Promise<void>
  refreshNavBarData: () => Promise<void>
  revalidateNavBarData: () => Promise<void>
}

// Callers at the same time share one run.
let fetching: Promise<void> | undefined
let rereading: Promise<void> | undefined

/** The sections of the strip, kept on the device between starts. */
export const useNavBarStore = create<NavBarState>((set, get) => ({
  navItems: [],
  isLoading: false,
  error: null,
  lastFetchTime: 0,

  isCacheValid: () => Date.now() - get().lastFetchTime < TRUSTED_MS,

  fetchNavBarData() {
    return (fetching ??= load().finally(() => (fetching = undefined)))

    async function load() {
      set({ isLoading: true, error: null })
      const stored = await readStored()
      if (stored) set(stored)
      if (stored && get().isCacheValid()) return set({ isLoading: false })
      try {
        await keep(await fetchNavBar())
      } catch (error) {
        set({ error: error instanceof Error ? error : new Error(String(error)) })
      }
      set({ isLoading: false })
    }
  },

  async refreshNavBarData() {
    // Without their time the stored items count as old, yet they are still there if the service does not answer.
    await safeAsyncStorage.removeItem(TIME_KEY)
    set({ lastFetchTime: 0 })
    await get().fetchNavBarData()
  },

  revalidateNavBarData() {
    if (fetching) return fetching
    if (!get().navItems.length) return get().fetchNavBarData()
    if (Date.now() - get().lastFetchTime < NAVBAR_REVALIDATE_INTERVAL) return Promise.resolve()
    // The reader has a menu and did not ask for another, so a failure is none of their concern.
    rereading ??= fetchNavBar()
      .then(keep, () => {})
      .finally(() => (rereading = undefined))
    return rereading
  },
}))

async function keep(items: MenuItem[]) {
  const lastFetchTime = Date.now()
  const { navItems } = useNavBarStore.getState()
  const isSame = areNavItemsEqual(navItems, items)
  useNavBarStore.setState(isSame ? { lastFetchTime } : { navItems: items, lastFetchTime, error: null })
  await Promise.all([
    isSame || safeAsyncStorage.setItem(ITEMS_KEY, JSON.stringify(items)),
    safeAsyncStorage.setItem(TIME_KEY, String(lastFetchTime)),
  ])
}

async function readStored() {
  const [items, time] = await Promise.all([safeAsyncStorage.getItem(ITEMS_KEY), safeAsyncStorage.getItem(TIME_KEY)])
  try {
    const navItems = JSON.parse(items ?? '[]') as MenuItem[]
    return navItems.length ? { navItems, lastFetchTime: Number(time) || 0 } : null
  } catch {
    return null
  }
}

const areNavItemsEqual = (a: MenuItem[], b: MenuItem[]) =>
  a.length === b.length &&
  a.every(({ id, label, url }, i) => id === b[i]?.id && label === b[i].label && url === b[i].url)
