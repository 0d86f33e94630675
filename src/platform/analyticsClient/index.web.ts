import type { AnalyticsClient } from './types'

type Call = { [Name in keyof AnalyticsClient]: [Name, ...Parameters<AnalyticsClient[Name]>] }[keyof AnalyticsClient]

declare global {
  /** What the phone would have sent, for tests to read. */
  var analyticsCalls: Call[] | undefined
}

const MAX_CALLS = 500

const keep = async (...call: Call) => {
  globalThis.analyticsCalls = [...(globalThis.analyticsCalls ?? []), call].slice(-MAX_CALLS)
}

/** Sends nothing. */
export const analyticsClient: AnalyticsClient = {
  setCollectionEnabled: (isEnabled) => keep('setCollectionEnabled', isEnabled),
  setConsent: (consent) => keep('setConsent', consent),
  setUserId: (id) => keep('setUserId', id),
  setUserProperty: (name, value) => keep('setUserProperty', name, value),
  logEvent: (name, params) => keep('logEvent', name, params),
}
