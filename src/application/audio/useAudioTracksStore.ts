import { create } from 'zustand'
import type { AudioTrack } from '@/domain/entities/audio'
import { readNumber, readRecord } from '@/shared/utils/read'
import { keepOnDevice } from '../common/keepOnDevice'
import { audioMemoryReaders, createAudioMemory, type AudioMemory } from './audioMemory'

/** Where the reader put the floating button: its side, and its top edge as a share of the window's height. */
export interface FabPosition {
  dock: 'left' | 'right'
  relativeY: number
}

interface AudioTracksState extends AudioMemory {
  /** The articles that can be listened to, by the path under which a screen offers them. */
  queues: Record<string, AudioTrack[] | undefined>
  fabPosition: FabPosition
  setSectionQueue: (path: string, tracks: AudioTrack[]) => void
  setFABPosition: (position: FabPosition) => void
}

/** Articles read aloud. */
export const useAudioTracksStore = create<AudioTracksState>((set, get) => ({
  ...createAudioMemory(set, get),
  queues: {},
  fabPosition: { dock: 'right', relativeY: 0.7 },
  setSectionQueue: (path, tracks) => set({ queues: { ...get().queues, [path]: tracks } }),
  setFABPosition: (fabPosition) => set({ fabPosition }),
}))

void keepOnDevice(useAudioTracksStore, 'nota-audio-storage', {
  ...audioMemoryReaders,
  fabPosition(stored): FabPosition | null {
    const { dock, relativeY } = readRecord(stored)
    const y = readNumber(relativeY)
    return y === undefined ? null : { dock: dock === 'left' ? 'left' : 'right', relativeY: Math.min(1, Math.max(0, y)) }
  },
})
