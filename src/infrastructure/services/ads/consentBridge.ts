import { consentService } from './consentService'

/** The one way from hooks to the reader's consent. */
export const consentBridge = {
  getState: consentService.getState,
  subscribe: consentService.subscribe,
  initialize: () => consentService.initialize(),
  refresh: consentService.refresh,
  getAdRequestOptions: () => consentService.getAdRequestOptions(),
}
