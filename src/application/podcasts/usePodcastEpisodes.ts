import { useEffect } from 'react'
import { useShallow } from 'zustand/react/shallow'
import type { PodcastEpisode } from '@/domain/entities/podcast'
import { useKeptFresh } from '../common/useKeptFresh'
import { NO_EPISODES, podcastEpisodeService } from './podcastEpisodeService'
import { useEpisodeStore } from './useEpisodeStore'

const NONE: PodcastEpisode[] = []

/** The latest episodes, for a screen, which is there to see the next morning's as well. */
export function usePodcastEpisodes() {
  useKeptFresh(() => podcastEpisodeService.fetchEpisodes())
  useEffect(() => podcastEpisodeService.scheduleDaily8AMFetch(), [])
  return useHeldEpisodes()
}

/** The same for what such a screen is made of: a visit asks once. */
export function useHeldEpisodes() {
  const { data, loading, error, getEpisodesByShow } = useEpisodeStore()
  const episodes = useEpisodeStore(useShallow(({ getLatestEpisodeByShow }) => getLatestEpisodeByShow()))
  return {
    /** The newest of every show. */
    episodes,
    allEpisodes: data?.episodes ?? NONE,
    /** Also before the first request is on its way. */
    loading: loading || !(data || error),
    error,
    /** Why the latest of this show may be missing, or, without an id, of any show; "" when they are there. */
    errorOf: (showId?: string) =>
      error || (data?.failedShows?.some((id) => !showId || id === showId) ? NO_EPISODES : ''),
    refreshEpisodes: () => podcastEpisodeService.fetchEpisodes(true),
    getEpisodesByShow,
  }
}
