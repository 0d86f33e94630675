import { useLayoutEffect } from 'react'
import { useActiveSection } from '@/application/contexts/ActiveSectionProvider'
import { trimSlashes } from '@/shared/config/routeMappings'
import { useCurrentRoute } from './useCurrentRoute'

/** Keeps the active section in step with the screen on top, whatever else set it. */
export function NavigationStateListener() {
  const { activeSection, setActiveSection } = useActiveSection()
  const { routeName, params } = useCurrentRoute()
  const { section } = (params ?? {}) as { section?: string }
  const current = routeName === 'Seccion' && section ? trimSlashes(section) : routeName

  // Before the new screen is painted, so that the strip marks its tab in the same frame.
  useLayoutEffect(() => {
    if (current !== activeSection) setActiveSection(current)
  }, [current, activeSection, setActiveSection])

  return null
}
