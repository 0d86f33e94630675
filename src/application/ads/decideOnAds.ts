import { consentBridge } from '@/infrastructure/services/ads/consentBridge'
import { consentManager } from '@/infrastructure/services/privacy/consentManager'
import { log } from '@/shared/lib/log'

/** Keeps what the reader decided. Ads and analytics follow at once; false when the device could not keep it. */
export async function decideOnAds(areAllAccepted: boolean) {
  try {
    await (areAllAccepted ? consentManager.acceptAllConsents() : consentManager.acceptCookiesOnly())
  } catch (error) {
    log.error('[AdConsentBanner] Error saving the choice:', error)
    return false
  }
  void consentBridge.refresh()
  return true
}
