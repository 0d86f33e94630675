import type { NavigationContainerRefWithCurrent } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import type { RootRouteParams } from '@/domain/entities/routes'
import { trackGA4ScreenView } from '@/infrastructure/services/analytics/trackGA4ScreenView'
import { navigationService } from '@/infrastructure/services/navigation/NavigationService'
import { processPendingNavigation } from '@/infrastructure/services/notifications/notificationNavigation'
import { findRouteConfig, getEnabledRouteMappings } from './navigation/routeMappings'
import { closeLayers } from './overlays/layerStore'

/** Tells the services outside the screens where the reader is, and analytics which screen is shown. */
export function useContainerEvents(navigationRef: NavigationContainerRefWithCurrent<RootRouteParams>) {
  const lastScreen = useRef('')

  useEffect(() => {
    navigationService.setNavigationRef(navigationRef, {
      find: findRouteConfig,
      all: getEnabledRouteMappings,
      uncover: closeLayers,
    })
    navigationService.setReady(false)
    return () => navigationService.setReady(false)
  }, [navigationRef])

  // One article after another is one screen: only another name counts as a view.
  const trackScreen = () => {
    const route = navigationRef.getCurrentRoute()
    const routeName = route?.name.trim()
    if (!routeName || routeName === lastScreen.current) return
    lastScreen.current = routeName
    void trackGA4ScreenView({ routeName, routeParams: route?.params })
  }

  return {
    onReady: () => {
      navigationService.setReady(true)
      setTimeout(processPendingNavigation, 200)
      trackScreen()
    },
    onStateChange: trackScreen,
  }
}
