import type { RefObject } from 'react'
import type { TextStyle, View } from 'react-native'
import { screenReader } from '@/platform/screenReader'
import { isFeatureEnabled } from '@/shared/config/featureFlags'

/** Only the screen reader is asked for; the rest stays as it begins. */
const INITIAL_STATE = {
  screenReaderEnabled: false,
  boldTextEnabled: false,
  reduceMotionEnabled: false,
  grayscaleEnabled: false,
  invertColorsEnabled: false,
  reduceTransparencyEnabled: false,
}

export type AccessibilityState = typeof INITIAL_STATE
type Listener = (state: AccessibilityState) => void

const FOCUS_DELAY_MS = 100
const TAB_DELAY_MS = 100
const SCREEN_DELAY_MS = 300

const isOn = () => isFeatureEnabled('ENABLE_A11Y_ACTIONS')

/** Speaks to readers who use a screen reader, and leads its focus. */
export class NavigationAccessibilityService {
  private state = INITIAL_STATE
  private readonly listeners = new Map<string, Listener>()
  private unsubscribe?: () => void

  constructor() {
    if (isOn()) void this.follow()
  }

  private async follow() {
    try {
      this.update(await screenReader.isEnabled())
      this.unsubscribe = screenReader.subscribe((isEnabled) => this.update(isEnabled))
    } catch {
      // A phone that does not tell is taken to have none.
    }
  }

  private update(screenReaderEnabled: boolean) {
    this.state = { ...this.state, screenReaderEnabled }
    for (const listener of this.listeners.values()) {
      try {
        listener(this.getAccessibilityState())
      } catch {
        // The others still hear of it.
      }
    }
  }

  getAccessibilityState = (): AccessibilityState => ({ ...this.state })
  isScreenReaderEnabled = () => this.state.screenReaderEnabled
  shouldReduceMotion = () => this.state.reduceMotionEnabled
  shouldUseBoldText = () => this.state.boldTextEnabled

  /** One listener for each id: a later one takes the place of the earlier. */
  addListener(id: string, listener: Listener) {
    this.listeners.set(id, listener)
  }

  removeListener(id: string) {
    this.listeners.delete(id)
  }

  destroy() {
    this.unsubscribe?.()
    this.listeners.clear()
  }

  announceNavigationChange({ message, delay = 0 }: { message: string; delay?: number }) {
    if (!isOn() || !this.state.screenReaderEnabled) return
    const speak = () => {
      try {
        screenReader.announce(message)
      } catch {
        // The text is on the screen as well.
      }
    }
    if (delay > 0) setTimeout(speak, delay)
    else speak()
  }

  announceTabChange(tabName: string, isSelected: boolean) {
    const message = isSelected ? `${tabName} seleccionado` : `Navegando a ${tabName}`
    this.announceNavigationChange({ message, delay: TAB_DELAY_MS })
  }

  announceScreenChange(screenName: string, context?: string) {
    const message = `${context ? `${context} ` : ''}${screenName} cargada`
    this.announceNavigationChange({ message, delay: SCREEN_DELAY_MS })
  }

  announceNavigationError(text: string) {
    this.announceNavigationChange({ message: `Error de navegación: ${text}` })
  }

  getAccessibleTextStyle(style: TextStyle): TextStyle {
    return isOn() && this.state.boldTextEnabled ? { ...style, fontWeight: 'bold' } : style
  }

  getAccessibleAnimationDuration(duration: number) {
    return isOn() && this.state.reduceMotionEnabled ? 0 : duration
  }

  setAccessibilityFocus(element: RefObject<View | null>) {
    if (!isOn() || !this.state.screenReaderEnabled || !element.current) return
    setTimeout(() => {
      try {
        if (element.current) screenReader.focus(element.current)
      } catch {
        // The reader finds the element by hand.
      }
    }, FOCUS_DELAY_MS)
  }
}

export const navigationA11yService = new NavigationAccessibilityService()
