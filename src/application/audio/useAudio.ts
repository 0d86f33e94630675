import { create } from 'zustand'
import type { AudioPlaybackStatus, AudioSuggestedContext, AudioTrack } from '@/domain/entities/audio'
import { AudioManager } from '@/infrastructure/services/audio/AudioManager'
import { AUDIO_CONFIG } from '@/shared/config/audio'
import { showBottomToast } from '@/shared/utils/showBottomToast'
import { useAudioPlayerModalStore } from './useAudioPlayerModalStore'
import { audioTracksRestored, useAudioTracksStore } from './useAudioTracksStore'
import { podcastAudioRestored, usePodcastAudioStore } from './usePodcastAudioStore'

interface Audio extends AudioPlaybackStatus {
  /** From 0 to 1. */
  progress: number
  suggestedContext: AudioSuggestedContext | null
  isShuffled: boolean
  isRepeating: boolean
  /** Has a track ready where the reader left it, at the speed that the reader likes for its kind. */
  loadTrack: (track: AudioTrack) => Promise<void>
  play: () => void
  pause: () => void
  stop: () => Promise<void>
  /** Moves within the track, never beyond its ends. */
  seek: (position: number) => Promise<void>
  skipForward: () => void
  skipBackward: () => void
  setRate: (rate: number) => void
  /** These two make the queue's next or last track ready, if there is one. */
  nextTrack: () => Promise<void>
  prevTrack: () => Promise<void>
  toggleShuffle: () => void
  toggleRepeat: () => void
  unload: () => void
}

const { SKIP_SECONDS } = AUDIO_CONFIG
const KEEP_EVERY_SECONDS = 15

const isPodcast = (track: AudioTrack | null) => track?.domain === 'podcast'
const listenedOf = (track: AudioTrack) => (isPodcast(track) ? usePodcastAudioStore : useAudioTracksStore).getState()

const snapshot = () => {
  const status = AudioManager.getStatus()
  const { currentTrack, currentTime, duration } = status
  const podcasts = usePodcastAudioStore.getState()
  const { isShuffled, isRepeating } = podcasts
  const { suggestedContext } = isPodcast(currentTrack) ? podcasts : useAudioTracksStore.getState()
  return { ...status, progress: duration ? currentTime / duration : 0, suggestedContext, isShuffled, isRepeating }
}

/**
 * The player for everything on screen. It tells its position several times a second, so a component had better select
 * what it draws.
 */
export const useAudio = create<Audio>((_, get) => ({
  ...snapshot(),

  async loadTrack(track) {
    if (track.id === get().currentTrack?.id) return
    const heard = listenedOf(track).listened[track.id]
    void AudioManager.load({ ...track, duration: track.duration || heard?.duration || 0 })
    takeUp()
  },
  play: () => AudioManager.play(),
  pause: () => AudioManager.pause(),
  stop: () => AudioManager.stop(),
  async seek(position) {
    void AudioManager.seek(Math.max(0, Math.min(position, get().duration)))
    const { currentTrack, currentTime, duration } = get()
    // Only sound that is heard tells its place by itself. Before its length is known, there is none to choose.
    if (!currentTrack || !duration || isOn(get())) return
    listenedOf(currentTrack).updateProgress(currentTrack.id, currentTime, duration)
  },
  skipForward: () => get().seek(get().currentTime + SKIP_SECONDS),
  skipBackward: () => get().seek(get().currentTime - SKIP_SECONDS),
  setRate(rate) {
    AudioManager.setRate(rate)
    if (isPodcast(get().currentTrack)) usePodcastAudioStore.getState().setPlaybackRate(rate)
    else useAudioTracksStore.getState().setPreferredRate(rate)
  },
  nextTrack: () => move('getNextTrack'),
  prevTrack: () => move('getPrevTrack'),
  toggleShuffle: () => usePodcastAudioStore.getState().toggleShuffle(),
  toggleRepeat: () => usePodcastAudioStore.getState().toggleRepeat(),
  unload: () => AudioManager.unload(),
}))

/** Puts a track that has not begun where the reader left it, at the speed for its kind. */
function takeUp() {
  const { currentTrack, currentTime, status } = AudioManager.getStatus()
  if (!currentTrack || currentTime || status !== 'stopped') return
  const heard = listenedOf(currentTrack).listened[currentTrack.id]
  if (heard && !heard.isListened) void AudioManager.seek(heard.lastPosition)
  const { playbackRate } = usePodcastAudioStore.getState()
  AudioManager.setRate(isPodcast(currentTrack) ? playbackRate : useAudioTracksStore.getState().uiPrefs.preferredRate)
  refresh()
}

async function move(neighbour: 'getNextTrack' | 'getPrevTrack') {
  const { currentTrack } = AudioManager.getStatus()
  if (!currentTrack) return
  const podcasts = usePodcastAudioStore.getState()
  const articles = useAudioTracksStore.getState()
  const [store, queue] = isPodcast(currentTrack)
    ? [podcasts, podcasts.queue]
    : [articles, articles.getActiveQueue()?.tracks ?? []]
  const track = store[neighbour]()
  if (!track) return
  store.setCurrentIndex(queue.indexOf(track))
  await AudioManager.replaceSource(track)
}

const refresh = () => useAudio.setState(snapshot())
AudioManager.on('trackChange', refresh)
AudioManager.on('state', refresh)
AudioManager.on('progress', refresh)
AudioManager.on('error', () => {
  // The full player, a podcast's only place, says so itself. A toast would cover its button.
  if (isPodcast(AudioManager.getStatus().currentTrack) || useAudioPlayerModalStore.getState().isVisible) return
  showBottomToast('No se pudo reproducir el audio.')
})
usePodcastAudioStore.subscribe(refresh)
useAudioTracksStore.subscribe(refresh)

// An article that the device holds may be ready before the device has told how far it was heard.
void Promise.all([audioTracksRestored, podcastAudioRestored]).then(takeUp)

/** Sound is heard, or is on its way. */
export const isOn = ({ isPlaying, isLoading }: AudioPlaybackStatus) => isPlaying || isLoading

const partOf = ({ currentTime }: AudioPlaybackStatus) => Math.floor(currentTime / KEEP_EVERY_SECONDS)

// Where the reader stopped. Of a track that has been unloaded, only the status before still knows. A phone whose battery
// ends, or a page that is closed, stops without a word.
useAudio.subscribe((now, before) => {
  const hasStopped = isOn(before) && !isOn(now)
  if (!hasStopped && !(now.isPlaying && partOf(now) !== partOf(before))) return
  const { currentTrack, currentTime, duration } = now.currentTrack === before.currentTrack ? now : before
  if (currentTrack && currentTime) listenedOf(currentTrack).updateProgress(currentTrack.id, currentTime, duration)
})
