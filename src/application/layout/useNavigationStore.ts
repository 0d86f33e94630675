import { create } from 'zustand'
import type { SectionNavigation } from '@/domain/entities/menu'
import { fetchMenuEntries } from '@/infrastructure/api/menuApi'
import { safeAsyncStorage } from '@/infrastructure/storage/safeAsyncStorage'
import { parseMenu, parseMenuToSectionNavigation, type RawMenuEntry } from '@/shared/utils/parsers/parseMenu'

const MENU_KEY = 'nav_menu_ruredezevuv'
const FRESH_MS = 24 * 3_600_000

interface NavigationState {
  navData: SectionNavigation | null
  loading: boolean
  /** Why the last read failed; the menus from before stay beside it. */
  error: string | null
  /** When the menus were last read, from the service or from the device. */
  lastFetched: number | null
  isStale: () => boolean
  /** Reads the menus if they are missing or old; with `force` from the service in any case. Never rejects. */
  fetchNavigation: (force?: boolean) => Promise<void>
}

// Callers at the same time share one run.
let reading: Promise<void> | undefined

/** The sidebar's menus, kept on the device between starts. */
export const useNavigationStore = create<NavigationState>((set, get) => ({
  navData: null,
  loading: false,
  error: null,
  lastFetched: null,

  isStale() {
    const { lastFetched } = get()
    return lastFetched === null || Date.now() - lastFetched > FRESH_MS
  },

  async fetchNavigation(force = false) {
    if (!force && !get().isStale()) return
    if (force || !reading) {
      const run = read(force).finally(() => {
        if (reading === run) reading = undefined
      })
      reading = run
    }
    return reading
  },
}))

async function read(force: boolean) {
  const { setState: set, getState: get } = useNavigationStore
  set({ loading: true, error: null })
  const stored = await readStored()
  if (stored && !force && Date.now() - stored.timestamp <= FRESH_MS) {
    set({ navData: toSections(stored.value), loading: false, lastFetched: Date.now() })
    return
  }
  // Menus of other days are better than none while the new ones are on their way, or when they never come.
  if (stored && !get().navData) set({ navData: toSections(stored.value) })

  try {
    const received = await fetchMenuEntries()
    if (!received.length) throw new Error('The menus hold no entries')
    const entries = keepMissingMenus(received, stored?.value ?? [])
    set({ navData: toSections(entries), loading: false, lastFetched: Date.now(), error: null })
    await safeAsyncStorage.setItem(MENU_KEY, JSON.stringify({ timestamp: Date.now(), value: entries }))
  } catch (error) {
    console.error('❌ Error fetching navigation:', error)
    set({ error: (error as Error).message || 'Error desconocido al cargar navegación', loading: false })
  }
}

const toSections = (entries: RawMenuEntry[]) => parseMenuToSectionNavigation(parseMenu(entries))

/** A menu that the newspaper has filled does not end from one day to the next: an empty one is a mishap. */
function keepMissingMenus(received: RawMenuEntry[], stored: RawMenuEntry[]) {
  const menus = new Set(received.map((entry) => entry.idhierarchy))
  return [...received, ...stored.filter((entry) => !menus.has(entry.idhierarchy))]
}

/** What the device holds, unless it is broken or empty. */
async function readStored(): Promise<{ timestamp: number; value: RawMenuEntry[] } | null> {
  const text = await safeAsyncStorage.getItem(MENU_KEY)
  if (text === null) return null
  try {
    const stored = JSON.parse(text)
    if (Array.isArray(stored.value) && stored.value.length && toSections(stored.value)) return stored
  } catch {
    // Removed like an empty one.
  }
  await safeAsyncStorage.removeItem(MENU_KEY)
  return null
}
