import { TurboModuleRegistry } from 'react-native'

/** Whether this build can show ads at all. Asked while screens are drawn and before every move, so it loads nothing. */
export const hasAds = () => TurboModuleRegistry.get('RNGoogleMobileAdsModule') !== null

export const hasInterstitials = hasAds
