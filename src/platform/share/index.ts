import { Share as SystemSheet } from 'react-native'
import type { Share } from './types'

export const share: Share = {
  async share({ title, message, url }) {
    const { action } = await SystemSheet.share({ title, message, url }, { subject: title, dialogTitle: title })
    return { channel: 'system-sheet', status: action === SystemSheet.dismissedAction ? 'cancel' : 'success' }
  },
}
