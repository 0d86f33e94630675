import { useEffect, useState, type RefObject } from 'react'
import type { TextStyle, View } from 'react-native'
import { navigationA11yService as service } from '@/infrastructure/services/accessibility/NavigationAccessibilityService'

interface NavigationAccessibilityOptions {
  announceScreenChanges?: boolean
  announceTabChanges?: boolean
  manageFocus?: boolean
  /** Screens with the same id take each other's updates. */
  listenerId?: string
}

/** What the reader's phone asks for, and how a screen speaks to its screen reader. */
export function useNavigationAccessibility({
  announceScreenChanges = true,
  announceTabChanges = true,
  manageFocus = true,
  listenerId = 'default',
}: NavigationAccessibilityOptions = {}) {
  const [state, setState] = useState(service.getAccessibilityState)

  useEffect(() => {
    service.addListener(listenerId, setState)
    return () => service.removeListener(listenerId)
  }, [listenerId])

  const operations = {
    announceTabChange(tabName: string, isSelected = false) {
      if (announceTabChanges) service.announceTabChange(tabName, isSelected)
    },
    announceScreenChange(screenName: string, context?: string) {
      if (announceScreenChanges) service.announceScreenChange(screenName, context)
    },
    announceError: (text: string) => service.announceNavigationError(text),
    setFocus(element: RefObject<View | null>) {
      if (manageFocus) service.setAccessibilityFocus(element)
    },
    getAccessibleTextStyle: (style: TextStyle) => service.getAccessibleTextStyle(style),
    getAccessibleAnimationDuration: (duration: number) => service.getAccessibleAnimationDuration(duration),
  }
  return [state, operations] as const
}
