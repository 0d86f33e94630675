import { CommonActions, type NavigationContainerRef, type ParamListBase } from '@react-navigation/native'
import { moveTo } from './moveTo'

type Container = NavigationContainerRef<ParamListBase>

/** What the layer of the screens hands over. */
export interface Screens {
  /** A place of the app by any of its names. */
  find: (name: string) => { screenName: string } | undefined
  all: () => { screenName: string }[]
  /** Closes what lies over the screens. */
  uncover?: () => void
}

interface NavigateOptions {
  replace?: boolean
  reset?: boolean
}

/** Moves the reader from code that runs outside the screens. A move asked for too early is lost, not queued. */
export class NavigationService {
  private static instance?: NavigationService

  static getInstance() {
    return (this.instance ??= new NavigationService())
  }

  private isReady = false
  private readyCallbacks: (() => void)[] = []
  private navigationRef: { current: Container | null } = { current: null }

  private screens: Screens = { find: () => undefined, all: () => [] }

  setNavigationRef(ref: { current: unknown }, screens = this.screens) {
    this.navigationRef = ref as { current: Container | null }
    this.screens = screens
  }

  setReady(isReady: boolean) {
    this.isReady = isReady
    if (isReady) this.readyCallbacks.splice(0).forEach((callback) => callback())
  }

  isNavigationReady = () => this.isReady && this.navigationRef.current !== null

  /** Runs the callback once the reader can be moved; gives a function that takes it back. */
  onReady(callback: () => void) {
    if (this.isNavigationReady()) {
      callback()
      return () => {}
    }
    this.readyCallbacks.push(callback)
    return () => {
      this.readyCallbacks = this.readyCallbacks.filter((waiting) => waiting !== callback)
    }
  }

  getNavigationRef = () => this.navigationRef.current

  navigate = (name: string, params?: object, { replace, reset }: NavigateOptions = {}) => {
    const screen = this.screens.find(name)?.screenName
    if (!screen) return false
    return this.attempt('Navigation', (container) => {
      if (reset && !replace) {
        container.dispatch(CommonActions.reset({ index: 0, routes: [{ name: screen, params }] }))
      } else {
        moveTo(container, screen, params)
      }
    })
  }

  reset = (name: string, params?: object) => this.navigate(name, params, { reset: true })

  goBack = () =>
    this.attempt('Go back', (container) => {
      if (container.canGoBack()) container.goBack()
    })

  getCurrentRouteName = () => {
    const state = this.isNavigationReady() ? this.navigationRef.current?.getRootState() : undefined
    return state?.routes[state.index]?.name
  }

  getAvailableRoutes = () => this.screens.all().map((row) => row.screenName)

  routeExists = (name: string) => this.screens.find(name) !== undefined

  /** How often a notification or a link has led the reader elsewhere. */
  arrivals = 0

  /** For a place that opens unasked, which must not lie behind a sheet or a question. */
  uncover = () => {
    this.screens.uncover?.()
    // Last, since what has been closed may lead elsewhere too.
    this.arrivals++
  }

  private attempt(what: string, move: (container: Container) => void) {
    const container = this.navigationRef.current
    if (!this.isReady || !container) return false
    try {
      move(container)
      return true
    } catch (error) {
      console.error(`[NavigationService] ${what} failed:`, error)
      return false
    }
  }
}

export const navigationService = NavigationService.getInstance()
