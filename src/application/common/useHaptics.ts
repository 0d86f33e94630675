import { haptics } from '@/platform/haptics'
import { featureFlags } from '@/shared/config/featureFlags'

export type HapticKind = 'light' | 'medium' | 'heavy' | 'success' | 'warning' | 'error'

async function trigger(kind: HapticKind, { delay = 0 } = {}) {
  if (!featureFlags.ENABLE_HAPTICS) return
  try {
    if (delay) await new Promise((resolve) => setTimeout(resolve, delay))
    if (kind === 'success' || kind === 'warning' || kind === 'error') await haptics.notification(kind)
    else await haptics.impact(kind)
  } catch {
    // Not every device can.
  }
}

const actions = {
  trigger,
  navigation: () => trigger('light'),
  selection: () => trigger('light'),
  action: () => trigger('medium'),
  success: () => trigger('success'),
  error: () => trigger('error'),
  warning: () => trigger('warning'),
  isEnabled: featureFlags.ENABLE_HAPTICS,
}

/** What the reader feels under the finger. None of it rejects. */
export const useHaptics = () => actions

export default useHaptics

/** What `trigger` takes for each kind of touch. */
export const HAPTIC_PRESETS = {
  NAVIGATION: { intensity: 'light' },
  BUTTON_PRESS: { intensity: 'medium' },
  SWIPE_ACTION: { intensity: 'light', delay: 50 },
  PULL_REFRESH: { intensity: 'medium' },
  SUCCESS_FEEDBACK: { intensity: 'success' },
  ERROR_FEEDBACK: { intensity: 'error', delay: 100 },
  LONG_PRESS: { intensity: 'heavy' },
} satisfies Record<string, { intensity: HapticKind; delay?: number }>
