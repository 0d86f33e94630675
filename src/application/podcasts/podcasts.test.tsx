import { act, renderHook, waitFor } from '@testing-library/react-native'
import { AudioManager } from '@/infrastructure/services/audio/AudioManager'
import { ga4Bridge } from '@/infrastructure/services/analytics/ga4Bridge'
import { listenToSounds } from '../../../test/soundPlayer'
import { usePodcastAudioStore } from '../audio/usePodcastAudioStore'
import { play } from '../audio/playback'
import { playEpisode, prepareEpisode } from './playEpisode'
import { reloadPodcasts, usePodcasts, usePodcastStore } from './usePodcastStore'

jest.mock('@/platform/audioPlayer', () => ({ openSound: jest.fn() }))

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

const held = () => usePodcastStore.getState()
const episodesOf = (showId: string) =>
  held()
    .shows?.find(({ _id }) => _id === showId)
    ?.recientes.map(({ _id }) => _id)
const atEight = (days = 0) => new Date(2026, 2, 5 + days, 8).getTime()

beforeEach(() => {
  jest.useFakeTimers({ now: atEight() - 3_600_000 })
  usePodcastStore.setState({ shows: null, error: null, fetchedAt: 0 })
  replies = {
    [HOST]: { results: shows },
    [`${HOST}/mesa/episodes`]: [episode('lunes', '2026-03-02'), episode('martes', '2026-03-03'), { _id: 'muda' }],
    [`${HOST}/cine/episodes`]: { episodes: [episode('estreno', '2026-03-01')] },
  }
  request.mockReset().mockImplementation(async (url) => {
    const reply = replies[String(url)]
    return reply ? Response.json(reply) : new Response('<html>', { status: 500 })
  })
})

it('reads every show with its episodes, newest first', async () => {
  await reloadPodcasts()
  expect(held().shows?.map(({ _id }) => _id)).toEqual(['cine', 'mesa'])
  expect(episodesOf('mesa')).toEqual(['martes', 'lunes'])
  expect(held().shows?.[1]).toMatchObject({ descripcion: 'Noticias & café' })
  expect(held().shows?.[1]?.recientes[0]).toMatchObject({ imagen: 'https://a.test/mesa.jpg', showTitle: 'La Mesa' })
  expect(request.mock.calls[0]![1]?.headers).toMatchObject({ 'x-api-key': 'clave-de-podcast' })
})

it('a failed refresh takes nothing away', async () => {
  await reloadPodcasts()
  delete replies[`${HOST}/mesa/episodes`]
  replies[`${HOST}/cine/episodes`] = [episode('otra', '2026-03-04')]
  await reloadPodcasts()
  expect([episodesOf('mesa'), episodesOf('cine')]).toEqual([['martes', 'lunes'], ['otra']])

  delete replies[`${HOST}/cine/episodes`]
  await reloadPodcasts()
  expect(held().error).toBe('No se pudieron obtener los episodios')
  expect(episodesOf('cine')).toEqual(['otra'])
})

it('asks again every morning at eight', async () => {
  const screens = [renderHook(usePodcasts), renderHook(usePodcasts)]
  await waitFor(() => expect(held().shows).not.toBeNull())
  const once = request.mock.calls.length
  await act(() => jest.advanceTimersByTimeAsync(3_599_000))
  expect(request).toHaveBeenCalledTimes(once)
  await act(() => jest.advanceTimersByTimeAsync(2000))
  expect(request).toHaveBeenCalledTimes(2 * once)
  screens.forEach(({ unmount }) => unmount())
})

it('counts a play that is heard, and only that, whichever button starts it', async () => {
  const log = jest.spyOn(ga4Bridge, 'logPodcastEpisodePlay')
  const sounds = listenToSounds()
  await reloadPodcasts()
  const mesa = held().shows!.find(({ _id }) => _id === 'mesa')!
  const [martes, lunes] = mesa.recientes

  playEpisode(lunes!, mesa.recientes)
  sounds[0]!.report({ state: 'failed' })
  expect(log).not.toHaveBeenCalled()

  playEpisode(martes!, mesa.recientes)
  sounds[1]!.report({ state: 'playing', position: 1 })
  sounds[1]!.report({ state: 'playing', position: 2 })
  expect(log.mock.calls).toEqual([[{ episode_id: 'martes', show_title: 'La Mesa', episode_title: 'martes' }]])
  expect(usePodcastAudioStore.getState().queue.map(({ id }) => id)).toEqual(['martes', 'lunes'])

  prepareEpisode(lunes!, mesa.recientes)
  sounds[2]!.report({ state: 'paused' })
  expect(log).toHaveBeenCalledTimes(1)
  play()
  sounds[2]!.report({ state: 'playing' })
  expect(log).toHaveBeenLastCalledWith(expect.objectContaining({ episode_id: 'lunes' }))
  AudioManager.unload()
})
