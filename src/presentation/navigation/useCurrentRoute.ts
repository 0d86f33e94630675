import {
  useNavigation,
  type NavigationContainerRef,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native'
import { useCallback, useSyncExternalStore } from 'react'
import type { RootRouteParams } from '@/domain/entities/routes'

type State = NavigationState | PartialState<NavigationState> | undefined

/**
 * The route on top of the stack, for what stands outside every screen. It is known from the first frame on and changes
 * in the same frame as the screen, so that the bars never belong to another one.
 */
export function useCurrentRoute(): { routeName: string; routeKey: string; params?: object } {
  const container = useNavigation<NavigationContainerRef<RootRouteParams>>()
  const subscribe = useCallback(
    (listener: () => void) => {
      const stops = [container.addListener('state', listener), container.addListener('ready', listener)]
      return () => stops.forEach((stop) => stop())
    },
    [container],
  )
  const state = useSyncExternalStore<State>(subscribe, container.getState)
  const route = state?.routes[state.index ?? state.routes.length - 1]
  return { routeName: route?.name || 'Home', routeKey: route?.key ?? '', params: route?.params }
}

export const useCurrentRouteName = () => useCurrentRoute().routeName
