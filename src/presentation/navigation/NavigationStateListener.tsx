import { useEffect, useLayoutEffect } from 'react'
import { setPageTitle } from '@/platform/pageTitle'
import { useActiveSection } from '@/application/layout/ActiveSectionProvider'
import { useFrameStore, useFront } from '@/application/layout/screenFrame'
import { trimSlashes } from './routeMappings'
import type { Params } from './RouteRow'
import { routeNamed } from './routes'
import { useCurrentRoute } from './useCurrentRoute'

const NEWSPAPER = 'El Trevandal'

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
    const { look, title } = routeNamed(routeName) ?? {}
    const ownTitle = typeof title === 'function' ? title((params ?? {}) as Params) : title
    useFrameStore.setState({ front: { key: routeKey, defaults: { look, title: ownTitle } } })
  }, [routeKey, routeName, params])

  const title = useFront('title')
  useEffect(() => setPageTitle(title ? `${title} | ${NEWSPAPER}` : NEWSPAPER), [title])

  return null
}
