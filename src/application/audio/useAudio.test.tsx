import type { AudioTrack } from '@/domain/entities/audio'
import { AudioManager } from '@/infrastructure/services/audio/AudioManager'
import { toast } from '@/platform/toast'
import { listenToSounds, type FakeSound } from '../../../test/soundPlayer'
import { useAudio } from './useAudio'
import { useAudioPlayerModalStore } from './useAudioPlayerModalStore'
import { useAudioTracksStore } from './useAudioTracksStore'
import { usePodcastAudioStore } from './usePodcastAudioStore'

jest.mock('@/platform/audioPlayer', () => ({ openSound: jest.fn() }))
jest.spyOn(console, 'error').mockImplementation()

const track = (id: string, domain: AudioTrack['domain'] = 'nota'): AudioTrack => ({
  id,
  domain,
  audioUrl: `https://audio.test/${id}.mp3`,
  duration: 0,
})

const { loadTrack, pause, seek, setRate, skipForward, skipBackward, nextTrack } = useAudio.getState()
const play = (chosen?: AudioTrack) => {
  if (chosen) loadTrack(chosen)
  useAudio.getState().play()
}

let sounds: FakeSound[]
const last = () => sounds.at(-1)!

beforeEach(() => {
  AudioManager.unload()
  sounds = listenToSounds()
})

it('follows what is heard', () => {
  play(track('A'))
  expect(AudioManager.getStatus()).toMatchObject({ status: 'loading', currentTrack: { id: 'A' } })
  last().report({ state: 'playing', position: 12 })
  expect(AudioManager.getStatus()).toMatchObject({ status: 'playing', currentTime: 12, duration: 100 })

  const first = last()
  play(track('B'))
  expect(first.release).toHaveBeenCalled()
  expect(AudioManager.getStatus()).toMatchObject({ currentTrack: { id: 'B' }, currentTime: 0, duration: 0 })
  play(track('B'))
  expect(sounds).toHaveLength(2)
})

it('never leaves the track by a skip', () => {
  play(track('SALTOS'))
  last().report({ position: 95 })
  skipForward()
  expect(last().seek).toHaveBeenLastCalledWith(100)
  last().report({ position: 5 })
  skipBackward()
  expect(last().seek).toHaveBeenLastCalledWith(0)
})

it('goes on where the reader stopped, and begins anew what was heard to its end', () => {
  play(track('A', 'podcast'))
  last().report({ position: 40 })
  AudioManager.unload()
  play(track('A', 'podcast'))
  expect(last().seek).toHaveBeenCalledWith(40)

  last().report({ position: 99 })
  last().report({ state: 'ended', position: 100 })
  AudioManager.unload()
  play(track('A', 'podcast'))
  expect(last().seek).not.toHaveBeenCalled()
})

it('knows the place of a sound that is cut off in its middle', () => {
  play(track('CORTADO', 'podcast'))
  for (const position of [14, 16, 29, 31, 32]) last().report({ position })
  expect(usePodcastAudioStore.getState().listened.CORTADO).toMatchObject({ lastPosition: 31, duration: 100 })
})

it('goes on at the place that the reader chose while it was silent', () => {
  play(track('PAUSADO', 'podcast'))
  last().report({ position: 40 })
  pause()
  seek(70)
  AudioManager.unload()
  play(track('PAUSADO', 'podcast'))
  expect(last().seek).toHaveBeenCalledWith(70)
})

it('keeps the speed of articles and that of podcasts apart', () => {
  play(track('NOTA'))
  setRate(1.5)
  play(track('EPISODIO', 'podcast'))
  expect(last().setRate).toHaveBeenLastCalledWith(1)
  play(track('OTRA'))
  expect(last().setRate).toHaveBeenLastCalledWith(1.5)
})

it('says when a sound does not come, and tries again from the same place', () => {
  const say = jest.spyOn(toast, 'show')
  play(track('C'))
  last().report({ position: 30 })
  last().report({ state: 'failed', position: 30 })
  expect(say).toHaveBeenCalledWith('No se pudo reproducir el audio.')
  expect(AudioManager.getStatus().status).toBe('error')

  play()
  expect(sounds).toHaveLength(1)
  expect(last().play).toHaveBeenCalledTimes(2)
  expect(last().seek).not.toHaveBeenCalled()
})

it('leaves it to the full player to say that a sound does not come', () => {
  const say = jest.spyOn(toast, 'show').mockClear()
  play(track('EPISODIO', 'podcast'))
  last().report({ state: 'failed' })
  useAudioPlayerModalStore.getState().open()
  play(track('NOTA'))
  last().report({ state: 'failed' })
  expect(say).not.toHaveBeenCalled()
  useAudioPlayerModalStore.getState().close()
})

it('has nothing to do without a track', () => {
  play()
  pause()
  seek(5)
  expect(AudioManager.getStatus()).toMatchObject({ status: 'idle', currentTime: 0 })
})

it('goes over to the neighbour in the queue of its kind, and stops at its end', () => {
  const queue = [track('UNO'), track('DOS')]
  const articles = useAudioTracksStore.getState()
  articles.setSectionQueue('/mundo', 'mundo', queue, 2, 0)
  articles.setActiveSectionPath('/mundo')
  play(queue[0])
  nextTrack()
  nextTrack()
  expect(last().replace.mock.calls).toEqual([['https://audio.test/DOS.mp3']])
  expect(AudioManager.getStatus()).toMatchObject({ status: 'stopped', currentTrack: { id: 'DOS' }, currentTime: 0 })
  expect(useAudioTracksStore.getState().currentIndex).toBe(1)

  const podcasts = usePodcastAudioStore.getState()
  podcasts.setQueue([track('EP1', 'podcast'), track('EP2', 'podcast')])
  podcasts.setCurrentIndex(1)
  expect(podcasts.getNextTrack()).toBeNull()
  podcasts.toggleRepeat()
  expect(podcasts.getNextTrack()?.id).toBe('EP1')
  podcasts.toggleShuffle()
  expect(podcasts.getNextTrack()?.id).toBe('EP1')
})
