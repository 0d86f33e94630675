import { replaceEqualDeep } from '@tanstack/react-query'
import { create } from 'zustand'
import type { NotaSummary } from '@/domain/entities/nota'
import { fetchMinuto } from '@/infrastructure/api/minutoApi'
import { errorText } from '@/shared/utils/errorText'
import { readStoredNota } from '@/shared/utils/parsers/storedRecords'
import { readList, readNumber } from '@/shared/utils/read'
import { keepOnDevice } from '../common/keepOnDevice'

const FRESH_MS = 3 * 60_000

interface MinutoxMinutoState {
  /** Newest first; null until the service has answered once. */
  data: NotaSummary[] | null
  /** The first feed is on its way. */
  loading: boolean
  /** Why the last load failed; the feed from before stays beside it. */
  error: string | null
  /** When the service last sent the feed; 0 for never. */
  lastFetchedAt: number
  /** Reads the feed when it is missing or old; with `force` in any case. Never rejects. */
  fetchMinutoxMinuto: (force?: boolean) => Promise<void>
  revalidate: () => Promise<void>
}

// Callers at the same time share one run.
let running: Promise<void> | undefined

/** The running feed of the latest notes, kept on the device between starts. */
export const useMinutoxMinutoStore = create<MinutoxMinutoState>((set, get) => ({
  data: null,
  loading: false,
  error: null,
  lastFetchedAt: 0,

  async fetchMinutoxMinuto(force = false) {
    await restored
    const isFresh = get().data !== null && Date.now() - get().lastFetchedAt < FRESH_MS
    if (!force && isFresh) return
    running ??= load().finally(() => (running = undefined))
    return running
  },

  revalidate: () => get().fetchMinutoxMinuto(true),
}))

const restored = keepOnDevice(useMinutoxMinutoStore, 'minutoxminuto-store', {
  data: (stored) => (Array.isArray(stored) ? readList(stored, readStoredNota) : null),
  lastFetchedAt: readNumber,
})

async function load() {
  const { getState: get, setState: set } = useMinutoxMinutoStore
  set({ loading: get().data === null, error: null })
  try {
    const notas = (await fetchMinuto()).filter((nota) => nota.thumbnailUrl).sort(byDate)
    set({ data: replaceEqualDeep(get().data, notas), lastFetchedAt: Date.now() })
  } catch (error) {
    set({ error: errorText(error) })
  }
  set({ loading: false })
}

const timeOf = (nota: NotaSummary) => Date.parse(nota.displayDate)

/** Newest first. A date that cannot be read moves nothing. */
const byDate = (a: NotaSummary, b: NotaSummary) => timeOf(b) - timeOf(a) || 0
