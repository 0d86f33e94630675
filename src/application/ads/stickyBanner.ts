import type { AdSize } from '@/platform/ads/types'

const WIDE_ENOUGH = 360

export const AD_LABEL_HEIGHT = 18

/** The ad that fits the window, and the room that it takes with its label. */
export const stickyBannerFor = (windowWidth: number): { size: AdSize; height: number } =>
  windowWidth >= WIDE_ENOUGH
    ? { size: 'LARGE_BANNER', height: 100 + AD_LABEL_HEIGHT }
    : { size: 'BANNER', height: 50 + AD_LABEL_HEIGHT }
