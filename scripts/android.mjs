import path from 'node:path'
import { generateAndroidProject } from './lib/androidProject.mjs'
import { checkPort, demoAddress, demoPort, runDemo } from './lib/demoServer.mjs'
import { buildEnvironment } from './lib/environment.mjs'
import { install } from './lib/install.mjs'
import { fail, run } from './lib/run.mjs'

process.env.PATH += path.delimiter + path.join(process.env.ANDROID_HOME ?? '', 'platform-tools')
const adb = (...args) => run('adb', args, { quiet: true })
if (!(await adb('start-server')).ok) {
  fail('The Android SDK is missing: install Android Studio and set ANDROID_HOME to its SDK folder.')
}

await checkPort()
const env = buildEnvironment({ DEMO_ORIGIN: demoAddress })
await install()

const { ok, output } = await generateAndroidProject(env)
if (!ok) fail(`${output}\nThe Android project could not be generated: see the message above.`)

/** Lets every phone and emulator find the demo newspaper at its own localhost. */
async function connectPhones() {
  const port = `tcp:${demoPort}`
  const { output } = await adb('devices')
  for (const [, phone] of output.matchAll(/^(\S+)\s+device$/gm)) await adb('-s', phone, 'reverse', port, port)
}
// Again and again: the emulator starts only later, and a phone that was unplugged has forgotten it.
setInterval(connectPhones, 2000)

delete env.CI
const { code } = await Promise.race([runDemo(), run('expo', ['run:android'], { env })])
process.exit(code)
