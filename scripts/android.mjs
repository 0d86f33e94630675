import fs from 'node:fs'
import path from 'node:path'
import { generateAndroidProject } from './lib/androidProject.mjs'
import { checkPort, demoPort, runDemo } from './lib/demoServer.mjs'
import { buildEnvironment } from './lib/environment.mjs'
import { install } from './lib/install.mjs'
import { fail, run } from './lib/run.mjs'

const onPath = (name) =>
  (process.env.PATH ?? '').split(path.delimiter).some((folder) => fs.existsSync(path.join(folder, name)))
if (!process.env.ANDROID_HOME && !onPath('adb')) {
  fail('The Android SDK is missing: install Android Studio and set ANDROID_HOME to its SDK folder.')
}

await checkPort()
// An emulator reaches this machine under an address of its own.
const env = buildEnvironment({ DEMO_ORIGIN: `http://10.0.2.2:${demoPort}` })
await install()

const { ok, output } = await generateAndroidProject(env)
if (!ok) fail(`${output}\nThe Android project could not be generated: see the message above.`)

delete env.CI
const { code } = await Promise.race([runDemo(), run('expo', ['run:android'], { env })])
process.exit(code)
