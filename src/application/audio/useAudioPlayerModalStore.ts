import { create } from 'zustand'
import { audioLog } from '@/shared/lib/audioLog'

interface AudioPlayerModalState {
  isVisible: boolean
  open: () => void
  close: () => void
}

/** Whether the full player lies over the app. */
export const useAudioPlayerModalStore = create<AudioPlayerModalState>((set, get) => ({
  isVisible: false,
  open() {
    audioLog('[AudioModal] open')
    set({ isVisible: true })
  },
  close() {
    audioLog('[AudioModal] close — was visible:', get().isVisible)
    set({ isVisible: false })
  },
}))
