import { checkPort, runDemo } from './lib/demoServer.mjs'
import { buildEnvironment } from './lib/environment.mjs'
import { install } from './lib/install.mjs'
import { fail } from './lib/run.mjs'
import { buildWeb } from './lib/webBuild.mjs'

await checkPort()
const env = buildEnvironment()
await install()

console.log('Building the app for the browser, if its sources changed…')
const { ok, output } = await buildWeb(env)
if (!ok) fail(`${output}\nThe app could not be built: see the message above.`)

const { code } = await runDemo(env)
process.exit(code)
