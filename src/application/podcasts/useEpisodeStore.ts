import { create } from 'zustand'
import type { PodcastEpisode, PodcastEpisodes } from '@/domain/entities/podcast'
import { readNumber } from '@/shared/utils/read'
import { keepOnDevice } from '../common/keepOnDevice'

const EPISODES_PER_SHOW = 10

interface EpisodeState {
  data: PodcastEpisodes | null
  loading: boolean
  /** Why the last load failed; "" when it did not. The episodes from before stay beside it. */
  error: string
  /** When all shows were last asked; 0 for never. */
  lastFetchTime: number
  /** What the host has just answered. */
  setData: (data: PodcastEpisodes) => void
  setLoading: (loading: boolean) => void
  setError: (error: string) => void
  clearData: () => void
  updateLastFetchTime: () => void
  /** The newest episode of every show, the newest of all first. */
  getLatestEpisodeByShow: () => PodcastEpisode[]
  /** Newest first. Titles match loosely, as one show's episodes and its own record may spell them differently. */
  getEpisodesByShow: (showTitle: string) => PodcastEpisode[]
}

/** The latest episodes of all podcasts. `podcastEpisodeService` fetches them and keeps them on the device. */
export const useEpisodeStore = create<EpisodeState>((set, get) => ({
  data: null,
  loading: false,
  error: '',
  lastFetchTime: 0,
  setData: (data) => set({ data, loading: false, error: '', lastFetchTime: data.fechaActualizacion }),
  setLoading: (loading) => set({ loading }),
  setError: (error) => set({ error, loading: false }),
  clearData: () => set({ data: null, loading: false, error: '', lastFetchTime: 0 }),
  updateLastFetchTime: () => set({ lastFetchTime: Date.now() }),

  getLatestEpisodeByShow() {
    const newest = newestFirst(get().data?.episodes ?? [])
    const titles = newest.map(({ showTitle }) => showTitle)
    return newest.filter(({ showTitle }, i) => titles.indexOf(showTitle) === i)
  },

  getEpisodesByShow(showTitle) {
    if (!showTitle) return []
    const wanted = normalized(showTitle)
    const isMeant = (title: string) => title.includes(wanted) || wanted.includes(title)
    const episodes = get().data?.episodes.filter(
      (episode) => episode.showTitle && isMeant(normalized(episode.showTitle)),
    )
    return newestFirst(episodes ?? []).slice(0, EPISODES_PER_SHOW)
  },
}))

const normalized = (title: string) => title.toLowerCase().trim().replace(/\s+/g, ' ')

export const newestFirst = (episodes: PodcastEpisode[]) =>
  [...episodes].sort((a, b) => b.publishDate.timestamp - a.publishDate.timestamp)

/** Settles once the time of the last start's answer is back. */
export const episodesRestored = keepOnDevice(useEpisodeStore, 'episodes-store', {
  lastFetchTime: (stored) => readNumber(stored, 0),
})
