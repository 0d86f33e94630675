import { consentBridge } from '@/infrastructure/services/ads/consentBridge'
import { showPrivacyOptionsForm } from '@/infrastructure/services/ads/umpClient'
import { consentManager } from '@/infrastructure/services/privacy/consentManager'
import { log } from '@/shared/lib/log'
import { openPrivacySettings, usePrivacySettings } from './usePrivacySettings'

/** Keeps what the reader decided. Ads and analytics follow at once; false when the device could not keep it. */
export async function decideOnAds(areAllAccepted: boolean) {
  try {
    await (areAllAccepted ? consentManager.acceptAllConsents() : consentManager.acceptCookiesOnly())
  } catch (error) {
    log.error(`[AdConsentBanner] Error accepting ${areAllAccepted ? 'all consents' : 'essential cookies'}:`, error)
    return false
  }
  settle()
  return true
}

/** The consent platform's own form, or where it has none, our settings. */
export async function customizeAds() {
  if (await showPrivacyOptionsForm()) settle()
  else openPrivacySettings()
}

function settle() {
  usePrivacySettings.setState({ hasDecided: true })
  void consentBridge.refresh()
}
