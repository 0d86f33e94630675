import { moveTo } from '@/infrastructure/services/navigation/moveTo'
import type { NavigationHandle } from '@/presentation/navigation/HandleNavigate'

type Params = Record<string, unknown>

interface ScreenHandle extends NavigationHandle {
  getParent?: () => ScreenHandle | undefined
  canGoBack?: () => boolean
  goBack?: () => void
  // The stack's own type takes only the names that it knows.
  reset?: (state: any) => void
}

/** Fixed when the app is built. */
export const NAVIGATION_FEATURE_FLAGS = { USE_OPTIMIZED_NAVIGATION: true, DEBUG_NAVIGATION: true }

export const isNavigationFeatureEnabled = (name: keyof typeof NAVIGATION_FEATURE_FLAGS) =>
  NAVIGATION_FEATURE_FLAGS[name]

/** Moves the outermost navigator to one of its places, however deep the caller stands. */
export function navigateToRootTab(
  navigation: ScreenHandle,
  name: string,
  { nestedScreen, params }: { nestedScreen?: string; params?: Params } = {},
) {
  const parent = navigation.getParent?.()
  if (parent) return navigateToRootTab(parent, name, { nestedScreen, params })
  moveTo(navigation, name, nestedScreen ? { screen: nestedScreen, params } : params)
}

export const navigateToScreen = (navigation: ScreenHandle, name: string, params?: Params) =>
  navigation.navigate(name, params)

export function goBack(navigation: ScreenHandle) {
  if (navigation.canGoBack?.() !== false) navigation.goBack?.()
}

/** Leaves nothing to go back to. */
export const resetToScreen = (navigation: ScreenHandle, name: string, params?: Params) =>
  navigation.reset?.({ index: 0, routes: [{ name, params }] })
