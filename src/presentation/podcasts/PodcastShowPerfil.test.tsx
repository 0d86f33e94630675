import { fireEvent, screen } from '@testing-library/react-native'
import { podcastEpisodeService } from '@/application/podcasts/podcastEpisodeService'
import { useEpisodeStore } from '@/application/podcasts/useEpisodeStore'
import { useShowsStore } from '@/application/podcasts/useShowsStore'
import { parsePodcast } from '@/shared/utils/parsers/parsePodcast'
import { renderInApp } from '../../../test/renderInApp'
import PodcastShowPerfil from './PodcastShowPerfil'

jest.mock('@/platform/audioPlayer', () => ({ openSound: jest.fn() }))

it.each(['65a1', 'la-mesa'])('a link may call a show "%s"', async (showId) => {
  useShowsStore.setState({ data: parsePodcast([{ _id: '65a1', showId: 'la-mesa', title: 'La Mesa' }]) })
  useEpisodeStore.getState().setData({ episodes: [], fechaActualizacion: Date.now() })
  renderInApp(PodcastShowPerfil, { name: 'PodcastShowPerfil', params: { showId } })
  await screen.findByRole('heading', { name: 'La Mesa' })
})

/** Opens a show while the host has no answer for "mesa", and one for "cine". */
async function openWithoutMesa(showId: string) {
  const shows = ['mesa', 'cine'].map((_id) => ({ _id, title: _id }))
  const mesa = { isDown: true }
  const request = jest.spyOn(globalThis, 'fetch').mockImplementation(async (url) => {
    const [asked] = String(url).split('/').slice(-2)
    if (asked === 'mesa' && mesa.isDown) return new Response('', { status: 500 })
    const isList = !String(url).endsWith('/episodes')
    return Response.json(isList ? shows : [{ _id: asked, title: `Lo nuevo de ${asked}`, audio: '/a' }])
  })
  request.mockClear()
  useShowsStore.setState({ data: parsePodcast(shows) })
  await podcastEpisodeService.clearCache()
  renderInApp(PodcastShowPerfil, { name: 'PodcastShowPerfil', params: { showId } })
  return { mesa, request }
}

it('offers to try again when this show alone did not answer', async () => {
  const { mesa } = await openWithoutMesa('mesa')
  const retry = await screen.findByRole('button', { name: 'Intentar de nuevo' })
  mesa.isDown = false
  fireEvent.press(retry)
  await screen.findByText('Lo nuevo de mesa')
})

it('shows the others in place of one that is gone, and asks each of them once', async () => {
  const { request } = await openWithoutMesa('nadie')
  await screen.findByRole('heading', { name: 'Podcasts' })
  expect(request).toHaveBeenCalledTimes(2)
})
