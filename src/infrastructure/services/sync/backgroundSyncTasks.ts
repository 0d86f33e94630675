import { backgroundTasks } from '@/platform/backgroundTasks'
import { isFeatureEnabled } from '@/shared/config/featureFlags'
import { log } from '@/shared/lib/log'
import { runBackgroundSync } from './backgroundSyncWorker'

export const BASIC_BACKGROUND_SYNC_TASK = 'basic-background-sync'
export const ENHANCED_BACKGROUND_SYNC_TASK = 'enhanced-background-sync'

const TASKS = [
  [BASIC_BACKGROUND_SYNC_TASK, 'basic'],
  [ENHANCED_BACKGROUND_SYNC_TASK, 'enhanced'],
] as const
const MINIMUM_INTERVAL_MINUTES = 15

export function defineBackgroundSyncTasks() {
  for (const [name, mode] of TASKS) {
    backgroundTasks.define(name, async () => !(await runBackgroundSync(mode)).failed)
  }
}

export async function registerBackgroundSyncTasks() {
  if (!isFeatureEnabled('ENABLE_BACKGROUND_SYNC')) return
  defineBackgroundSyncTasks()
  for (const [name] of TASKS) {
    if (!(await backgroundTasks.isRegistered(name))) await backgroundTasks.register(name, MINIMUM_INTERVAL_MINUTES)
  }
}

export async function unregisterBackgroundSyncTasks() {
  for (const [name] of TASKS) if (await backgroundTasks.isRegistered(name)) await backgroundTasks.unregister(name)
}

export async function getBackgroundSyncAvailability() {
  try {
    return await backgroundTasks.getAvailability()
  } catch (error) {
    log.warn('[BackgroundSync] Failed to get background task status', error)
    return 'unavailable'
  }
}

// Those that an earlier start registered may be due as soon as this code is there.
defineBackgroundSyncTasks()
