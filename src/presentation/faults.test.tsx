import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import type { ComponentType, ReactNode } from 'react'
import { contentListQueryKeys } from '@/application/contenido/contentLists'
import { queryClient } from '@/application/contenido/queryClient'
import { podcastEpisodeService } from '@/application/podcasts/podcastEpisodeService'
import { useShowsStore } from '@/application/podcasts/useShowsStore'
import { useVideoStore } from '@/application/video/useVideoStore'
import type { RouteName } from '@/domain/entities/routes'
import { COLLECTIONS_FOTOGALERIAS, COLLECTIONS_KESTRAMO_ID } from '@/shared/config/collections'
import { makeElemento, makeNota } from '../../test/makeNota'
import { makeNotaDetail, makeStory } from '../../test/makeStory'
import { renderInApp } from '../../test/renderInApp'
import FotosScreen from './fotos/FotosScreen'
import KestramoScreen from './kestramo/KestramoScreen'
import NotaScreenA from './nota/NotaScreenA'
import PodcastScreen from './podcasts/PodcastScreen'
import PodcastShowPerfil from './podcasts/PodcastShowPerfil'
import SectionScreen from './secciones/SectionScreen'
import TagsScreen from './secciones/TagsScreen'
import VideoScreen from './video/VideoScreen'
import VizozodScreen from './vizozod/VizozodScreen'

jest.mock('@/platform/audioPlayer', () => ({ openSound: jest.fn() }))
jest.mock('@/platform/webView', () => ({ WebView: 'WebView' }))
// Without a layout the real one draws no row.
jest.mock('@shopify/flash-list', () => ({
  FlashList: ({ data, renderItem }: { data: unknown[]; renderItem: (row: object) => ReactNode }) =>
    data.map((item, index) => renderItem({ item, index })),
}))
for (const level of ['error', 'warn'] as const) jest.spyOn(console, level).mockImplementation()

const HEADLINE = 'Ciudad estrena ciclovía de 12 kilómetros'
const request = jest.spyOn(globalThis, 'fetch')

/** All services well, each with one note. */
const wellAnswer = async (url: string) =>
  Response.json(
    url.includes('/stories')
      ? makeStory()
      : url.includes('queryly') || url.includes('buscador')
        ? { items: [{ title: HEADLINE, link: '/metropoli/ciudad-estrena-ciclovia/' }] }
        : {
            content_elements: [makeElemento()],
            shows: [{ _id: 'a', title: 'La Mesa' }],
            episodes: [{ _id: 'b', title: HEADLINE, streamUrl: '/b.mp3' }],
            videos: [{ youtubeId: 'c', title: HEADLINE }],
          },
  )

const FAULTS = [
  async () => new Response('', { status: 404 }),
  async () => new Response('', { status: 500 }),
  async () => new Response('<!doctype html><p>Acepta las condiciones</p>'),
  async () => new Response('{"content_elements": [{"_id": "'),
  // An error with status 200.
  async () => Response.json({ message: 'Internal error' }),
  () => Promise.reject(new TypeError('Network request failed')),
]

const list = (key: readonly string[]) => ({
  key,
  data: { source: { kind: 'section', slug: 'x' }, notas: [makeNota()], fetchedAt: 0 },
})
const article = { key: ['nota', 'id', 'NOTACICLOVIA'], data: makeNotaDetail() }

interface Place {
  name: RouteName
  component: ComponentType<any>
  params?: object
  /** What an earlier visit left; screens that search keep nothing. */
  kept?: { key: readonly string[]; data: unknown }
}

const PLACES: Place[] = [
  {
    name: 'Seccion',
    component: SectionScreen,
    params: { section: 'cultura' },
    kept: list(contentListQueryKeys.section('cultura')),
  },
  {
    name: 'Kestramo',
    component: KestramoScreen,
    kept: list(contentListQueryKeys.collection(COLLECTIONS_KESTRAMO_ID)),
  },
  {
    name: 'FotosScreen',
    component: FotosScreen,
    kept: list(contentListQueryKeys.collection(COLLECTIONS_FOTOGALERIAS)),
  },
  { name: 'Vizozodr', component: VizozodScreen, kept: list(contentListQueryKeys.section('deportes')) },
  { name: 'NotaA', component: NotaScreenA, params: { id: 'NOTACICLOVIA' }, kept: article },
  { name: 'TagScreen', component: TagsScreen, params: { tag: 'ciclovia' } },
  { name: 'PodcastScreen', component: PodcastScreen },
  { name: 'PodcastShowPerfil', component: PodcastShowPerfil, params: { showId: 'a' } },
  { name: 'VideoScreen', component: VideoScreen },
]

const WAIT = { timeout: 30_000 }

beforeEach(async () => {
  useShowsStore.setState(useShowsStore.getInitialState(), true)
  await podcastEpisodeService.clearCache()
  useVideoStore.getState().clearVideos()
})

it.each(PLACES)('$name names each failure and tries again, until its service is well', async (place) => {
  request.mockImplementation(FAULTS[0]!)
  renderInApp(place.component, place)
  for (const answer of [...FAULTS.slice(1), (url: unknown) => wellAnswer(String(url))]) {
    const retry = await screen.findByText('Intentar de nuevo', {}, WAIT)
    expect(screen.queryByText(/HTTP|JSON|Unexpected|undefined/)).toBeNull()
    request.mockImplementation(answer)
    fireEvent.press(retry)
  }
  expect((await screen.findAllByText(HEADLINE, {}, WAIT)).length).toBeGreaterThan(0)
})

it.each(PLACES.filter(({ name }) => name === 'Kestramo' || name === 'Vizozodr'))(
  '$name is never empty: such an answer is a failure',
  async (place) => {
    request.mockImplementation(async () => Response.json({ content_elements: [] }))
    renderInApp(place.component, place)
    const retry = await screen.findByText('Intentar de nuevo', {}, WAIT)
    request.mockImplementation((url: unknown) => wellAnswer(String(url)))
    fireEvent.press(retry)
    expect((await screen.findAllByText(HEADLINE, {}, WAIT)).length).toBeGreaterThan(0)
  },
)

it.each(PLACES.filter(({ kept }) => kept))(
  '$name keeps what is stored, whatever its service answers',
  async (place) => {
    const { key, data } = place.kept!
    request.mockImplementation(FAULTS[0]!)
    renderInApp(place.component, { ...place, stored: [{ key, data, fetchedAt: 1 }] })
    for (const answer of [...FAULTS, async () => Response.json({ content_elements: [] })]) {
      request.mockClear().mockImplementation(answer)
      void queryClient.refetchQueries({ queryKey: key })
      await waitFor(
        () => expect(queryClient.getQueryState(key)).toMatchObject({ fetchStatus: 'idle', status: 'error' }),
        WAIT,
      )
      expect(request).toHaveBeenCalled()
      expect(screen.getAllByText(HEADLINE).length).toBeGreaterThan(0)
      expect(queryClient.getQueryData(key)).toEqual(data)
    }
  },
)
