import { create } from 'zustand'
import { frontValue, setFrame, useFrameStore } from '@/application/layout/screenFrame'
import { isKestramo } from '@/shared/utils/isKestramo'

interface KestramoState {
  /** The reader is in the premium section, so bars and sheets are dark. */
  isInKestramo: boolean
  currentContentRestriction?: string
  /** Screens say what they want with `useScreenFrame`; this serves code that stands outside them. */
  setContentRestriction: (contentRestriction?: string) => void
  reset: () => void
}

/** The premium mode, as the screen in front has it. */
export const useKestramoStore = create<KestramoState>((_set, get) => ({
  isInKestramo: false,
  setContentRestriction: (contentRestriction) =>
    setFrame(useFrameStore.getState().front.key, { look: isKestramo(contentRestriction) ? 'kestramo' : 'default' }),
  reset: () => get().setContentRestriction(undefined),
}))

useFrameStore.subscribe((frames) => {
  const isInKestramo = frontValue('look')(frames) === 'kestramo'
  if (isInKestramo === useKestramoStore.getState().isInKestramo) return
  useKestramoStore.setState({ isInKestramo, currentContentRestriction: isInKestramo ? 'restringido' : undefined })
})
