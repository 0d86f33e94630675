import { screen } from '@testing-library/react-native'
import { usePodcastStore } from '@/application/podcasts/usePodcastStore'
import { renderInApp } from '../../../test/renderInApp'
import PodcastShowPerfil from './PodcastShowPerfil'

jest.mock('@/platform/audioPlayer', () => ({ openSound: jest.fn() }))

it.each(['65a1', 'la-mesa'])('a link may call a show "%s"', async (showId) => {
  const show = { id: '65a1', showId: 'la-mesa', titulo: 'La Mesa', imagen: '', genero: '', episodios: 0, fecha: 0 }
  const shows = [{ ...show, descripcion: '', recientes: [] }]
  usePodcastStore.setState({ shows, fetchedAt: Date.now() })
  renderInApp(PodcastShowPerfil, { name: 'PodcastShowPerfil', params: { showId } })
  await screen.findByRole('heading', { name: 'La Mesa' })
})
