import { useId, useState, useSyncExternalStore } from 'react'
import { navigationA11yService as service } from '@/infrastructure/services/accessibility/NavigationAccessibilityService'

/** Whether the reader listens to the screen. Browsers do not tell. */
export function useScreenReader() {
  const id = useId()
  const [subscribe] = useState(() => (onChange: () => void) => {
    service.addListener(id, onChange)
    return () => service.removeListener(id)
  })
  return useSyncExternalStore(subscribe, service.isScreenReaderEnabled, service.isScreenReaderEnabled)
}
