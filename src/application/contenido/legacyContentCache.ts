import { safeAsyncStorage } from '@/infrastructure/storage/safeAsyncStorage'
import { log } from '@/shared/lib/log'

/** Content that earlier versions of the app kept. The menus' keys look alike but hold a colon. */
export const isLegacyContentCacheKey = (key: string) =>
  /^(collections-store|sections-store|collection_[\w-]+|section_[A-Za-z\d-]+)$/.test(key)

export const getLegacyContentCacheKeys = (keys: string[]) => keys.filter(isLegacyContentCacheKey)

async function removeLegacyKeys() {
  const keys = getLegacyContentCacheKeys(await safeAsyncStorage.getAllKeys())
  await Promise.all(keys.map(safeAsyncStorage.removeItem))
  if (keys.length) log.info('[contentLegacyCacheCleanup] removed legacy content cache', { count: keys.length })
  return keys
}

let running: Promise<string[]> | undefined

/** Gives the keys it removed. */
export function cleanupLegacyContentCache() {
  running ??= removeLegacyKeys().finally(() => {
    running = undefined
  })
  return running
}
