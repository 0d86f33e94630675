import { createContext, useContext, type PropsWithChildren } from 'react'
import { modalManager } from './modalManager'

const { openPrompt, openPromptNow, closePrompt, dismissAll } = modalManager
const prompts = { openPrompt, openPromptNow, closePrompt, dismissAll }

const ModalManagerContext = createContext<typeof prompts | null>(null)

export function ModalManagerProvider({ children }: PropsWithChildren) {
  return <ModalManagerContext value={prompts}>{children}</ModalManagerContext>
}

export function useModalManager() {
  const value = useContext(ModalManagerContext)
  if (!value) throw new Error('useModalManager must be used within a ModalManagerProvider')
  return value
}
