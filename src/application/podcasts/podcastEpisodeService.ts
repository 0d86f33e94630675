import type { PodcastEpisodes, PodcastShow } from '@/domain/entities/podcast'
import { fetchShowEpisodes } from '@/infrastructure/api/podcastService'
import { asyncStorageService } from '@/infrastructure/storage/asyncStorageService'
import { log } from '@/shared/lib/log'
import { readStoredEpisode } from '@/shared/utils/parsers/storedPodcasts'
import { readAt, readList, readNumber } from '@/shared/utils/read'
import { createResource } from '../common/resource'
import { episodesRestored, useEpisodeStore } from './useEpisodeStore'
import { showsRestored, useShowsStore } from './useShowsStore'

const CACHE_MS = 6 * 3_600_000
export const NO_EPISODES = 'No se pudieron obtener los episodios'
const keyOf = (showId: string) => `podcast_episodes_${showId}`

/** Brings the latest episodes of every show: at the first visit, and every morning at eight. */
export class PodcastEpisodeService {
  private static instance?: PodcastEpisodeService

  static getInstance() {
    return (this.instance ??= new PodcastEpisodeService())
  }

  private dailyFetchTimeout?: ReturnType<typeof setTimeout>
  /** The latest request was only for the shows that had failed. */
  private isPartial = false

  private readonly resource = createResource<PodcastEpisodes>({
    name: 'episodes',
    fetch: (force) => this.performFetch(force),
    // When they are due is not a matter of their age alone.
    freshMs: 0,
    held: () => ({ data: useEpisodeStore.getState().data, fetchedAt: 0 }),
    publish: ({ data, error, loading = false }) => {
      const store = useEpisodeStore.getState()
      if (data) store.setData(data)
      else if (error) store.setError(error)
      else store.setLoading(loading)
    },
  })

  /** New episodes come out before eight in the morning, the reader's time. */
  shouldFetchAt8AM(lastFetchTime: number) {
    const now = new Date()
    const isFromToday = new Date(lastFetchTime).toDateString() === now.toDateString()
    return !lastFetchTime || (!isFromToday && now.getHours() >= 8)
  }

  /** Asks the host when new episodes are due; with `force` in any case, for the shows as well. Never rejects. */
  async fetchEpisodes(force = false) {
    await Promise.all([showsRestored, episodesRestored])
    if (!useEpisodeStore.getState().data) await this.readCachedEpisodes()
    const { data, lastFetchTime } = useEpisodeStore.getState()
    // Who wants everything anew must not be given less because it is on its way.
    if (force && this.isPartial) this.resource.cancel()
    if (force || this.shouldFetchAt8AM(lastFetchTime) || data?.failedShows?.length) await this.resource.load(force)
  }

  private async performFetch(force: boolean): Promise<PodcastEpisodes> {
    const areDue = force || this.shouldFetchAt8AM(useEpisodeStore.getState().lastFetchTime)
    this.isPartial = !areDue
    await useShowsStore.getState().fetchShows(force)
    const shows = useShowsStore.getState().data?.shows
    if (!shows?.length) throw new Error('No hay shows disponibles para obtener episodios')

    const { data, lastFetchTime } = useEpisodeStore.getState()
    const askedAt = Date.now()
    const failedShows: string[] = []
    const ask = async (show: PodcastShow) => {
      const held = data?.episodes.filter(({ showTitle }) => showTitle === show.titulo) ?? []
      // Who has answered already is left alone while the others are asked again.
      if (!areDue && !data?.failedShows?.includes(show._id)) return held
      try {
        const episodes = await fetchShowEpisodes(show)
        if (!episodes.length && (show.episodios || held.length)) throw new Error('The list is empty')
        void this.saveCachedEpisodes(show, { episodes, fechaActualizacion: askedAt })
        return episodes
      } catch (error) {
        log.warn(`❌ [EpisodeService] Error processing episodes for show ${show.titulo}:`, error)
        failedShows.push(show._id)
        return held
      }
    }
    const episodes = (await Promise.all(shows.map(ask))).flat()
    // Every podcast has episodes: a host that knows none at all is mistaken.
    if (!episodes.length || failedShows.length === shows.length) throw new Error(NO_EPISODES)
    return { episodes, failedShows, fechaActualizacion: areDue ? askedAt : lastFetchTime }
  }

  /** One entry a show: the device does not give back very large ones. */
  private saveCachedEpisodes({ _id }: PodcastShow, answer: PodcastEpisodes) {
    return asyncStorageService.storeData(keyOf(_id), answer).catch(() => undefined)
  }

  /** Whatever their age: without a connection, old episodes are better than none. */
  private async readCachedEpisodes() {
    const shows = useShowsStore.getState().data?.shows ?? []
    const answers = await Promise.all(shows.map(({ _id }) => asyncStorageService.getData(keyOf(_id)).catch(() => null)))
    const episodes = answers.flatMap((answer) => readList(readAt(answer, 'episodes'), readStoredEpisode))
    const times = answers.map((answer) => readNumber(readAt(answer, 'fechaActualizacion'), 0))
    useEpisodeStore.setState((now) => {
      // Meanwhile the host may have answered somebody else.
      if (now.data) return now
      if (!episodes.length) return { lastFetchTime: 0 }
      const lastFetchTime = Date.now() - now.lastFetchTime < CACHE_MS ? now.lastFetchTime : 0
      // All were asked then: whose answer is from before has sent none.
      const failedShows = shows.filter((_, i) => times[i]! < lastFetchTime).map(({ _id }) => _id)
      return { data: { episodes, failedShows, fechaActualizacion: lastFetchTime }, lastFetchTime }
    })
  }

  /** There is one timer, however many screens ask for it. */
  scheduleDaily8AMFetch() {
    clearTimeout(this.dailyFetchTimeout)
    const now = new Date()
    const next = new Date(now).setHours(now.getHours() < 8 ? 8 : 8 + 24, 0, 0, 0)
    this.dailyFetchTimeout = setTimeout(() => {
      void this.fetchEpisodes(true)
      this.scheduleDaily8AMFetch()
    }, next - now.getTime())
  }

  async clearCache() {
    useEpisodeStore.getState().clearData()
    const keys = await asyncStorageService.getAllKeys().catch(() => [])
    await Promise.allSettled(keys.filter((key) => key.startsWith(keyOf(''))).map(asyncStorageService.removeData))
  }
}

export const podcastEpisodeService = PodcastEpisodeService.getInstance()
