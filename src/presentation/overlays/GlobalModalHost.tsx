import { useEffect, useSyncExternalStore } from 'react'
import { modalManager } from '@/application/overlays/modalManager'
import { scheduleIdleTask } from '@/shared/utils/scheduleIdleTask'
import { overlayOnDemand } from './overlayOnDemand'

const loadPromptModal = () => import('./PromptModal').then((unit) => unit.PromptModal)
const PromptModal = overlayOnDemand(loadPromptModal)

/** Shows the prompts one at a time, oldest first. */
export function GlobalModalHost() {
  const { prompts } = useSyncExternalStore(modalManager.subscribe, modalManager.getSnapshot)
  const [prompt] = prompts

  // A question must also appear when the connection is gone, so its code is fetched before anybody asks.
  useEffect(() => {
    const task = scheduleIdleTask(() => void loadPromptModal().catch(() => {}), { timeout: 5000 })
    return () => task.cancel()
  }, [])

  if (!prompt) return null
  return (
    <PromptModal key={prompt.id} visible prompt={prompt} onRequestClose={() => modalManager.closePrompt(prompt.id)} />
  )
}
