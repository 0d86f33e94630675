// Starts the phone's script without a phone, beside the demo newspaper, and waits for the front page. Node.js accepts
// scripts that the phone's engine refuses, so that engine's compiler reads it too.
// Takes the folder of an export without bytecode.
import fs from 'node:fs'
import path from 'node:path'
import { createDemoServer } from '../demo/server.ts'
import { buildEnvironment } from './lib/environment.mjs'
import { startPhone } from './lib/phone.mjs'
import { root, run } from './lib/run.mjs'

/** Three seconds will do, if nothing else runs on the machine. */
const TIME_LIMIT_MS = 90_000
/** Time for what begins once the page stands. */
const AFTERWARDS_MS = 1000
const ON_THE_FRONT_PAGE = 'Principales'
const COMPILERS = { linux: 'linux64-bin/hermesc', darwin: 'osx-bin/hermesc', win32: 'win64-bin/hermesc.exe' }

const fail = (...reasons) => {
  console.error(reasons.join('\n\n'))
  process.exit(1)
}
process.on('unhandledRejection', (error) => fail('A promise failed without anyone hearing it:', error?.stack ?? error))

const nodeModules = path.join(root, 'node_modules')
const folder = path.join(process.argv[2], '_expo/static/js/android')
const script = path.join(folder, fs.readdirSync(folder)[0])
const compiler = path.join(nodeModules, 'hermes-compiler/hermesc', COMPILERS[process.platform])
const compiling = run(compiler, ['-w', '-emit-binary', '-O0', '-out', `${script}.hbc`, script], { quiet: true })

const env = buildEnvironment({ demo: true })
const newspaper = createDemoServer({ token: env.CSRF_TOKEN })
env.DEMO_ORIGIN = await newspaper.listen({ port: 0, host: '127.0.0.1' })
const config = await run('expo', ['config', '--json', '--type', 'public'], { env, quiet: true })
if (!config.ok) fail(config.output)

const phone = startPhone({
  script: fs.readFileSync(script, 'utf8'),
  manifest: JSON.parse(config.output),
  nodeModules,
  onCrash: (reason) => fail('The app would end on a phone:', reason),
})
const wait = (ms) => new Promise((resolve) => setTimeout(resolve, ms))
const end = Date.now() + TIME_LIMIT_MS
while (!phone.texts().includes(ON_THE_FRONT_PAGE)) {
  if (Date.now() > end) fail('The front page does not appear. On the screen:', ...phone.texts())
  await wait(50)
}
await wait(AFTERWARDS_MS)

const { ok, output } = await compiling
if (!ok) fail("The phone's engine refuses the script:", output)
process.exit()
