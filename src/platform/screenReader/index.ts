import { AccessibilityInfo } from 'react-native'
import type { ScreenReader } from './types'

export const screenReader: ScreenReader = {
  isEnabled: () => AccessibilityInfo.isScreenReaderEnabled(),
  subscribe(listener) {
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', listener)
    return () => subscription.remove()
  },
  announce: (message) => AccessibilityInfo.announceForAccessibility(message),
  focus: (element) => AccessibilityInfo.sendAccessibilityEvent(element, 'focus'),
}
