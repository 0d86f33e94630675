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
