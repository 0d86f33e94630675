import { screen } from '@testing-library/react-native'
import { usePodcastStore } from '@/application/podcasts/usePodcastStore'
import { parsePodcast } from '@/shared/utils/parsers/parsePodcast'
import { renderInApp } from '../../../test/renderInApp'
import PodcastShowPerfil from './PodcastShowPerfil'

jest.mock('@/platform/audioPlayer', () => ({ openSound: jest.fn() }))

it.each(['65a1', 'la-mesa'])('a link may call a show "%s"', async (showId) => {
  const shows = parsePodcast([{ _id: '65a1', showId: 'la-mesa', title: 'La Mesa' }])!.map((show) => ({
    ...show,
    recientes: [],
  }))
  usePodcastStore.setState({ shows, fetchedAt: Date.now() })
  renderInApp(PodcastShowPerfil, { name: 'PodcastShowPerfil', params: { showId } })
  await screen.findByRole('heading', { name: 'La Mesa' })
})
