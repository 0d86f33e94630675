import { create } from 'zustand'
import type { AudioSuggestedContext, AudioTrack } from '@/domain/entities/audio'
import { AUDIO_CONFIG } from '@/shared/config/audio'
import { keepOnDevice } from '../common/keepOnDevice'
import { createListened, readListened, readRate, type ListenedState } from './listened'
import { readSuggestedContext } from './suggestedContext'

interface PodcastAudioState extends ListenedState {
  /** The episode last chosen. */
  currentTrack: AudioTrack | null
  /** The episodes among which the player moves, and its place there. */
  queue: AudioTrack[]
  currentIndex: number
  playbackRate: number
  /** These two govern articles read aloud as well. */
  isShuffled: boolean
  isRepeating: boolean
  suggestedContext: AudioSuggestedContext | null
  setCurrentTrack: (track: AudioTrack) => void
  setQueue: (queue: AudioTrack[]) => void
  setCurrentIndex: (index: number) => void
  /** Shuffled, any other. While repeating, the first follows the last. */
  getNextTrack: () => AudioTrack | null
  getPrevTrack: () => AudioTrack | null
  setPlaybackRate: (rate: number) => void
  toggleShuffle: () => void
  toggleRepeat: () => void
  setSuggestedContext: (context: AudioSuggestedContext) => void
}

/** Podcasts. */
export const usePodcastAudioStore = create<PodcastAudioState>((set, get) => ({
  ...createListened(set, get),
  currentTrack: null,
  queue: [],
  currentIndex: 0,
  playbackRate: AUDIO_CONFIG.DEFAULT_RATE,
  isShuffled: false,
  isRepeating: false,
  suggestedContext: null,
  setCurrentTrack: (currentTrack) => set({ currentTrack }),
  setQueue: (queue) => set({ queue, currentIndex: 0 }),
  setCurrentIndex: (currentIndex) => set({ currentIndex }),
  getNextTrack() {
    const { queue, currentIndex, isShuffled, isRepeating } = get()
    if (isShuffled && queue.length > 1) return otherThan(queue, currentIndex)
    return queue[currentIndex + 1] ?? (isRepeating || isShuffled ? queue[0] : null) ?? null
  },
  getPrevTrack: () => get().queue[get().currentIndex - 1] ?? null,
  setPlaybackRate: (playbackRate) => set({ playbackRate }),
  toggleShuffle: () => set({ isShuffled: !get().isShuffled }),
  toggleRepeat: () => set({ isRepeating: !get().isRepeating }),
  setSuggestedContext: (suggestedContext) => set({ suggestedContext }),
}))

/** Any track but the one at this place. */
export function otherThan(tracks: AudioTrack[], index: number) {
  const others = tracks.filter((_, i) => i !== index)
  return others[Math.floor(Math.random() * others.length)] ?? null
}

const isTrue = (stored: unknown) => stored === true

export const podcastAudioRestored = keepOnDevice(usePodcastAudioStore, AUDIO_CONFIG.STORAGE_KEYS.PODCAST_AUDIO, {
  listened: readListened,
  playbackRate: readRate,
  isShuffled: isTrue,
  isRepeating: isTrue,
  suggestedContext: readSuggestedContext,
})
