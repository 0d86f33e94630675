const path = require('node:path')
const { getDefaultConfig } = require('expo/metro-config')
const { readSettings } = require('./config/settings')

const config = getDefaultConfig(__dirname)

// A module runs when it is first used, so that the first screen does not wait for the others' code.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
})

// Settings are written into the scripts, so a build with other settings must not reuse what an earlier one kept.
config.cacheVersion = JSON.stringify(readSettings(process.env))

/**
 * What libraries bring along for things that this app draws by itself: lists inside `Animated`, the stack's own header,
 * pictures from SVG text. In a browser the front page would wait for them, some 25 KB.
 */
const UNUSED_IN_BROWSER = [
  /react-native-web.dist.vendor.react-native.Animated.components.Animated(Flat|Section)List/,
  /@react-navigation.elements.lib.module.(Badge|Button|Header.Header|Header.HeaderSearchBar)\.js/,
  /react-native-svg.lib.module.(deprecated|xml)/,
  // The printed edition's reader zooms, which takes gestures on a plain view and timed values.
  /react-native-reanimated.lib.module.(layoutReanimation.(defaultAnimations|defaultTransitions|web.animation)|screenTransition|component.FlatList)/,
  /react-native-gesture-handler.lib.module.(components|web_hammer)|hammerjs/,
]

/** As published, the list's code asks for the whole toolkit; its sources ask for what they use. */
const SOURCES_IN_BROWSER = { '@shopify/flash-list': '@shopify/flash-list/src/index' }

/** Of its package articles need the HTML parser alone, without its table of entities: the app has a shorter one. */
const HTML_PARSER = path.join(path.dirname(require.resolve('htmlparser2')), '../esm/Parser.js')
const ENTITY_TABLE = /entities.dist.esm.generated.decode-data-html\.js$/

config.resolver.resolveRequest = (context, name, platform) => {
  if (name === 'htmlparser2') return { type: 'sourceFile', filePath: HTML_PARSER }
  const isBrowser = platform === 'web'
  const found = context.resolveRequest(context, (isBrowser && SOURCES_IN_BROWSER[name]) || name, platform)
  const unused = isBrowser ? [ENTITY_TABLE, ...UNUSED_IN_BROWSER] : [ENTITY_TABLE]
  return unused.some((place) => place.test(found.filePath)) ? { type: 'empty' } : found
}

module.exports = config
