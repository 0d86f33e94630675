import { useStore } from 'zustand'
import type { AudioPlaybackStatus, AudioTrack } from '@/domain/entities/audio'
import { AudioManager } from '@/infrastructure/services/audio/AudioManager'
import { showBottomToast } from '@/shared/utils/showBottomToast'
import type { AudioMemory } from './audioMemory'
import { useAudioTracksStore } from './useAudioTracksStore'
import { usePodcastAudioStore } from './usePodcastAudioStore'

/** What a component draws of the player, which tells its position several times a second. */
export const useAudio = <T>(select: (status: AudioPlaybackStatus) => T) => useStore(AudioManager.store, select)

/** Sound is heard, or is on its way. */
export const isOn = ({ status }: AudioPlaybackStatus) => status === 'playing' || status === 'loading'

const memoryOf = (track: AudioTrack | null): AudioMemory =>
  (track?.domain === 'podcast' ? usePodcastAudioStore : useAudioTracksStore).getState()

/** Has a track ready to be played, at the speed that the reader likes for its kind. */
export function load(track: AudioTrack) {
  AudioManager.load(track)
  AudioManager.setRate(memoryOf(track).rate)
}

/** Plays a track, or else the one that is loaded, from where the reader left it. */
export function play(track = AudioManager.getStatus().currentTrack) {
  if (!track) return
  load(track)
  const heard = memoryOf(track).listened[track.id]
  if (heard && !AudioManager.getStatus().currentTime) AudioManager.seek(heard)
  AudioManager.play()
}

export const pause = () => AudioManager.pause()

/** Moves within the track, never beyond its ends. */
export function seek(position: number) {
  const { duration } = AudioManager.getStatus()
  AudioManager.seek(Math.max(0, Math.min(position, duration)))
}

export const skip = (seconds: number) => seek(AudioManager.getStatus().currentTime + seconds)

export function setRate(rate: number) {
  AudioManager.setRate(rate)
  memoryOf(AudioManager.getStatus().currentTrack).setRate(rate)
}

AudioManager.store.subscribe((now, before) => {
  if (now.status === 'error' && before.status !== 'error') showBottomToast('No se pudo reproducir el audio.')
  if (!isOn(before) || isOn(now)) return

  // Where the reader stopped. Of a track that has been unloaded, only the status before still knows.
  const { currentTrack, currentTime, duration } = now.currentTrack === before.currentTrack ? now : before
  if (currentTrack && currentTime) memoryOf(currentTrack).updateProgress(currentTrack.id, currentTime, duration)
})
