import { create } from 'zustand'
import { isKestramo } from '@/shared/utils/isKestramo'

interface KestramoState {
  /** The reader is in the premium section, so bars and sheets are dark. */
  isInKestramo: boolean
  currentContentRestriction?: string
  setContentRestriction: (contentRestriction?: string) => void
  reset: () => void
}

export const useKestramoStore = create<KestramoState>((set, get) => ({
  isInKestramo: false,

  setContentRestriction(contentRestriction) {
    // Every screen sets or resets the mode when it gains focus; only a change is worth telling.
    if (contentRestriction === get().currentContentRestriction) return
    set({ isInKestramo: isKestramo(contentRestriction), currentContentRestriction: contentRestriction })
  },

  reset: () => get().setContentRestriction(undefined),
}))
