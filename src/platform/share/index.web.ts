import { clipboard } from '../clipboard'
import type { Share } from './types'

export const share: Share = {
  async share({ title, message, url }) {
    // Not in every browser, and never on a page served over plain http.
    if (!('share' in navigator)) {
      await clipboard.setText(url)
      return { channel: 'copy-link', status: 'success' }
    }
    try {
      await navigator.share({ title, text: message })
      return { channel: 'system-sheet', status: 'success' }
    } catch (error) {
      // The reader has closed the panel, or tapped again while it is open.
      if (!['AbortError', 'InvalidStateError'].includes((error as Error).name)) throw error
      return { channel: 'system-sheet', status: 'cancel' }
    }
  },
}
