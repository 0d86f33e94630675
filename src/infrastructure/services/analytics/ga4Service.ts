import type { GA4Service } from './ga4Bridge'

/** Sends nothing until the reader can consent to analytics. */
export const ga4Service: GA4Service = {
  logEvent() {},
  logScreenView() {},
  setUserId() {},
  setUserProperty() {},
}
