const { withAndroidManifest } = require('expo/config-plugins')

/** The schemes of the social networks' own apps, as in src/shared/config/socialAccounts.ts. */
const SCHEMES = ['whatsapp', 'fb', 'twitter', 'vnd.youtube', 'instagram', 'tiktok', 'linkedin']

const canOpen = (scheme) => ({
  action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
  data: [{ $: { 'android:scheme': scheme } }],
})

/** Android tells an app which others are installed only when their schemes are declared. */
const withSocialApps = (config) =>
  withAndroidManifest(config, (build) => {
    const { manifest } = build.modResults
    manifest.queries = [...(manifest.queries ?? []), { intent: SCHEMES.map(canOpen) }]
    return build
  })

module.exports = withSocialApps
module.exports.SCHEMES = SCHEMES
