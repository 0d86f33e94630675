import { create } from 'zustand'
import type { PodcastShow, PodcastShows } from '@/domain/entities/podcast'
import { fetchPodcastShows } from '@/infrastructure/api/podcastService'
import { readStoredShow } from '@/shared/utils/parsers/storedPodcasts'
import { isRecord, readList, readNumber } from '@/shared/utils/read'
import { keepOnDevice } from '../common/keepOnDevice'
import { createResource, type Resource } from '../common/resource'

const WEEK_MS = 604_800_000

interface ShowsState {
  data: PodcastShows | null
  loading: boolean
  /** Why the last load failed; "" when it did not. The shows from before stay beside it. */
  error: string
  /** Asks the host when there are none, or they are a week old; with `force` in any case. Never rejects. */
  fetchShows: (force?: boolean) => Promise<void>
  /** By either of the names that the host has for it. */
  getShowById: (id?: string) => PodcastShow | undefined
}

/** The newspaper's podcasts, kept on the device. */
export const useShowsStore = create<ShowsState>((_set, get) => ({
  data: null,
  loading: false,
  error: '',
  fetchShows: (force) => resource.load(force),
  getShowById: (id) => get().data?.shows.find(({ showId, _id }) => showId === id || _id === id),
}))

/** Settles once the shows of the last start are back. */
export const showsRestored = keepOnDevice(useShowsStore, 'shows-store', {
  data: (stored) =>
    isRecord(stored)
      ? {
          shows: readList(stored.shows, readStoredShow),
          fechaActualizacion: readNumber(stored.fechaActualizacion, 0),
        }
      : null,
})

const resource: Resource = createResource<PodcastShows>({
  name: 'podcasts',
  fetch: fetchPodcastShows,
  freshMs: WEEK_MS,
  held: () => {
    const { data } = useShowsStore.getState()
    return { data, fetchedAt: data?.fechaActualizacion ?? 0 }
  },
  publish: ({ data, loading = false, error }) =>
    useShowsStore.setState({ loading, error: error ?? '', ...(data && { data }) }),
  isUsable: ({ shows }) => shows.length > 0,
  restored: showsRestored,
})
