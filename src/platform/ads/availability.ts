import { TurboModuleRegistry } from 'react-native'

/** Whether this build can show ads at all. Asked while screens are drawn and before every move, so it loads nothing. */
export const hasAds = () => TurboModuleRegistry.get('RNGoogleMobileAdsModule') !== null

/** For full-screen ads. */
export const platformAdapter = {
  preCheck: () => ({ canProceed: hasAds(), reason: 'unavailable' }),
}
