import { keyValue } from '@/platform/keyValue'
import { errorText } from '@/shared/utils/errorText'

const PROBE_KEY = '__notification_inbox_health_check__'

export interface InboxStorageHealth {
  healthy: boolean
  canRead: boolean
  canWrite: boolean
  errorMessage?: string
}

/** Whether the device gives back what is written, so that the inbox can warn the reader. Never rejects. */
export async function checkStorageHealth(): Promise<InboxStorageHealth> {
  const probe = JSON.stringify({ test: true, timestamp: Date.now() })
  const found = { canRead: false, canWrite: false }
  let errorMessage: string | undefined
  try {
    await keyValue.setItem(PROBE_KEY, probe)
    found.canWrite = true
    found.canRead = (await keyValue.getItem(PROBE_KEY)) === probe
    await keyValue.removeItem(PROBE_KEY)
  } catch (error) {
    console.error('❌ [NotificationInbox] Storage health check error:', error)
    errorMessage = errorText(error)
  }
  return { ...found, healthy: found.canRead && found.canWrite, ...(errorMessage && { errorMessage }) }
}
