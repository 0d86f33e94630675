import { keyValue } from '@/platform/keyValue'
import { log } from '@/shared/lib/log'
import { useNotificationInboxStore } from './useNotificationInboxStore'

const PROBE_KEY = '__notification_inbox_health_check__'

/** Finds out whether the device gives back what is written, so that the inbox can warn the reader. */
export async function checkStorageHealth() {
  const probe = JSON.stringify({ test: true, timestamp: Date.now() })
  let isHealthy = false
  try {
    await keyValue.setItem(PROBE_KEY, probe)
    isHealthy = (await keyValue.getItem(PROBE_KEY)) === probe
    await keyValue.removeItem(PROBE_KEY)
  } catch (error) {
    log.error('[NotificationInbox] Storage health check error:', error)
  }
  if (!isHealthy) useNotificationInboxStore.setState({ storageHealthy: false })
}
