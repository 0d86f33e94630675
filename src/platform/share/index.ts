import { Share as SystemSheet } from 'react-native'
import type { Share } from './types'

/** As long as the sheet may take to cover the button. Android tells only that it opens. */
const OPENING_MS = 1000

let isOpening = false

export const share: Share = {
  async share({ title, message, url }) {
    // The second tap of a double tap would open a second sheet.
    if (isOpening) return { channel: 'system-sheet', status: 'cancel' }
    isOpening = true
    setTimeout(() => (isOpening = false), OPENING_MS)
    const { action } = await SystemSheet.share({ title, message, url }, { subject: title, dialogTitle: title })
    return { channel: 'system-sheet', status: action === SystemSheet.dismissedAction ? 'cancel' : 'success' }
  },
}
