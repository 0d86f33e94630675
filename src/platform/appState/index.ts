import { AppState as SystemState } from 'react-native'
import type { AppState } from './types'

/** In a browser the toolkit takes it from the page's visibility. */
export const appState: AppState = {
  current: () => SystemState.currentState,
  subscribe(listener) {
    const subscription = SystemState.addEventListener('change', listener)
    return () => subscription.remove()
  },
}
