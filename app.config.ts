import type { ExpoConfig } from 'expo/config'
import { readSettings } from './config/settings'

const {
  ANALYTICS_FILE: analyticsFile,
  ANDROID_VERSION_CODE: versionCode = '1',
  ...settings
} = readSettings(process.env)

/** Left alone, it measures from the first moment, before the reader has been asked. */
const adsLibrary: [string, object] = [
  'react-native-google-mobile-ads',
  { androidAppId: settings.ADS_APP_ID, delayAppMeasurementInit: true },
]

const face = (fontFamily: string, file: string) => ({
  fontFamily,
  fontDefinitions: [{ path: `./assets/fonts/${file}.ttf`, weight: 400 }],
})
const FACES = [
  face('RedudavarAzov-Adazidi', 'DuplicateSans/RedudavarAzov-Adazidi'),
  face('VorazazerUver-Izuvuz', 'DuplicateSans/VorazazerUver-Izuvuz'),
  face('DuplicateSans-Bold', 'DuplicateSans/DuplicateSans-Bold'),
  face('Ionic-Bold', 'Ionic/Ionic-Bold'),
]

const config: ExpoConfig = {
  name: 'El Trevandal',
  slug: 'el-trevandal',
  version: '1.0.0',
  scheme: 'ruredezevuv',
  // Tablets are let go at the start, and what is better seen sideways asks for it.
  orientation: 'portrait',
  icon: './assets/images/icon.png',
  platforms: ['android', 'web'],
  android: {
    package: 'mx.trevandal.app',
    versionCode: Number(versionCode),
    blockedPermissions: [
      'android.permission.READ_MEDIA_IMAGES',
      'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
      'android.permission.SYSTEM_ALERT_WINDOW',
    ],
    adaptiveIcon: { foregroundImage: './assets/images/icon-foreground.png', backgroundColor: '#00639b' },
    ...(analyticsFile && { googleServicesFile: analyticsFile }),
  },
  web: {
    bundler: 'metro',
    output: 'single',
    name: 'El Trevandal',
    lang: 'es-MX',
    favicon: './assets/images/favicon.png',
  },
  plugins: [
    './config/withSocialApps',
    './config/withLightLook',
    './config/withLivingLine',
    './config/withCleanIntents',
    ['expo-font', { android: { fonts: FACES } }],
    'expo-asset',
    'expo-image',
    'expo-secure-store',
    // Android draws the icon in one colour: anything but white on clear becomes a square.
    ['expo-notifications', { icon: './assets/images/notification.png', color: '#00639b', defaultChannel: 'default' }],
    ['expo-audio', { microphonePermission: false, recordAudioAndroid: false, enableBackgroundPlayback: false }],
    'expo-video',
    'expo-localization',
    'expo-screen-orientation',
    'expo-background-task',
    ['expo-location', { isAndroidForegroundServiceEnabled: false }],
    ['expo-media-library', { granularPermissions: [] }],
    ['expo-splash-screen', { image: './assets/images/splash.png', imageWidth: 160, backgroundColor: '#00639b' }],
    ...(settings.ADS_APP_ID ? [adsLibrary] : []),
    ...(analyticsFile ? ['@react-native-firebase/app'] : []),
  ],
  experiments: { reactCompiler: true },
  extra: { settings },
}

export default config
