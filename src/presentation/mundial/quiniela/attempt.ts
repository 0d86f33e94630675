import { followReader } from '@/application/cuenta/readerChange'
import { dialog } from '@/platform/dialog'
import { UNSAVED } from './UnsavedNotice'

/** Whether the action succeeded. The reader is told when it did not: that it came too late, or how to go on. */
export async function attempt(action: () => Promise<unknown>, failure: string, isTooLate = () => false) {
  const isSameReader = followReader()
  try {
    await action()
    return true
  } catch {
    if (isTooLate()) dialog.alert('Predicciones cerradas', UNSAVED)
    // A session that has ended says so itself.
    else if (isSameReader()) dialog.alert('Error', failure)
    return false
  }
}
