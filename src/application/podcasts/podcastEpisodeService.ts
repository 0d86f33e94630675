import type { PodcastEpisode, PodcastEpisodes, PodcastShow } from '@/domain/entities/podcast'
import { fetchShowEpisodes } from '@/infrastructure/api/podcastService'
import { asyncStorageService } from '@/infrastructure/storage/asyncStorageService'
import { log } from '@/shared/lib/log'
import { readStoredEpisode } from '@/shared/utils/parsers/storedPodcasts'
import { readAt, readList, readNumber, readText } from '@/shared/utils/read'
import { createResource } from '../common/resource'
import { episodesRestored, useEpisodeStore } from './useEpisodeStore'
import { showsRestored, useShowsStore } from './useShowsStore'

const CACHE_MS = 6 * 3_600_000
export const NO_EPISODES = 'No se pudieron obtener los episodios'
const META_KEY = 'podcast_episodes_meta'
const keyOf = (showId: string) => `podcast_episodes_${showId}`

/** Brings the latest episodes of every show: at the first visit, and every morning at eight. */
export class PodcastEpisodeService {
  private static instance?: PodcastEpisodeService

  static getInstance() {
    return (this.instance ??= new PodcastEpisodeService())
  }

  private dailyFetchTimeout?: ReturnType<typeof setTimeout>

  private readonly resource = createResource<PodcastEpisodes>({
    name: 'episodes',
    fetch: (force) => this.performFetch(force),
    // When they are due is not a matter of their age alone.
    freshMs: 0,
    held: () => ({ data: useEpisodeStore.getState().data, fetchedAt: 0 }),
    publish: ({ data, error, loading = false }) => {
      const { setData, setError, setLoading } = useEpisodeStore.getState()
      if (data) return setData(data)
      if (error) setError(error)
      else setLoading(loading)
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
    if (!useEpisodeStore.getState().data) {
      const data = await this.readCachedEpisodes()
      const isOld = !data || Date.now() - data.fechaActualizacion >= CACHE_MS
      // Meanwhile the host may have answered somebody else.
      useEpisodeStore.setState((now) => (now.data ? now : { data, lastFetchTime: isOld ? 0 : now.lastFetchTime }))
    }
    const { data, lastFetchTime } = useEpisodeStore.getState()
    if (force || this.shouldFetchAt8AM(lastFetchTime) || data?.failedShows?.length) await this.resource.load(force)
  }

  private async performFetch(force: boolean): Promise<PodcastEpisodes> {
    await useShowsStore.getState().fetchShows(force)
    const shows = useShowsStore.getState().data?.shows
    if (!shows?.length) throw new Error('No hay shows disponibles para obtener episodios')

    const { data, lastFetchTime } = useEpisodeStore.getState()
    const areDue = force || this.shouldFetchAt8AM(lastFetchTime)
    const heldOf = ({ titulo }: PodcastShow) => data?.episodes.filter(({ showTitle }) => showTitle === titulo) ?? []
    const ask = async (show: PodcastShow) => {
      // Who has answered already is left alone while the others are asked again.
      if (!areDue && !data?.failedShows?.includes(show._id)) return heldOf(show)
      const episodes = await fetchShowEpisodes(show)
      if (!episodes.length && (show.episodios || heldOf(show).length)) throw new Error('The list is empty')
      return episodes
    }

    const answers = await Promise.allSettled(shows.map(ask))
    // Every podcast has episodes: a host that knows none at all is mistaken.
    const hasEpisodes = answers.some((answer) => answer.status === 'fulfilled' && answer.value.length > 0)
    if (!hasEpisodes) throw new Error(NO_EPISODES)

    const failedShows: string[] = []
    const byShow = new Map<string, PodcastEpisode[]>(
      shows.map((show, i) => {
        const answer = answers[i]!
        if (answer.status === 'fulfilled') return [show._id, answer.value]
        log.warn(`❌ [EpisodeService] Error processing episodes for show ${show.titulo}:`, answer.reason)
        failedShows.push(show._id)
        return [show._id, heldOf(show)]
      }),
    )
    const fechaActualizacion = areDue ? Date.now() : lastFetchTime
    void this.saveCachedEpisodes(byShow, { fechaActualizacion, failedShows })
    return { episodes: [...byShow.values()].flat(), fechaActualizacion, failedShows }
  }

  /** One entry a show: the device does not give back very large ones. */
  private async saveCachedEpisodes(
    byShow: Map<string, PodcastEpisode[]>,
    about: Pick<PodcastEpisodes, 'fechaActualizacion' | 'failedShows'>,
  ) {
    const showIds = [...byShow].flatMap(([showId, episodes]) => (episodes.length ? [showId] : []))
    const { fechaActualizacion } = about
    await Promise.allSettled([
      asyncStorageService.storeData(META_KEY, { showIds, ...about }),
      ...showIds.map((showId) =>
        asyncStorageService.storeData(keyOf(showId), { episodes: byShow.get(showId), fechaActualizacion }),
      ),
    ])
  }

  /** Whatever their age: without a connection, old episodes are better than none. */
  private async readCachedEpisodes(): Promise<PodcastEpisodes | null> {
    const meta = await read(META_KEY)
    const shows = await Promise.all(idsIn(meta, 'showIds').map((showId) => read(keyOf(showId))))
    const episodes = shows.flatMap((show) => readList(readAt(show, 'episodes'), readStoredEpisode))
    if (!episodes.length) return null
    const fechaActualizacion = readNumber(readAt(meta, 'fechaActualizacion'), 0)
    return { episodes, fechaActualizacion, failedShows: idsIn(meta, 'failedShows') }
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
    const keys = [META_KEY, ...idsIn(await read(META_KEY), 'showIds').map(keyOf)]
    await Promise.allSettled(keys.map(asyncStorageService.removeData))
  }
}

const read = (key: string) => asyncStorageService.getData<unknown>(key).catch(() => null)
const idsIn = (meta: unknown, list: 'showIds' | 'failedShows') =>
  readList(readAt(meta, list), (showId) => readText(showId) || null)

export const podcastEpisodeService = PodcastEpisodeService.getInstance()
