import { loadAdsLibrary } from '../ads/library'
import { noConsentForm } from './noConsentForm'
import type { AdConsent } from './types'

const form = () => loadAdsLibrary()?.AdsConsent

export const adConsent: AdConsent = {
  async requestInfoUpdate(debugGeography = 'DISABLED') {
    const library = loadAdsLibrary()
    if (!library) return noConsentForm.requestInfoUpdate()
    const { AdsConsent, AdsConsentDebugGeography } = library
    return AdsConsent.requestInfoUpdate({ debugGeography: AdsConsentDebugGeography[debugGeography] })
  },
  loadAndShowFormIfRequired: async () =>
    form()?.loadAndShowConsentFormIfRequired() ?? noConsentForm.loadAndShowFormIfRequired(),
  getInfo: async () => form()?.getConsentInfo() ?? noConsentForm.getInfo(),
  getUserChoices: async () => (form() ?? noConsentForm).getUserChoices(),
  showPrivacyOptionsForm: async () => (form() ?? noConsentForm).showPrivacyOptionsForm(),
}
