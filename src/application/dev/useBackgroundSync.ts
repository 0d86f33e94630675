import { useQueryClient } from '@tanstack/react-query'
import { useEffect } from 'react'
import { backgroundTasks } from '@/platform/backgroundTasks'
import { keyValue } from '@/platform/keyValue'
import {
  BASIC_BACKGROUND_SYNC_TASK,
  getBackgroundSyncAvailability,
  registerBackgroundSyncTasks,
} from '@/infrastructure/services/sync/backgroundSyncTasks'
import { runBackgroundSync } from '@/infrastructure/services/sync/backgroundSyncWorker'
import {
  BASIC_LAST_SYNC_KEY,
  BASIC_SYNC_QUEUE_KEY,
  readQueue,
  type SyncMutation,
} from '@/infrastructure/services/sync/syncQueue'
import { safeAsyncStorage } from '@/infrastructure/storage/safeAsyncStorage'
import { isFeatureEnabled } from '@/shared/config/featureFlags'
import { log } from '@/shared/lib/log'

export interface SyncStatus {
  pendingCount: number
  lastSync: number | null
  isRunning: boolean
  /** Entries that used up their tries. */
  failures: SyncMutation[]
}

export const NO_SYNC_STATUS: SyncStatus = { pendingCount: 0, lastSync: null, isRunning: false, failures: [] }

const isEnabled = isFeatureEnabled('ENABLE_BACKGROUND_SYNC')

const operations = {
  isEnabled,

  async addToSyncQueue(mutation: { type: string; maxRetries?: number }) {
    if (!isEnabled) return
    try {
      const timestamp = Date.now()
      const entry = {
        ...mutation,
        id: `${mutation.type}_${timestamp}_${Math.random()}`,
        timestamp,
        retryCount: 0,
        maxRetries: mutation.maxRetries || 3,
      }
      const queue = await readQueue(BASIC_SYNC_QUEUE_KEY)
      await safeAsyncStorage.setItem(BASIC_SYNC_QUEUE_KEY, JSON.stringify([...queue, entry]))
    } catch (error) {
      log.error('[BackgroundSync] Failed to add to queue', error)
    }
  },

  async getSyncStatus(): Promise<SyncStatus> {
    try {
      const queue = await readQueue(BASIC_SYNC_QUEUE_KEY)
      const lastSync = Number(await keyValue.getItem(BASIC_LAST_SYNC_KEY)) || null
      const failures = queue.filter(({ retryCount, maxRetries }) => retryCount >= maxRetries)
      return { pendingCount: queue.length, lastSync, isRunning: false, failures }
    } catch (error) {
      log.error('[BackgroundSync] Failed to get status', error)
      return NO_SYNC_STATUS
    }
  },

  async clearSyncQueue() {
    if (!(await safeAsyncStorage.removeItem(BASIC_SYNC_QUEUE_KEY))) log.warn('[BackgroundSync] Failed to clear queue')
  },

  async getBackgroundFetchStatus() {
    try {
      const isRegistered = await backgroundTasks.isRegistered(BASIC_BACKGROUND_SYNC_TASK)
      return { status: await getBackgroundSyncAvailability(), isRegistered, isEnabled }
    } catch (error) {
      log.error('[BackgroundSync] Failed to get status', error)
      return { status: 'unavailable', isRegistered: false, isEnabled: false }
    }
  },
}

/** The queue of what the reader did without a connection. Whoever uses it has the system work it off from then on. */
export function useBackgroundSync() {
  const client = useQueryClient()

  useEffect(() => {
    registerBackgroundSyncTasks().catch((error: unknown) => log.error('[BackgroundSync] Failed to initialize', error))
  }, [])

  return {
    ...operations,
    /** Whether anything was worked off. */
    async triggerManualSync() {
      const { processedCount } = await runBackgroundSync('basic')
      if (processedCount) await client.invalidateQueries()
      return processedCount > 0
    },
  }
}
