import { create } from 'zustand'
import type { AudioTrack } from '@/domain/entities/audio'
import { keepOnDevice } from '../common/keepOnDevice'
import { audioMemoryReaders, createAudioMemory, type AudioMemory } from './audioMemory'

interface PodcastAudioState extends AudioMemory {
  /** The episodes among which the player moves. */
  queue: AudioTrack[]
  /** These two govern articles read aloud as well. */
  isShuffled: boolean
  isRepeating: boolean
  setQueue: (queue: AudioTrack[]) => void
  toggleShuffle: () => void
  toggleRepeat: () => void
}

/** Podcasts. */
export const usePodcastAudioStore = create<PodcastAudioState>((set, get) => ({
  ...createAudioMemory(set, get),
  queue: [],
  isShuffled: false,
  isRepeating: false,
  setQueue: (queue) => set({ queue }),
  toggleShuffle: () => set({ isShuffled: !get().isShuffled }),
  toggleRepeat: () => set({ isRepeating: !get().isRepeating }),
}))

const isTrue = (stored: unknown) => stored === true

void keepOnDevice(usePodcastAudioStore, 'podcast-audio-storage', {
  ...audioMemoryReaders,
  isShuffled: isTrue,
  isRepeating: isTrue,
})
