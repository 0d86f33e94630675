import {
  useNavigation,
  type NavigationContainerRef,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native'
import { useCallback, useSyncExternalStore } from 'react'
import type { RootRouteParams } from '@/domain/entities/routes'

type Container = NavigationContainerRef<RootRouteParams>

/** The first state comes from a link and has no keys; the stack's own copy gets them. */
const stateOf = (container: Container): NavigationState | PartialState<NavigationState> | undefined =>
  container.getRootState() ?? container.getState()

function topRoute(container: Container) {
  const state = stateOf(container)
  return state?.routes[state.index ?? state.routes.length - 1]
}

function useContainerValue<T>(read: (container: Container) => T) {
  const container = useNavigation<Container>()
  const subscribe = useCallback(
    (listener: () => void) => {
      const stops = [container.addListener('state', listener), container.addListener('ready', listener)]
      return () => stops.forEach((stop) => stop())
    },
    [container],
  )
  return useSyncExternalStore(subscribe, () => read(container))
}

/**
 * The route on top of the stack, for what stands outside every screen. It is known from the first frame on and changes
 * in the same frame as the screen, so that the bars never belong to another one.
 */
export function useCurrentRoute(): { routeName: string; routeKey: string; params?: object; isReady: boolean } {
  const route = useContainerValue(topRoute)
  return {
    routeName: route?.name || 'Home',
    routeKey: route?.key ?? '',
    params: route?.params,
    isReady: Boolean(route?.key),
  }
}

export const useCurrentRouteName = () => useContainerValue((container) => topRoute(container)?.name || 'Home')
