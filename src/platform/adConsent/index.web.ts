import { noConsentForm } from './noConsentForm'
import type { AdConsent } from './types'

export const adConsent: AdConsent = noConsentForm
