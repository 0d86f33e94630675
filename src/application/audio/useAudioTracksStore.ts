import { create } from 'zustand'
import type { AudioTrack } from '@/domain/entities/audio'
import type { NotaSummary } from '@/domain/entities/nota'

interface AudioTracksState {
  /** What can be listened to, by the path of the screen that offers it. */
  queues: Record<string, { name: string; tracks: AudioTrack[]; total: number; offset: number }>
  activeSectionPath: string | null
  setSectionQueue: (path: string, name: string, tracks: AudioTrack[], total: number, offset: number) => void
  setActiveSectionPath: (path: string) => void
  clearActiveQueue: () => void
  setAudioFetchError: (hasFailed: boolean) => void
  setSectionFetchError: (path: string, hasFailed: boolean) => void
  setHomeQueueFromCards: (notas: NotaSummary[]) => void
}

/** The queues of articles read aloud. Nothing plays them, or looks for more, until the app has a player. */
export const useAudioTracksStore = create<AudioTracksState>((set) => ({
  queues: {},
  activeSectionPath: null,
  setSectionQueue: (path, name, tracks, total, offset) =>
    set(({ queues }) => ({ queues: { ...queues, [path]: { name, tracks, total, offset } } })),
  setActiveSectionPath: (activeSectionPath) => set({ activeSectionPath }),
  clearActiveQueue: () => set({ activeSectionPath: null }),
  setAudioFetchError() {},
  setSectionFetchError() {},
  setHomeQueueFromCards() {},
}))
