import type { Push, PushNotification, PushTap } from './types'

/**
 * No newspaper sends to a browser. A test hands in notifications as window events with these names, and the tap that
 * started the app as `window.pushLaunchTap`.
 */
const RECEIVED = 'push-received'
const TAPPED = 'push-tapped'

const launch = globalThis as { pushLaunchTap?: PushTap }

export const push: Push = {
  setForegroundHandler() {},
  async createChannel() {},
  hasPermission: async () => false,
  isDenied: async () => false,
  requestPermission: async () => false,
  getToken: async () => {
    throw new Error('A browser has no push token')
  },
  subscribe({ onReceived, onTapped }) {
    const received = (event: Event) => onReceived((event as CustomEvent<PushNotification>).detail)
    const tapped = (event: Event) => onTapped((event as CustomEvent<PushTap>).detail)
    window.addEventListener(RECEIVED, received)
    window.addEventListener(TAPPED, tapped)
    return () => {
      window.removeEventListener(RECEIVED, received)
      window.removeEventListener(TAPPED, tapped)
    }
  },
  getLaunchTap: () => launch.pushLaunchTap ?? null,
  clearLaunchTap: () => void delete launch.pushLaunchTap,
}
