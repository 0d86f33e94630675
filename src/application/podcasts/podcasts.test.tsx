import { act, renderHook, waitFor } from '@testing-library/react-native'
import type { PodcastEpisode } from '@/domain/entities/podcast'
import { AudioManager } from '@/infrastructure/services/audio/AudioManager'
import { ga4Bridge } from '@/infrastructure/services/analytics/ga4Bridge'
import { listenToSounds } from '../../../test/soundPlayer'
import { usePodcastAudioStore } from '../audio/usePodcastAudioStore'
import { useAudio } from '../audio/useAudio'
import { prepareEpisode, usePodcastAudio } from './usePodcastAudio'
import { podcastEpisodeService } from './podcastEpisodeService'
import { useEpisodeStore } from './useEpisodeStore'
import { usePodcastEpisodes } from './usePodcastEpisodes'
import { useShowsStore } from './useShowsStore'

jest.mock('@/platform/audioPlayer', () => ({ openSound: jest.fn() }))

jest.spyOn(console, 'error').mockImplementation()

const HOST = 'https://podcast.trevandal.test/shows'
const shows = [
  { _id: 'mesa', title: 'La Mesa', summary: '<p>Noticias &amp; café</p>', cover: 'https://a.test/mesa.jpg' },
  { _id: 'cine', title: 'Cine', lastEditedDate: '2026-03-05T12:00:00Z' },
  { title: 'Sin id' },
]
const episode = (_id: string, publishDate: string) => ({ _id, title: _id, publishDate, streamUrl: `/${_id}.mp3` })

/** What the host answers, by the end of the address. */
let replies: Record<string, unknown>
const request = jest.spyOn(globalThis, 'fetch')

const held = () => useEpisodeStore.getState()
const titles = (episodes: PodcastEpisode[] = held().data?.episodes ?? []) => episodes.map(({ titulo }) => titulo)
const at = (hours: number, days = 0) => new Date(2026, 2, 5 + days, hours).getTime()

beforeEach(async () => {
  jest.useFakeTimers({ now: at(7) })
  replies = {
    [HOST]: { results: shows },
    [`${HOST}/mesa/episodes`]: [episode('lunes', '2026-03-02'), episode('martes', '2026-03-03'), { _id: 'muda' }],
    [`${HOST}/cine/episodes`]: { episodes: [episode('estreno', '2026-03-01')] },
  }
  request.mockReset().mockImplementation(async (url) => {
    const reply = replies[String(url)]
    return reply ? Response.json(reply) : new Response('<html>', { status: 500 })
  })
  useShowsStore.setState(useShowsStore.getInitialState(), true)
  await podcastEpisodeService.clearCache()
})

it('reads every show, and its episodes in the order of their host', async () => {
  await podcastEpisodeService.fetchEpisodes()
  expect(useShowsStore.getState().data?.shows).toMatchObject([
    { _id: 'mesa', showId: 'mesa', descripcion: 'Noticias & café' },
    { _id: 'cine' },
  ])
  expect(titles()).toEqual(['lunes', 'martes', 'estreno'])
  expect(held().data?.episodes[0]).toMatchObject({
    imagen: 'https://a.test/mesa.jpg',
    showTitle: 'La Mesa',
    fechaPublicacion: '2 de marzo de 2026',
  })
  expect(request.mock.calls[0]![1]?.headers).toMatchObject({ 'x-api-key': 'clave-de-podcast' })

  expect(titles(held().getLatestEpisodeByShow())).toEqual(['martes', 'estreno'])
  expect(titles(held().getEpisodesByShow('  la   MESA de hoy'))).toEqual(['martes', 'lunes'])
  expect(held().getEpisodesByShow('')).toEqual([])
})

it('a failed refresh takes nothing away', async () => {
  await podcastEpisodeService.fetchEpisodes()
  delete replies[`${HOST}/mesa/episodes`]
  replies[`${HOST}/cine/episodes`] = [episode('otra', '2026-03-04')]
  await podcastEpisodeService.fetchEpisodes(true)
  expect(titles()).toEqual(['lunes', 'martes', 'otra'])

  jest.setSystemTime(at(9))
  const empty = { [HOST]: { results: shows }, [`${HOST}/mesa/episodes`]: [], [`${HOST}/cine/episodes`]: [] }
  for (replies of [{}, empty]) {
    await podcastEpisodeService.fetchEpisodes(true)
    expect(held()).toMatchObject({ error: 'No se pudieron obtener los episodios', loading: false })
    expect(held().lastFetchTime).toBe(at(7))
    expect(titles()).toEqual(['lunes', 'martes', 'otra'])
  }
})

it('asks a show that failed, or came empty, again at the next visit, also after a restart, and leaves the others', async () => {
  const CINE = `${HOST}/cine/episodes`
  const visit = async (reply: unknown) => {
    request.mockClear()
    replies[CINE] = reply
    await podcastEpisodeService.fetchEpisodes()
    return request.mock.calls.map(([url]) => url)
  }
  await visit(undefined)
  expect(titles()).toEqual(['lunes', 'martes'])
  expect(held().data?.failedShows).toEqual(['cine'])

  useEpisodeStore.setState({ data: null })
  expect(await visit([episode('estreno', '2026-03-01')])).toEqual([CINE])
  expect(titles()).toEqual(['lunes', 'martes', 'estreno'])
  expect(await visit([])).toEqual([])

  jest.setSystemTime(at(8, 1))
  expect(await visit([])).toHaveLength(2)
  expect(titles()).toEqual(['lunes', 'martes', 'estreno'])
  expect(await visit([episode('otra', '2026-03-06')])).toEqual([CINE])
  expect(titles()).toEqual(['lunes', 'martes', 'otra'])
  expect(await visit([])).toEqual([])
})

it('without shows there is nothing to ask for', async () => {
  replies = { [HOST]: { message: 'Internal error' } }
  await podcastEpisodeService.fetchEpisodes()
  expect(held().error).toBe('No hay shows disponibles para obtener episodios')
})

it.each([
  ['from the device while they are young', at(9), 0],
  ['from the device, and anew after six hours', at(14), 2],
  ['from the device, and anew the next morning', at(8, 1), 2],
])('after a restart the episodes come %s', async (_when, now, requests) => {
  await podcastEpisodeService.fetchEpisodes()
  const { lastFetchTime } = held()
  useEpisodeStore.setState({ data: null, lastFetchTime })
  request.mockClear().mockRejectedValue(new TypeError('Network request failed'))
  jest.setSystemTime(now)
  await podcastEpisodeService.fetchEpisodes()
  expect(titles()).toEqual(['lunes', 'martes', 'estreno'])
  expect(request).toHaveBeenCalledTimes(requests)
})

it.each([
  ['never', 0, at(3), true],
  ['last night, before eight', at(23, -1), at(7), false],
  ['last night, at eight', at(23, -1), at(8), true],
  ['earlier today', at(1), at(20), false],
])('new episodes are due when the last ones came %s', (_when, lastFetchTime, now, isDue) => {
  jest.setSystemTime(now)
  expect(podcastEpisodeService.shouldFetchAt8AM(lastFetchTime)).toBe(isDue)
})

it('asks again every morning at eight, once for all screens', async () => {
  const screens = [renderHook(usePodcastEpisodes), renderHook(usePodcastEpisodes)]
  await waitFor(() => expect(held().data).not.toBeNull())
  const once = request.mock.calls.length
  await act(() => jest.advanceTimersByTimeAsync(3_590_000))
  expect(request).toHaveBeenCalledTimes(once)
  await act(() => jest.advanceTimersByTimeAsync(20_000))
  expect(request).toHaveBeenCalledTimes(2 * once)
  screens.forEach(({ unmount }) => unmount())
})

it('counts a play that is heard, and only that, whichever button starts it', async () => {
  const log = jest.spyOn(ga4Bridge, 'logPodcastEpisodePlay')
  const sounds = listenToSounds()
  const { playEpisode } = renderHook(usePodcastAudio).result.current
  await podcastEpisodeService.fetchEpisodes()
  const episodes = held().getEpisodesByShow('La Mesa')
  const [martes, lunes] = episodes

  playEpisode(lunes!, episodes)
  sounds[0]!.report({ state: 'failed' })
  expect(log).not.toHaveBeenCalled()

  playEpisode(martes!, episodes)
  sounds[1]!.report({ state: 'playing', position: 1 })
  sounds[1]!.report({ state: 'playing', position: 2 })
  expect(log.mock.calls).toEqual([[{ episode_id: 'martes', show_title: 'La Mesa', episode_title: 'martes' }]])
  expect(usePodcastAudioStore.getState().queue.map(({ id }) => id)).toEqual(['martes', 'lunes'])

  prepareEpisode(lunes!, episodes)
  sounds[2]!.report({ state: 'paused' })
  expect(log).toHaveBeenCalledTimes(1)
  useAudio.getState().play()
  sounds[2]!.report({ state: 'playing' })
  expect(log).toHaveBeenLastCalledWith(expect.objectContaining({ episode_id: 'lunes' }))
  AudioManager.unload()
})
