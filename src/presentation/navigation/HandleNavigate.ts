import { StackActions, type NavigationState, type PartialState } from '@react-navigation/native'
import type { InterstitialContext } from '@/domain/entities/interstitial'
import { useUserTypeStore } from '@/application/cuenta/useUserTypeStore'
import { determineTriggerType } from '@/infrastructure/services/ads/determineTriggerType'
import { InterstitialManager } from '@/infrastructure/services/ads/InterstitialManager'
import { moveTo } from '@/infrastructure/services/navigation/moveTo'
import { navigationService } from '@/infrastructure/services/navigation/NavigationService'
import { findDisabledRouteConfig, findRouteConfig, trimSlashes, type RouteMapping } from './routeMappings'
import { log } from '@/shared/lib/log'

type Params = Record<string, unknown>
type State = NavigationState | PartialState<NavigationState>

/** What a move needs of a navigation handle, a screen's or the container's. */
export interface NavigationHandle {
  // The one stack takes any registered name; an unregistered one changes nothing.

  navigate: (...args: any[]) => void

  dispatch?: (action: any) => void
  getState?: () => State | undefined
}

interface Move {
  target: string
  /** The target without one "/" at each end, as written. */
  trimmed: string
  row?: RouteMapping
  navigation: NavigationHandle
  params: unknown
  push: boolean
  setActiveSection?: (section: string) => void
}

/**
 * The one way to move the reader inside the app: by route name, alias, section slug or a path that begins with "/".
 * A full-screen ad may come first, so the move itself happens later. `__navigationAction: 'push'` among the parameters
 * puts a second screen of the same route on top.
 */
export function handleNavigate(
  target: string,
  navigation: NavigationHandle,
  params?: unknown,
  setActiveSection?: (section: string) => void,
): void {
  const row = findRouteConfig(target)
  const move: Move = { target, trimmed: trimSlashes(target), row, navigation, setActiveSection, ...splitParams(params) }

  if (!row && findDisabledRouteConfig(target)) {
    goHome(move)
    return
  }

  const context = describeMove(move)
  const pacing = InterstitialManager.getInstance()
  const { arrivals } = navigationService
  pacing
    .showInterstitial(determineTriggerType(context), context)
    .catch((error: unknown) => log.warn('[HandleNavigate] interstitial navigation failed', { url: target, error }))
    .then(() => {
      // What was tapped outside the app during the ad has led the reader elsewhere.
      if (navigationService.arrivals !== arrivals) return
      try {
        execute(move)
      } catch (error) {
        log.error('[HandleNavigate] executeNavigation:error', { url: target, error })
        throw error
      }
    })
}

function splitParams(params: unknown): { params: unknown; push: boolean } {
  const isRecord = typeof params === 'object' && params !== null && Object.getPrototypeOf(params) === Object.prototype
  if (!isRecord) return { params, push: false }
  const { __navigationAction: action, ...rest } = params as Params
  return { params: Object.keys(rest).length ? rest : undefined, push: action === 'push' }
}

function execute(move: Move) {
  const { target, trimmed, row, params, setActiveSection } = move
  const given = params as Params | undefined

  if (target === 'Home' || target === 'HomeMain') return goHome(move)

  if (row) {
    if (!['NotaA', 'Seccion', 'Kestramo'].includes(row.screenName)) setActiveSection?.(row.screenName)
    if (row.requiresParams && !params) {
      log.warn('[HandleNavigate] route requires params, none provided', { screen: row.screenName })
      return
    }
    if (row.screenName !== 'Seccion') return openScreen(move, row.screenName, params)
    setActiveSection?.(trimmed)
    return openScreen(move, 'Seccion', { ...given, section: given?.section || trimmed })
  }

  const isPath = target.startsWith('/') && trimmed !== ''
  if (!isPath && trimmed !== target) {
    handleNavigate(
      trimmed,
      move.navigation,
      move.push ? { ...given, __navigationAction: 'push' } : params,
      setActiveSection,
    )
    return
  }
  if (!isPath && trimmed.includes('/')) {
    log.warn('[HandleNavigate] route not found, fallback to Home', { url: target })
    return goHome(move)
  }
  setActiveSection?.(trimmed)
  openScreen(move, 'Seccion', { section: trimmed, ...(given?.isSearch ? { isSearch: true } : {}) })
}

function goHome({ navigation, setActiveSection }: Move) {
  setActiveSection?.('Home')
  moveTo(navigation, 'Home')
}

function openScreen({ navigation, push }: Move, screen: string, params?: unknown) {
  if (push && navigation.dispatch) navigation.dispatch(StackActions.push(screen, params as object | undefined))
  else moveTo(navigation, screen, params)
}

function describeMove({ target, trimmed, row, navigation, params, push }: Move): InterstitialContext {
  const given = params as Params | undefined
  const fromScreen = currentScreen(navigation)
  return {
    fromScreen,
    toScreen: predictScreen(target, trimmed, row),
    navigationMethod: 'navigate',
    userType: useUserTypeStore.getState().userType,
    timestamp: Date.now(),
    params,
    articleId: (given?.id ?? given?.articleId) as string | undefined,
    articleType: fromScreen.toLowerCase().includes('opinion') ? 'opinion' : 'nota',
    sectionName: (given?.section as string | undefined) ?? (target.startsWith('/') ? trimmed : undefined),
    sessionStats: InterstitialManager.getInstance().getSessionStats(),
    metadata: { url: target, routeConfigScreen: row?.screenName, navigationAction: push ? 'push' : 'navigate' },
  }
}

function predictScreen(target: string, trimmed: string, row?: RouteMapping) {
  if (target === 'Home' || target === 'HomeMain') return 'Home'
  if (row) return row.screenName
  return !target.startsWith('/') && trimmed.includes('/') ? 'Home' : 'Seccion'
}

function currentScreen(navigation: NavigationHandle) {
  let state = navigation.getState?.()
  let name: string | undefined
  while (state?.routes.length) {
    const route: State['routes'][number] | undefined = state.routes[state.index ?? state.routes.length - 1]
    name = route?.name
    state = route?.state
  }
  return name || 'unknown'
}
