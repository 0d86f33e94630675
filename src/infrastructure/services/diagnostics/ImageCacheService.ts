import { appState } from '@/platform/appState'
import type { AppStateName } from '@/platform/appState/types'
import { imageCache } from '@/platform/imageCache'
import { log } from '@/shared/lib/log'

const MIN_CLEANUP_INTERVAL = 60_000

/** Gives the pictures' memory back when the reader leaves the app, so that the system does not end it for want of any. */
export class ImageCacheService {
  private stopListening?: () => void
  private lastCleanupTime = 0

  initialize() {
    this.stopListening ??= appState.subscribe((state) => void this.handleAppStateChange(state))
  }

  cleanup() {
    this.stopListening?.()
    this.stopListening = undefined
  }

  async handleAppStateChange(state: AppStateName) {
    if (state === 'background') await this.clearMemoryCacheIfNeeded()
  }

  async clearMemoryCacheIfNeeded() {
    const now = Date.now()
    if (now - this.lastCleanupTime < MIN_CLEANUP_INTERVAL) return
    await this.clearMemoryCache()
    this.lastCleanupTime = now
  }

  async clearMemoryCache() {
    await imageCache
      .clearMemory()
      .catch((error: unknown) => log.warn('[ImageCacheService] Error clearing memory cache:', error))
  }

  async clearDiskCache() {
    await imageCache
      .clearDisk()
      .catch((error: unknown) => log.warn('[ImageCacheService] Error clearing disk cache:', error))
  }

  clearAllCaches = () => Promise.all([this.clearMemoryCache(), this.clearDiskCache()])
}

export const imageCacheService = new ImageCacheService()
