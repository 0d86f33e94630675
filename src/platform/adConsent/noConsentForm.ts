import type { AdConsent, AdConsentInfo } from './types'

const unknown = async (): Promise<AdConsentInfo> => ({ status: 'UNKNOWN', isConsentFormAvailable: false })

/** For a browser, and for a build without ads. */
export const noConsentForm: AdConsent = {
  requestInfoUpdate: unknown,
  loadAndShowFormIfRequired: unknown,
  getInfo: unknown,
  getUserChoices: async () => ({ storeAndAccessInformationOnDevice: false, selectPersonalisedAds: false }),
  showPrivacyOptionsForm: async () => Promise.reject(new Error('No hay formulario de privacidad')),
}
