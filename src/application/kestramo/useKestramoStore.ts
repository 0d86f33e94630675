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

function readFront() {
  const isInKestramo = frontValue('look')(useFrameStore.getState()) === 'kestramo'
  return { isInKestramo, currentContentRestriction: isInKestramo ? 'restringido' : undefined }
}

/** The premium mode, as the screen in front has it. */
export const useKestramoStore = create<KestramoState>((_set, get) => ({
  ...readFront(),
  setContentRestriction: (contentRestriction) =>
    setFrame(useFrameStore.getState().front.key, { look: isKestramo(contentRestriction) ? 'kestramo' : 'default' }),
  reset: () => get().setContentRestriction(undefined),
}))

useFrameStore.subscribe(() => {
  const front = readFront()
  if (front.isInKestramo !== useKestramoStore.getState().isInKestramo) useKestramoStore.setState(front)
})
