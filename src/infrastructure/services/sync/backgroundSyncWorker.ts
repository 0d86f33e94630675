import { keyValue } from '@/platform/keyValue'
import { safeAsyncStorage } from '@/infrastructure/storage/safeAsyncStorage'
import { isFeatureEnabled } from '@/shared/config/featureFlags'
import { log } from '@/shared/lib/log'
import { decodeJson, readRecord } from '@/shared/utils/read'
import { networkStateService, type ConnectionStrength } from './NetworkStateService'
import {
  BASIC_LAST_SYNC_KEY,
  BASIC_SYNC_QUEUE_KEY,
  ENHANCED_LAST_SYNC_KEY,
  ENHANCED_SYNC_QUEUE_KEY,
  NETWORK_SYNC_CONFIG_KEY,
  readQueue,
  settleQueue,
  SYNC_FAILURES_KEY,
  type SyncMutation,
} from './syncQueue'

type Mode = 'basic' | 'enhanced'
type Reason = 'feature-disabled' | 'no-queue' | 'no-network' | 'no-eligible-work' | 'worker-error'

export interface BackgroundSyncResult {
  mode: Mode
  processedCount: number
  failedCount: number
  skippedCount: number
  hadWork: boolean
  failed: boolean
  reason?: Reason
}

export interface EnhancedSyncMutation extends SyncMutation {
  priority: 'critical' | 'high' | 'medium' | 'low'
  /** "wifi", "highQuality", or anything else for any connection. */
  networkRequirement: string
  nextRetryAt?: number
  lastAttempt?: number
}

export const DEFAULT_NETWORK_CONFIG = {
  enabledOnCellular: true,
  enabledOnLimitedData: false,
  maxRetriesOnPoorConnection: 2,
  batchSizeByConnectionType: { excellent: 10, good: 7, moderate: 5, poor: 2 } as Partial<
    Record<ConnectionStrength, number>
  >,
  retryDelayByConnectionType: { excellent: 1000, good: 2000, moderate: 5000, poor: 10_000 } as Partial<
    Record<ConnectionStrength, number>
  >,
}

const KNOWN_TYPES = ['like', 'bookmark', 'share', 'comment']
const PRIORITIES = { critical: 4, high: 3, medium: 2, low: 1 }
const MAX_FAILURES = 100

const nothing = (mode: Mode, reason: Reason, failed = false): BackgroundSyncResult => ({
  mode,
  processedCount: 0,
  failedCount: failed ? 1 : 0,
  skippedCount: 0,
  hadWork: false,
  failed,
  reason,
})

/** Works off what the reader did without a connection. Never rejects. */
export async function runBackgroundSync(mode: Mode): Promise<BackgroundSyncResult> {
  if (!isFeatureEnabled('ENABLE_BACKGROUND_SYNC')) return nothing(mode, 'feature-disabled')
  try {
    return await (mode === 'enhanced' ? runEnhancedBackgroundSync() : runBasicBackgroundSync())
  } catch (error) {
    log.error('[BackgroundSync] Worker failed', error)
    return nothing(mode, 'worker-error', true)
  }
}

async function runBasicBackgroundSync(): Promise<BackgroundSyncResult> {
  const queue = await readQueue(BASIC_SYNC_QUEUE_KEY)
  if (!queue.length) return nothing('basic', 'no-queue')
  const worked = new Map<string, SyncMutation | null>()
  let processedCount = 0
  for (const entry of queue) {
    const isDone = KNOWN_TYPES.includes(entry.type)
    const retryCount = entry.retryCount + 1
    if (isDone) processedCount++
    worked.set(entry.id, isDone || retryCount >= entry.maxRetries ? null : { ...entry, retryCount })
  }
  await settleQueue(BASIC_SYNC_QUEUE_KEY, worked)
  await safeAsyncStorage.setItem(BASIC_LAST_SYNC_KEY, String(Date.now()))
  const failedCount = [...worked.values()].filter(Boolean).length
  return { mode: 'basic', processedCount, failedCount, skippedCount: 0, hadWork: true, failed: false }
}

async function runEnhancedBackgroundSync(): Promise<BackgroundSyncResult> {
  const { isConnected, type, strength, isExpensive } = networkStateService.getStatus()
  if (!isConnected) return nothing('enhanced', 'no-network', true)
  const rules: typeof DEFAULT_NETWORK_CONFIG = {
    ...DEFAULT_NETWORK_CONFIG,
    ...readRecord(decodeJson(await keyValue.getItem(NETWORK_SYNC_CONFIG_KEY))),
  }
  const isBarred = (isExpensive && !rules.enabledOnLimitedData) || (type === 'cellular' && !rules.enabledOnCellular)
  if (isBarred) return nothing('enhanced', 'no-eligible-work')
  const queue = await readQueue<EnhancedSyncMutation>(ENHANCED_SYNC_QUEUE_KEY)
  if (!queue.length) return nothing('enhanced', 'no-queue')

  const eligible = queue.filter(
    ({ nextRetryAt = 0, networkRequirement }) =>
      nextRetryAt <= Date.now() &&
      (networkRequirement !== 'wifi' || type === 'wifi') &&
      (networkRequirement !== 'highQuality' || strength === 'excellent' || strength === 'good'),
  )
  if (!eligible.length) {
    return { ...nothing('enhanced', 'no-eligible-work'), skippedCount: queue.length, hadWork: true }
  }
  const taken = eligible
    .sort((a, b) => PRIORITIES[b.priority] - PRIORITIES[a.priority] || a.timestamp - b.timestamp)
    .slice(0, rules.batchSizeByConnectionType[strength] ?? 3)

  const worked = new Map<string, EnhancedSyncMutation | null>()
  const failures: EnhancedSyncMutation[] = []
  for (const entry of taken) {
    try {
      await simulateRequest(strength)
      worked.set(entry.id, null)
    } catch (error) {
      log.error(`[EnhancedBackgroundSync] Failed to process mutation ${entry.id}`, error)
      const now = Date.now()
      const delay = rules.retryDelayByConnectionType[strength] ?? 5000
      const failed = {
        ...entry,
        retryCount: entry.retryCount + 1,
        lastAttempt: now,
        nextRetryAt: now + delay * 2 ** entry.retryCount,
      }
      const isLast = failed.retryCount >= failed.maxRetries
      if (isLast) failures.push(failed)
      worked.set(entry.id, isLast ? null : failed)
    }
  }
  await settleQueue(ENHANCED_SYNC_QUEUE_KEY, worked)
  await keepFailures(failures)
  const processedCount = taken.length - [...worked.values()].filter(Boolean).length - failures.length
  const last = { processedCount, failedCount: failures.length, networkType: type, networkStrength: strength }
  await safeAsyncStorage.setItem(ENHANCED_LAST_SYNC_KEY, JSON.stringify({ timestamp: Date.now(), ...last }))
  return {
    mode: 'enhanced',
    processedCount,
    failedCount: failures.length,
    skippedCount: queue.length - taken.length,
    hadWork: true,
    failed: false,
  }
}

async function keepFailures(failures: EnhancedSyncMutation[]) {
  if (!failures.length) return
  const before = await readQueue<EnhancedSyncMutation>(SYNC_FAILURES_KEY).catch(() => [])
  await safeAsyncStorage.setItem(SYNC_FAILURES_KEY, JSON.stringify([...before, ...failures].slice(-MAX_FAILURES)))
}

/** No server takes these entries yet: this takes its time and its failures as one would. */
async function simulateRequest(strength: ConnectionStrength) {
  const isPoor = strength === 'poor'
  await new Promise((resolve) => setTimeout(resolve, isPoor ? 2000 : 500))
  if (isPoor && Math.random() < 0.3) throw new Error('Network timeout on poor connection')
}
