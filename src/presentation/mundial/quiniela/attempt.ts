import { dialog } from '@/platform/dialog'

/** Whether the action succeeded. The reader is told when it did not. */
export async function attempt(action: () => Promise<unknown>, failure: string) {
  try {
    await action()
    return true
  } catch {
    dialog.alert('Error', failure)
    return false
  }
}
