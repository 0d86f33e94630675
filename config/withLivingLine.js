const { AndroidConfig, CodeGenerator, withMainApplication } = require('expo/config-plugins')

const IMPORTS = [
  'com.facebook.react.modules.network.OkHttpClientFactory',
  'com.facebook.react.modules.network.OkHttpClientProvider',
  'java.io.File',
  'java.util.concurrent.TimeUnit',
  'okhttp3.Cache',
]

const IN_ON_CREATE = `    // By itself the phone waits for ever, and goes on using a connection that has died. Pings closer together would end
    // slow downloads, and a cache for each client would fill their common folder without end.
    val cache = Cache(File(cacheDir, "http-cache"), 10L * 1024 * 1024)
    OkHttpClientProvider.setOkHttpClientFactory(OkHttpClientFactory {
      OkHttpClientProvider.createClientBuilder()
        .cache(cache)
        .connectTimeout(40, TimeUnit.SECONDS)
        .readTimeout(40, TimeUnit.SECONDS)
        .pingInterval(60, TimeUnit.SECONDS)
        .build()
    })`

/** Ends requests, pictures and connections on which nothing arrives any more. */
const withLivingLine = (config) =>
  withMainApplication(config, (build) => {
    build.modResults.contents = CodeGenerator.mergeContents({
      tag: 'living-line',
      src: AndroidConfig.CodeMod.addImports(build.modResults.contents, IMPORTS, false),
      newSrc: IN_ON_CREATE,
      anchor: /super\.onCreate\(\)/,
      offset: 1,
      comment: '//',
    }).contents
    return build
  })

module.exports = withLivingLine
