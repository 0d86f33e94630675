import fs from 'node:fs'
import os from 'node:os'
import path from 'node:path'
import { root, run } from './run.mjs'
import { hashSources } from './sources.mjs'

const SOURCES = ['package.json', 'app.config.ts', 'react-native.config.js', 'tsconfig.json', 'config', 'assets']

const KOTLIN = 'android/app/src/main/java/mx/trevandal/app'
const MAIN_APPLICATION = `${KOTLIN}/MainApplication.kt`

/** What a build for a store has beyond the demo newspaper's settings. */
const MORE_SETTINGS = { ADS_APP_ID: 'ca-app-pub-0~0', ADS_NETWORK_CODE: '0', ANDROID_VERSION_CODE: '7' }

const EXPECTED = [
  ['android/app/build.gradle', "applicationId 'mx.trevandal.app'"],
  ['android/app/build.gradle', 'versionCode 7'],
  [MAIN_APPLICATION, 'setDefaultNightMode'],
  [MAIN_APPLICATION, 'readTimeout(40, TimeUnit.SECONDS)'],
  [MAIN_APPLICATION, 'R.font.xml_ionic_bold'],
  [`${KOTLIN}/MainActivity.kt`, 'Intent(Intent.ACTION_MAIN)'],
  ['android/app/src/main/AndroidManifest.xml', 'DELAY_APP_MEASUREMENT_INIT" android:value="true"'],
  ['android/app/src/main/AndroidManifest.xml', 'READ_MEDIA_IMAGES" tools:node="remove"'],
  ['android/app/src/main/AndroidManifest.xml', 'android:scheme="ruredezevuv"'],
  ['android/app/src/main/AndroidManifest.xml', 'android:scheme="whatsapp"'],
  ['android/app/src/main/AndroidManifest.xml', '@drawable/notification_icon'],
  ['android/app/src/main/res/values/strings.xml', '<string name="app_name">El Trevandal</string>'],
]

/** These stop the app at its start when their identifiers are missing. The project here has the one for ads. */
const BUILT_IN = {
  'react-native-google-mobile-ads': true,
  '@react-native-firebase/app': false,
  '@react-native-firebase/analytics': false,
}

const prebuild = (options) => run('expo', ['prebuild', '--platform', 'android', '--no-install'], options)

/** A key with which someone signs releases. The project brings one of its own, for trying the app. */
const findSigningKey = (folder) =>
  fs
    .readdirSync(folder, { recursive: true })
    .find((name) => /\.(jks|keystore|p12|pfx)$/i.test(name) && path.basename(name) !== 'debug.keystore')

/** Generates the Android project unless it is there already, made from the same sources and settings. */
export async function generateAndroidProject(env) {
  const folder = path.join(root, 'android')
  const note = path.join(folder, '.sources')
  const keys = env.ANALYTICS_FILE ? [env.ANALYTICS_FILE] : []
  const sources = hashSources([...SOURCES, 'package-lock.json', ...keys], env)
  if (fs.existsSync(note) && fs.readFileSync(note, 'utf8') === sources) return { ok: true, output: 'Up to date.' }
  const key = fs.existsSync(folder) && findSigningKey(folder)
  if (key) {
    const place = path.join('android', key)
    return {
      ok: false,
      output: `${place} is a signing key, and android/ is generated anew: move the key elsewhere first.`,
    }
  }
  fs.rmSync(folder, { recursive: true, force: true })
  const result = await prebuild({ env, quiet: true })
  if (result.ok) fs.writeFileSync(note, sources)
  return result
}

/** Generates the Android project in a folder of its own, as a build does, and looks at what decides whether it starts. */
export async function checkAndroidProject(env) {
  const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'android-project-'))
  try {
    for (const name of SOURCES) fs.cpSync(path.join(root, name), path.join(folder, name), { recursive: true })
    fs.symlinkSync(path.join(root, 'node_modules'), path.join(folder, 'node_modules'), 'junction')

    const options = { env, cwd: folder, quiet: true }
    const generated = await prebuild({ ...options, env: { ...env, ...MORE_SETTINGS } })
    if (!generated.ok) return generated
    const linked = await run(
      'expo-modules-autolinking',
      ['react-native-config', '--platform', 'android', '--json'],
      options,
    )
    if (!linked.ok) return linked

    const libraries = Object.keys(JSON.parse(linked.output).dependencies)
    const problems = [
      ...EXPECTED.filter(([file, text]) => !fs.readFileSync(path.join(folder, file), 'utf8').includes(text)).map(
        ([file, text]) => `${file} lacks ${text}`,
      ),
      ...Object.entries(BUILT_IN)
        .filter(([name, isBuiltIn]) => libraries.includes(name) !== isBuiltIn)
        .map(([name, isBuiltIn]) => `${name} is ${isBuiltIn ? 'left out' : 'built in without its settings'}`),
    ]
    return { ok: problems.length === 0, output: problems.join('\n') }
  } finally {
    fs.rmSync(folder, { recursive: true, force: true })
  }
}
