// Starts the phone's script without a phone, beside the demo newspaper, and waits for the front page.
// Takes the folder of an export without bytecode.
import fs from 'node:fs'
import path from 'node:path'
import { createDemoServer } from '../demo/server.ts'
import { buildEnvironment } from './lib/environment.mjs'
import { startPhone } from './lib/phone.mjs'
import { root, run } from './lib/run.mjs'

const TIME_LIMIT_MS = 30_000
/** Time for what begins once the page stands. */
const AFTERWARDS_MS = 1000
const ON_THE_FRONT_PAGE = 'Principales'

const fail = (...reasons) => {
  console.error(reasons.join('\n\n'))
  process.exit(1)
}
process.on('unhandledRejection', (error) => fail('A promise failed without anyone hearing it:', error?.stack ?? error))

const env = buildEnvironment({ demo: true })
const newspaper = createDemoServer({ dist: path.join(root, 'dist'), token: env.CSRF_TOKEN })
env.DEMO_ORIGIN = await newspaper.listen({ port: 0, host: '127.0.0.1' })
const config = await run('expo', ['config', '--json', '--type', 'public'], { env, quiet: true })
if (!config.ok) fail(config.output)

const folder = path.join(process.argv[2], '_expo/static/js/android')
const phone = startPhone({
  script: fs.readFileSync(path.join(folder, fs.readdirSync(folder)[0]), 'utf8'),
  manifest: JSON.parse(config.output),
  nodeModules: path.join(root, 'node_modules'),
  onCrash: (reason) => fail('The app would end on a phone:', reason),
})
const wait = (ms) => new Promise((resolve) => setTimeout(resolve, ms))
const end = Date.now() + TIME_LIMIT_MS
while (!phone.texts().includes(ON_THE_FRONT_PAGE)) {
  if (Date.now() > end) fail('The front page does not appear. On the screen:', ...phone.texts())
  await wait(50)
}
await wait(AFTERWARDS_MS)
process.exit()
