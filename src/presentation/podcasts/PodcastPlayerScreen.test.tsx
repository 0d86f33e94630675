import { act, fireEvent, screen } from '@testing-library/react-native'
import { useFrameStore } from '@/application/layout/screenFrame'
import { useEpisodeStore } from '@/application/podcasts/useEpisodeStore'
import { AudioManager } from '@/infrastructure/services/audio/AudioManager'
import { parsePodcastEpisodes } from '@/shared/utils/parsers/parsePodcast'
import { renderInApp } from '../../../test/renderInApp'
import { listenToSounds } from '../../../test/soundPlayer'
import PodcastPlayerScreen from './PodcastPlayerScreen'

jest.mock('@/platform/audioPlayer', () => ({ openSound: jest.fn() }))

const answer = (...ids: string[]) => {
  const { episodes } = parsePodcastEpisodes(
    ids.map((_id) => ({ _id, title: _id, audio: `/${_id}.mp3` })),
    'Sobremesa',
  )
  useEpisodeStore.getState().setData({ episodes, fechaActualizacion: Date.now() })
}

it('goes on with what the reader has moved to when newer episodes take the place of the one that a link opened', () => {
  listenToSounds()
  answer('martes', 'lunes')
  const { navigation } = renderInApp(PodcastPlayerScreen, {
    name: 'PodcastPlayerScreen',
    params: { episodeId: 'lunes' },
  })
  act(() => useFrameStore.setState({ front: { key: navigation.getCurrentRoute()!.key, defaults: {} } }))
  fireEvent.press(screen.getByRole('button', { name: 'Siguiente episodio' }))
  expect(AudioManager.getStatus().currentTrack?.id).toBe('martes')
  act(() => answer('jueves', 'lunes', 'martes'))
  act(() => answer('jueves', 'miércoles'))
  expect(AudioManager.getStatus().currentTrack?.id).toBe('martes')
  expect(screen.getByRole('heading', { name: 'Título: martes' })).toBeOnTheScreen()
})
