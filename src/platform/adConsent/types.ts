export interface AdConsentInfo {
  status: 'UNKNOWN' | 'REQUIRED' | 'NOT_REQUIRED' | 'OBTAINED'
  isConsentFormAvailable: boolean
}

/** Purposes that the reader agreed to in the form. */
export interface AdConsentChoices {
  storeAndAccessInformationOnDevice: boolean
  selectPersonalisedAds: boolean
}

/** The ads network's own consent form. Where there is none, the status stays "UNKNOWN". */
export interface AdConsent {
  requestInfoUpdate(): Promise<AdConsentInfo>
  loadAndShowFormIfRequired(): Promise<AdConsentInfo>
  getInfo(): Promise<AdConsentInfo>
  getUserChoices(): Promise<AdConsentChoices>
  showPrivacyOptionsForm(): Promise<AdConsentInfo>
}
