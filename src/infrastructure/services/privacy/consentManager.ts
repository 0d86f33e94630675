import type { ConsentStatus } from '@/domain/entities/ads'
import type { AdRequestOptions } from '@/platform/ads/types'
import { keyValue } from '@/platform/keyValue'
import { openUrl } from '@/platform/openUrl'
import { WEBSITE_ORIGIN } from '@/shared/config/settings'
import { log } from '@/shared/lib/log'

const KEYS = {
  COOKIES_CONSENT: 'cookie-consent-accepted',
  ADS_PERSONALIZATION: 'ads-personalization-consent',
  APP_TRACKING: 'app-tracking-consent',
  CONSENT_TIMESTAMP: 'consent-timestamp',
}

type Choices = Partial<Omit<ConsentStatus, 'lastUpdated'>>

const getDefaultConsentStatus = (): ConsentStatus => ({
  cookiesAccepted: false,
  adsPersonalizationAccepted: false,
  appTrackingAuthorized: false,
  lastUpdated: new Date().toISOString(),
})

/** Keeps on the device what the reader agreed to. */
export class ConsentManager {
  private consentStatus: ConsentStatus | null = null

  async initialize(): Promise<ConsentStatus> {
    return (this.consentStatus ??= await this.loadConsentStatus())
  }

  private async loadConsentStatus(): Promise<ConsentStatus> {
    try {
      const stored = Object.fromEntries(await keyValue.multiGet(Object.values(KEYS)))
      return {
        cookiesAccepted: stored[KEYS.COOKIES_CONSENT] === 'accepted',
        adsPersonalizationAccepted: stored[KEYS.ADS_PERSONALIZATION] === 'accepted',
        appTrackingAuthorized: stored[KEYS.APP_TRACKING] === 'authorized',
        lastUpdated: stored[KEYS.CONSENT_TIMESTAMP] || new Date().toISOString(),
      }
    } catch (error) {
      log.error('❌ [ConsentManager] Error loading consent status:', error)
      return getDefaultConsentStatus()
    }
  }

  /** What is not named stays as it was. Rejects, and changes nothing, when the device cannot keep it. */
  updateConsentStatus = (choices: Choices) =>
    this.saveConsentStatus({ ...(this.consentStatus ?? getDefaultConsentStatus()), ...choices })

  private async saveConsentStatus(changed: ConsentStatus): Promise<ConsentStatus> {
    const status = { ...changed, lastUpdated: new Date().toISOString() }
    const answer = (accepted: boolean) => (accepted ? 'accepted' : 'rejected')
    await Promise.all([
      keyValue.setItem(KEYS.COOKIES_CONSENT, answer(status.cookiesAccepted)),
      keyValue.setItem(KEYS.ADS_PERSONALIZATION, answer(status.adsPersonalizationAccepted)),
      keyValue.setItem(KEYS.APP_TRACKING, status.appTrackingAuthorized ? 'authorized' : 'denied'),
      keyValue.setItem(KEYS.CONSENT_TIMESTAMP, status.lastUpdated),
    ])
    this.consentStatus = status
    return status
  }

  acceptAllConsents = () =>
    this.updateConsentStatus({ cookiesAccepted: true, adsPersonalizationAccepted: true, appTrackingAuthorized: true })

  acceptCookiesOnly = () => this.updateConsentStatus({ cookiesAccepted: true, adsPersonalizationAccepted: false })

  acceptAdsPersonalization = () =>
    this.updateConsentStatus({ adsPersonalizationAccepted: true, appTrackingAuthorized: true })

  getConsentStatus = () => this.consentStatus

  shouldShowConsentBanner = (status = this.consentStatus) => !status?.cookiesAccepted

  canShowPersonalizedAds = (status = this.consentStatus) =>
    Boolean(status?.cookiesAccepted && status.adsPersonalizationAccepted)

  getAdRequestOptions(): AdRequestOptions {
    const status = this.consentStatus
    const isPersonalized = this.canShowPersonalizedAds()
    return {
      requestNonPersonalizedAdsOnly: !isPersonalized,
      customTargeting: {
        consent_mode: isPersonalized ? 'pa' : 'npa',
        ...(status && { consent_updated: status.lastUpdated }),
        consent_ads: isPersonalized ? 'granted' : 'denied',
        ...(isPersonalized && { consent_analytics: 'granted' }),
      },
    }
  }

  /** In the browser. Never rejects. */
  openPrivacyPolicy = () =>
    openUrl
      .open(`${WEBSITE_ORIGIN}/aviso-de-privacidad`)
      .catch((error: unknown) => log.error('❌ [ConsentManager] Error opening privacy policy:', error))

  resetAllConsents = async () => {
    await keyValue.multiRemove(Object.values(KEYS))
    this.consentStatus = getDefaultConsentStatus()
  }
}

export const consentManager = new ConsentManager()
