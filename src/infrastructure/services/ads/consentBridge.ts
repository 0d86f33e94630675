import { consentManager } from '../privacy/consentManager'
import { consentService } from './consentService'

/** The one way from hooks to the reader's consent. */
export const consentBridge = {
  getState: consentService.getState,
  initialize: () => consentService.initialize(),
  subscribe: consentService.subscribe,
  getAdRequestOptions: () => consentService.getAdRequestOptions(),
  refresh: consentService.refresh,
  shouldShowConsentBanner: consentManager.shouldShowConsentBanner,
  resetAllConsents: consentManager.resetAllConsents,
}
