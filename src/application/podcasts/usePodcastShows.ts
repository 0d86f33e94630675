import type { PodcastShow } from '@/domain/entities/podcast'
import { useKeptFresh } from '../common/useKeptFresh'
import { useShowsStore } from './useShowsStore'

const NONE: PodcastShow[] = []

/** Every show, for a screen. */
export function usePodcastShows() {
  const { data, loading, error, fetchShows } = useShowsStore()
  useKeptFresh(() => fetchShows())
  return { shows: data?.shows ?? NONE, loading, error, refreshShows: () => fetchShows(true), hasData: data !== null }
}

/** The show that a link names. */
export function usePodcastShow(id?: string) {
  const fetchShows = useShowsStore((state) => state.fetchShows)
  useKeptFresh(() => fetchShows())
  return useShowsStore(({ getShowById }) => getShowById(id))
}
