import { simulatedSetting } from './simulatedSetting'

/** Plain boxes show where the phone has its ads. */
export const hasAds = () => true

/** This key of the local storage makes them fail, with its value for the ads library's code. */
export const simulatedBannerFailure = () => simulatedSetting('simulated-banner-failure')

/**
 * A browser has no full-screen ads. This key of the local storage simulates them: "on" shows a dialog, "fail" and "hang"
 * do as they say.
 */
export const simulatedInterstitials = () => simulatedSetting('simulated-interstitials')

export const platformAdapter = {
  preCheck: () => ({ canProceed: simulatedInterstitials() !== null, reason: 'unavailable' }),
}
