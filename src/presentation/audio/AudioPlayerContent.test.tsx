import { act, fireEvent, screen } from '@testing-library/react-native'
import { useAudio } from '@/application/audio/useAudio'
import { usePodcastAudioStore } from '@/application/audio/usePodcastAudioStore'
import type { AudioTrack } from '@/domain/entities/audio'
import { AudioManager } from '@/infrastructure/services/audio/AudioManager'
import { renderInApp } from '../../../test/renderInApp'
import { listenToSounds, type FakeSound } from '../../../test/soundPlayer'
import { AudioPlayerContent } from './AudioPlayerContent'

jest.mock('@/platform/audioPlayer', () => ({ openSound: jest.fn() }))

const episode = (id: string): AudioTrack => ({
  id,
  title: `Episodio ${id}`,
  showTitle: 'Sobremesa',
  audioUrl: `https://audio.test/${id}.mp3`,
  duration: 100,
  domain: 'podcast',
})

let sounds: FakeSound[]
const report = (news: Parameters<FakeSound['report']>[0]) => act(() => sounds.at(-1)!.report(news))
const press = (label: string) => fireEvent.press(screen.getByLabelText(label))
const current = () => AudioManager.getStatus().currentTrack?.id

beforeEach(() => {
  AudioManager.unload()
  sounds = listenToSounds()
  const queue = ['A', 'B', 'C'].map(episode)
  usePodcastAudioStore.setState({ queue, isRepeating: false, isShuffled: false })
  renderInApp(<AudioPlayerContent onClose={() => {}} />)
  const { loadTrack, play } = useAudio.getState()
  act(() => void loadTrack(queue[1]!))
  act(() => play())
  report({ state: 'playing', position: 5 })
})

it('moves around the list, and goes on by itself', () => {
  expect(screen.getByText('2/3')).toBeOnTheScreen()
  press('Siguiente episodio')
  expect(current()).toBe('C')
  press('Siguiente episodio')
  expect(current()).toBe('A')
  press('Episodio anterior')
  expect(current()).toBe('C')

  report({ state: 'playing', position: 99 })
  report({ state: 'ended', position: 100 })
  expect(current()).toBe('A')
  expect(sounds.at(-1)!.play).toHaveBeenCalledTimes(1)
})

it('plays the same again while that is asked', () => {
  press('Activar repetir')
  for (const times of [2, 3]) {
    report({ state: 'playing', position: 99 })
    report({ state: 'ended', position: 100 })
    expect(sounds.at(-1)!.play).toHaveBeenCalledTimes(times)
  }
  expect(current()).toBe('B')
})

it('seeks to where the finger leaves the bar, and not for a mere touch', () => {
  const bar = screen.getByLabelText('Progreso: 5%')
  const at = (pageX: number) => ({ nativeEvent: { pageX } })
  fireEvent(bar, 'layout', { nativeEvent: { layout: { width: 670 } } })
  fireEvent(bar, 'responderRelease', at(40))
  expect(sounds[0]!.seek).not.toHaveBeenCalled()

  // The window is 750 points wide, so the bar begins at 40.
  fireEvent(bar, 'responderMove', at(40 + 335))
  expect(screen.getByLabelText('Progreso: 50%')).toBeOnTheScreen()
  fireEvent(bar, 'responderRelease', at(40 + 335))
  expect(sounds[0]!.seek).toHaveBeenCalledWith(50)

  // A quick finger is gone before its last movement is drawn.
  act(() => {
    fireEvent(bar, 'responderMove', at(40 + 67))
    fireEvent(bar, 'responderRelease', at(40 + 67))
  })
  expect(sounds[0]!.seek).toHaveBeenLastCalledWith(10)
})

it('goes from the fastest speed to the normal one', () => {
  for (const next of ['1.25x', '1.5x', '1.75x', '2x', '1x']) {
    fireEvent.press(screen.getByLabelText(/^Velocidad/))
    expect(screen.getByText(next)).toBeOnTheScreen()
  }
})
