import fs from 'node:fs'
import os from 'node:os'
import path from 'node:path'
import { root, run } from './run.mjs'

const SOURCES = ['package.json', 'app.config.ts', 'react-native.config.js', 'tsconfig.json', 'config', 'assets']

const EXPECTED = [
  ['android/app/build.gradle', "applicationId 'mx.trevandal.app'"],
  ['android/app/src/main/AndroidManifest.xml', 'android:scheme="ruredezevuv"'],
  ['android/app/src/main/AndroidManifest.xml', 'android:scheme="whatsapp"'],
  ['android/app/src/main/AndroidManifest.xml', '@drawable/notification_icon'],
  ['android/app/src/main/res/values/strings.xml', '<string name="app_name">El Trevandal</string>'],
]

// These stop the app at its start when their identifiers are missing.
const LEFT_OUT = ['react-native-google-mobile-ads', '@react-native-firebase/app', '@react-native-firebase/analytics']

/** Generates the Android project in a folder of its own, as a build does, and looks at what decides whether it starts. */
export async function checkAndroidProject(env) {
  const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'android-project-'))
  try {
    for (const name of SOURCES) fs.cpSync(path.join(root, name), path.join(folder, name), { recursive: true })
    fs.symlinkSync(path.join(root, 'node_modules'), path.join(folder, 'node_modules'), 'junction')

    const options = { env, cwd: folder, quiet: true }
    const prebuild = await run('expo', ['prebuild', '--platform', 'android', '--no-install'], options)
    if (!prebuild.ok) return prebuild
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
      ...LEFT_OUT.filter((name) => libraries.includes(name)).map((name) => `${name} is built in without its settings`),
    ]
    return { ok: problems.length === 0, output: problems.join('\n') }
  } finally {
    fs.rmSync(folder, { recursive: true, force: true })
  }
}
