import { create } from 'zustand'
import type { NotaSummary } from '@/domain/entities/nota'
import { fetchMinuto } from '@/infrastructure/api/minutoApi'
import { readStoredNota } from '@/shared/utils/parsers/storedRecords'
import { readList, readNumber } from '@/shared/utils/read'
import { keepOnDevice } from '../common/keepOnDevice'
import { createResource, heldIn, type Resource } from '../common/resource'

interface MinutoxMinutoState {
  /** Newest first; null until the service has answered once. */
  data: NotaSummary[] | null
  loading: boolean
  /** Why the last load failed; the feed from before stays beside it. */
  error: string | null
  /** When the service last sent the feed; 0 for never. */
  lastFetchedAt: number
  /** Reads the feed when it is missing or old; with `force` in any case. Never rejects. */
  fetchMinutoxMinuto: (force?: boolean) => Promise<void>
  revalidate: () => Promise<void>
}

/** The running feed of the latest notes, kept on the device between starts. */
export const useMinutoxMinutoStore = create<MinutoxMinutoState>(() => ({
  data: null,
  loading: false,
  error: null,
  lastFetchedAt: 0,
  fetchMinutoxMinuto: (force) => feed.load(force),
  revalidate: () => feed.load(true),
}))

const feed: Resource = createResource<NotaSummary[]>({
  name: 'minutoxminuto',
  fetch: async () => (await fetchMinuto()).filter((nota) => nota.thumbnailUrl).sort(byDate),
  freshMs: 3 * 60_000,
  isUsable: (notas) => notas.length > 0,
  ...heldIn(useMinutoxMinutoStore, { data: 'data', fetchedAt: 'lastFetchedAt', loading: 'loading', error: 'error' }),
  restored: keepOnDevice(useMinutoxMinutoStore, 'minutoxminuto-store', {
    data: (stored) => (stored ? readList(stored, readStoredNota) : null),
    lastFetchedAt: readNumber,
  }),
})

const timeOf = (nota: NotaSummary) => Date.parse(nota.displayDate)

/** Newest first. A date that cannot be read moves nothing. */
const byDate = (a: NotaSummary, b: NotaSummary) => timeOf(b) - timeOf(a) || 0
