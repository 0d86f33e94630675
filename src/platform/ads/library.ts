import { TurboModuleRegistry } from 'react-native'

/**
 * A build without the ads identifier has no native part. The library must not even be loaded then: an error while a
 * module loads ends the app, and no `catch` stops it.
 */
export const loadAdsLibrary = () =>
  TurboModuleRegistry.get('RNGoogleMobileAdsModule')
    ? // eslint-disable-next-line @typescript-eslint/no-require-imports
      (require('react-native-google-mobile-ads') as typeof import('react-native-google-mobile-ads'))
    : null
