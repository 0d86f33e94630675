import { useLayoutEffect } from 'react'
import { useActiveSection } from '@/application/layout/ActiveSectionProvider'
import { useFrameStore } from '@/application/layout/screenFrame'
import { trimSlashes } from './routeMappings'
import { routeNamed } from './routes'
import { useCurrentRoute } from './useCurrentRoute'

/** Keeps the active section and the frame in step with the screen on top, whatever else set them. */
export function NavigationStateListener() {
  const { activeSection, setActiveSection } = useActiveSection()
  const { routeName, routeKey, params } = useCurrentRoute()
  const { section } = (params ?? {}) as { section?: string }
  const current = routeName === 'Seccion' && section ? trimSlashes(section) : routeName

  // Before the new screen is painted, so that the bars change in the same frame.
  useLayoutEffect(() => {
    if (current !== activeSection) setActiveSection(current)
  }, [current, activeSection, setActiveSection])
  useLayoutEffect(() => {
    const look = routeNamed(routeName)?.look
    useFrameStore.setState({ front: { key: routeKey, defaults: { look } } })
  }, [routeKey, routeName])

  return null
}
