import { modalManager } from '@/application/overlays/modalManager'
import { handleExternalNavigation } from '@/presentation/navigation/specialNavigationHandlers'

/** Asks before a web page in the app opens another app. A page may try again and again: there is one question at a time. */
export function askToLeave(address: string) {
  if (modalManager.getSnapshot().prompts.length === 0) handleExternalNavigation(address, modalManager.openPrompt)
}
