import { checkPort, demoAddress, runDemo } from './lib/demoServer.mjs'
import { buildEnvironment } from './lib/environment.mjs'
import { install } from './lib/install.mjs'
import { run } from './lib/run.mjs'

await checkPort()
// The page comes from the development server here, so a path alone would not lead to the demo newspaper.
const env = buildEnvironment({ DEMO_ORIGIN: demoAddress })
await install()

// Reload needs the watching that Expo's tools leave out where CI is set.
delete env.CI
const { code } = await Promise.race([runDemo(), run('expo', ['start'], { env })])
process.exit(code)
