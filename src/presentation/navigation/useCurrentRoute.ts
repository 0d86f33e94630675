import {
  useNavigation,
  type NavigationContainerRef,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native'
import { useSyncExternalStore } from 'react'
import type { RootRouteParams } from '@/domain/entities/routes'

type State = NavigationState | PartialState<NavigationState> | undefined

/**
 * The route on top of the stack, for what stands outside every screen. It is known from the first frame on and changes
 * in the same frame as the screen, so that the bars never belong to another one.
 */
export function useCurrentRoute(): { routeName: string; params?: object } {
  const container = useNavigation<NavigationContainerRef<RootRouteParams>>()
  const state = useSyncExternalStore<State>((listener) => container.addListener('state', listener), container.getState)
  const route = state?.routes[state.index ?? state.routes.length - 1]
  return { routeName: route?.name || 'Home', params: route?.params }
}

export const useCurrentRouteName = () => useCurrentRoute().routeName
