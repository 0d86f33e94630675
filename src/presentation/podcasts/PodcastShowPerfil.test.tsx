import { screen } from '@testing-library/react-native'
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
