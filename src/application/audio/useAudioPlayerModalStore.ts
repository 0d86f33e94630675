import { create } from 'zustand'

interface AudioPlayerModalState {
  isVisible: boolean
  open: () => void
  close: () => void
}

/** Whether the full player lies over the app. */
export const useAudioPlayerModalStore = create<AudioPlayerModalState>((set) => ({
  isVisible: false,
  open: () => set({ isVisible: true }),
  close: () => set({ isVisible: false }),
}))
