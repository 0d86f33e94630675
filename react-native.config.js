const fs = require('node:fs')
const path = require('node:path')

const project = path.join(__dirname, 'android/app')
const hasFile = (file) => fs.existsSync(path.join(project, file))

// Both libraries stop the app at its start when their identifiers are missing, so a project without them leaves them out.
// The project itself says which it has: the settings may have changed since it was generated.
const manifest = 'src/main/AndroidManifest.xml'
const hasAdsId =
  hasFile(manifest) && fs.readFileSync(path.join(project, manifest), 'utf8').includes('gms.ads.APPLICATION_ID')

const leftOut = { platforms: { android: null, ios: null } }

module.exports = {
  dependencies: {
    ...(!hasAdsId && { 'react-native-google-mobile-ads': leftOut }),
    ...(!hasFile('google-services.json') && {
      '@react-native-firebase/app': leftOut,
      '@react-native-firebase/analytics': leftOut,
    }),
  },
}
