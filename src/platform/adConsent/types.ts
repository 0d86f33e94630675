export interface AdConsentInfo {
  status: 'UNKNOWN' | 'REQUIRED' | 'NOT_REQUIRED' | 'OBTAINED'
  isConsentFormAvailable: boolean
}

/** Where the platform is to believe a test device; "DISABLED": where it is. */
export type DebugGeography = 'DISABLED' | 'EEA' | 'REGULATED_US_STATE' | 'OTHER'

/** Purposes that the reader agreed to in the form. */
export interface AdConsentChoices {
  storeAndAccessInformationOnDevice: boolean
  selectPersonalisedAds: boolean
}

/** The ads network's own consent form. Where there is none, the status stays "UNKNOWN". */
export interface AdConsent {
  requestInfoUpdate(debugGeography?: DebugGeography): Promise<AdConsentInfo>
  loadAndShowFormIfRequired(): Promise<AdConsentInfo>
  getInfo(): Promise<AdConsentInfo>
  getUserChoices(): Promise<AdConsentChoices>
  showPrivacyOptionsForm(): Promise<AdConsentInfo>
}
