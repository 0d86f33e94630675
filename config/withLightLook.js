const { CodeGenerator, withMainApplication } = require('expo/config-plugins')

/**
 * Keeps the phone's own parts light, as the app is: on a dark phone, what is typed, dialogs and the phone's buttons would
 * be white on white. It comes before anything is drawn.
 */
const withLightLook = (config) =>
  withMainApplication(config, (build) => {
    const delegate = 'androidx.appcompat.app.AppCompatDelegate'
    build.modResults.contents = CodeGenerator.mergeContents({
      tag: 'light-look',
      src: build.modResults.contents,
      newSrc: `    ${delegate}.setDefaultNightMode(${delegate}.MODE_NIGHT_NO)`,
      anchor: /super\.onCreate\(\)/,
      offset: 1,
      comment: '//',
    }).contents
    return build
  })

module.exports = withLightLook
