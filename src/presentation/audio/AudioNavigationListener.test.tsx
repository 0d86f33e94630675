import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render } from '@testing-library/react-native'
import { useAudio } from '@/application/audio/useAudio'
import { useAudioPlayerModalStore } from '@/application/audio/useAudioPlayerModalStore'
import { HOME_QUEUE, notaQueueOf } from '@/application/audio/queuePaths'
import { useAudioQueue } from '@/application/audio/useAudioQueue'
import { useAudioTracksStore } from '@/application/audio/useAudioTracksStore'
import { ActiveSectionProvider } from '@/application/layout/ActiveSectionProvider'
import type { AudioTrack } from '@/domain/entities/audio'
import { AudioManager } from '@/infrastructure/services/audio/AudioManager'
import { listenToSounds } from '../../../test/soundPlayer'
import { NavigationStateListener } from '../navigation/NavigationStateListener'
import { AudioNavigationListener } from './AudioNavigationListener'

jest.mock('@/platform/audioPlayer', () => ({ openSound: jest.fn() }))

type Routes = { Home: undefined; NotaA: { id: string } }
const Stack = createNativeStackNavigator<Routes>()

const trackOf = (id: string): AudioTrack => ({
  id,
  audioUrl: `https://audio.test/${id}.mp3`,
  duration: 0,
  domain: 'nota',
})
const onHome = [trackOf('UNA'), trackOf('OTRA')]
const articles: Record<string, AudioTrack[]> = { UNA: [trackOf('UNA')], OTRA: [trackOf('OTRA')], MUDA: [] }

function Home() {
  useAudioQueue(HOME_QUEUE, 'Home', onHome)
  return null
}
function Nota({ route }: { route: { params: { id: string } } }) {
  useAudioQueue(notaQueueOf(route.params.id), 'Nota', articles[route.params.id]!)
  return null
}

it('ends the sound of the place that is left, and has that of the new article ready', () => {
  const sounds = listenToSounds()
  const navigation = createNavigationContainerRef<Routes>()
  render(
    <NavigationContainer ref={navigation}>
      <ActiveSectionProvider>
        <NavigationStateListener />
        <AudioNavigationListener />
        <Stack.Navigator>
          <Stack.Screen name="Home" component={Home} />
          <Stack.Screen name="NotaA" component={Nota} />
        </Stack.Navigator>
      </ActiveSectionProvider>
    </NavigationContainer>,
  )
  const status = () => AudioManager.getStatus()
  const go = (move: () => void) => act(move)
  expect(status().status).toBe('idle')

  const offered = () => useAudioTracksStore.getState().getActiveQueue()?.tracks
  expect(offered()).toBe(onHome)
  go(() => void useAudio.getState().loadTrack(onHome[1]!))
  go(() => useAudioPlayerModalStore.getState().open())
  go(() => navigation.navigate('NotaA', { id: 'UNA' }))
  expect(sounds[0]!.release).toHaveBeenCalled()
  expect(useAudioPlayerModalStore.getState().isVisible).toBe(false)
  expect(status()).toMatchObject({ status: 'stopped', currentTrack: { id: 'UNA' } })

  // Another article in the same screen.
  go(() => navigation.setParams({ id: 'OTRA' }))
  expect(status()).toMatchObject({ status: 'stopped', currentTrack: { id: 'OTRA' } })
  go(() => navigation.setParams({ id: 'MUDA' }))
  expect(status().status).toBe('idle')

  go(() => navigation.goBack())
  expect(status().status).toBe('idle')
  expect(offered()).toBe(onHome)
})
