const { AndroidConfig, CodeGenerator, withMainActivity } = require('expo/config-plugins')

const AT_START = `    // From the list of recent apps, and after it has ended the app, Android repeats what first started it. What the
    // reader has tapped now comes right after.
    val isFromHistory = intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (isFromHistory || savedInstanceState != null) intent = Intent(Intent.ACTION_MAIN)
    dropExtrasOfLink(intent)`

const IN_CLASS = `  override fun onNewIntent(intent: Intent) {
    dropExtrasOfLink(intent)
    // Whoever asks later what started the app is told the newest link.
    setIntent(intent)
    super.onNewIntent(intent)
  }

  // With extras a link on any web page could pass for a notification of the newspaper.
  private fun dropExtrasOfLink(intent: Intent) {
    if (intent.data != null) intent.replaceExtras(Bundle())
  }
`

/** Has the app hear what the reader tapped last, and nothing that a web page makes up. */
const withCleanIntents = (config) =>
  withMainActivity(config, (build) => {
    const add = (src, tag, anchor, offset, newSrc) =>
      CodeGenerator.mergeContents({ tag, src, newSrc, anchor, offset, comment: '//' }).contents
    let source = AndroidConfig.CodeMod.addImports(build.modResults.contents, ['android.content.Intent'], false)
    source = add(source, 'intent-at-start', /super\.onCreate\(/, 0, AT_START)
    build.modResults.contents = add(source, 'new-intent', /^class MainActivity/m, 1, IN_CLASS)
    return build
  })

module.exports = withCleanIntents
