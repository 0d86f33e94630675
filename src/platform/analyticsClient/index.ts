import { TurboModuleRegistry } from 'react-native'
import type { AnalyticsClient } from './types'

type Library = typeof import('@react-native-firebase/analytics')

/**
 * Nothing is sent by a build without the analytics file, which has no native part. The library must not even be loaded
 * then: an error while a module loads ends the app, and no `catch` stops it.
 */
async function send(call: (library: Library, analytics: ReturnType<Library['getAnalytics']>) => Promise<void>) {
  if (!TurboModuleRegistry.get('RNFBAnalyticsModule')) return
  // eslint-disable-next-line @typescript-eslint/no-require-imports
  const library: Library = require('@react-native-firebase/analytics')
  await call(library, library.getAnalytics())
}

export const analyticsClient: AnalyticsClient = {
  setCollectionEnabled: (isEnabled) =>
    send((library, analytics) => library.setAnalyticsCollectionEnabled(analytics, isEnabled)),
  setConsent: (consent) => send((library, analytics) => library.setConsent(analytics, { ...consent })),
  setUserId: (id) => send((library, analytics) => library.setUserId(analytics, id)),
  setUserProperty: (name, value) => send((library, analytics) => library.setUserProperty(analytics, name, value)),
  logEvent: (name, params) => send((library, analytics) => library.logEvent(analytics, name, params)),
}
