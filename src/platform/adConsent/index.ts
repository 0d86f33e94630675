import { loadAdsLibrary } from '../ads/library'
import { noConsentForm } from './noConsentForm'
import type { AdConsent } from './types'

const form = () => loadAdsLibrary()?.AdsConsent

export const adConsent: AdConsent = {
  requestInfoUpdate: async () => (form() ?? noConsentForm).requestInfoUpdate(),
  loadAndShowFormIfRequired: async () =>
    form()?.loadAndShowConsentFormIfRequired() ?? noConsentForm.loadAndShowFormIfRequired(),
  getInfo: async () => form()?.getConsentInfo() ?? noConsentForm.getInfo(),
  getUserChoices: async () => (form() ?? noConsentForm).getUserChoices(),
  showPrivacyOptionsForm: async () => (form() ?? noConsentForm).showPrivacyOptionsForm(),
}
