const fs = require('node:fs')
const path = require('node:path')

// Android Studio builds without our scripts, and its build reads .env for everything but this file.
const ownSettings = path.join(__dirname, '.env')
if (!process.env.EXPO_NO_DOTENV && fs.existsSync(ownSettings)) process.loadEnvFile(ownSettings)

// Both libraries stop the app at its start when their identifiers are missing, so a build without them leaves them out.
const leftOut = { platforms: { android: null, ios: null } }

module.exports = {
  dependencies: {
    ...(!process.env.ADS_APP_ID && { 'react-native-google-mobile-ads': leftOut }),
    ...(!process.env.ANALYTICS_FILE && {
      '@react-native-firebase/app': leftOut,
      '@react-native-firebase/analytics': leftOut,
    }),
  },
}
