import fs from 'node:fs'
import os from 'node:os'
import path from 'node:path'
import util from 'node:util'
import { checkAndroidProject } from './lib/androidProject.mjs'
import { findChromium } from './lib/chromium.mjs'
import { buildEnvironment } from './lib/environment.mjs'
import { install } from './lib/install.mjs'
import { installChromium } from './lib/installChromium.mjs'
import { root, run, seconds } from './lib/run.mjs'
import { buildWeb } from './lib/webBuild.mjs'

const env = buildEnvironment({ demo: true })
await install()

const cache = path.join(root, '.cache')
fs.mkdirSync(cache, { recursive: true })
const cached = (name) => path.join(cache, name)
const tool = (command, ...args) => run(command, args, { env, quiet: true })

let passed = 0
const failures = []
/** Tests that passed only when they were tried again, each with its first failure. */
const flaky = []

/** Runs one check and prints its result at once; what it said, when it failed, comes at the end. */
async function check(name, action) {
  const start = performance.now()
  const result = await action().catch((error) => ({ ok: false, output: error.stack }))
  const counts = result.counts ?? { passed: result.ok ? 1 : 0, failed: 0 }
  // A tool that stopped before its first test counts as a failure too.
  const failed = result.ok ? 0 : Math.max(1, counts.failed)
  passed += counts.passed
  if (failed) failures.push({ name, failed, output: result.output })
  const detail = result.counts ? `: ${counts.passed} passed, ${failed} failed` : ''
  console.log(`${result.ok ? '✓' : '✗'} ${name}${detail} (${seconds(start)})`)
  return result.ok
}

/** Runs a test tool that leaves a report in a file, and counts its tests. */
async function counted(report, action, count) {
  fs.rmSync(report, { force: true })
  const result = await action()
  return fs.existsSync(report) ? { ...result, counts: count(JSON.parse(fs.readFileSync(report, 'utf8'))) } : result
}

const unitTests = () =>
  counted(
    cached('jest.json'),
    () => tool('jest', '--json', '--outputFile', cached('jest.json'), '--cacheDirectory', cached('jest')),
    (report) => ({ passed: report.numPassedTests, failed: report.numFailedTests + report.numRuntimeErrorTestSuites }),
  )

const specsOf = ({ specs, suites = [] }) => [...specs, ...suites.flatMap(specsOf)]

const flakyOf = ({ suites }) =>
  suites.flatMap(specsOf).flatMap(({ file, line, title, tests }) =>
    tests
      .filter(({ status }) => status === 'flaky')
      .map(({ results: [{ errors }] }) => {
        // Where the time is up, the second one says what was waited for.
        const { message, location } = errors[1] ?? errors[0]
        return `${file}:${location?.line ?? line} "${title}": ${message.split('\n')[0]}`
      }),
  )

async function browserRuns() {
  const found = await chromium
  if (!found.ok) return found
  const report = cached('playwright.json')
  const settings = { ...env, CHROMIUM_PATH: findChromium(), PLAYWRIGHT_JSON_OUTPUT_FILE: report }
  return counted(
    report,
    () => run('playwright', ['test', '--config', 'e2e', '--reporter', 'list,json'], { env: settings, quiet: true }),
    (report) => {
      flaky.push(...flakyOf(report))
      const { stats, errors } = report
      return { passed: stats.expected + stats.flaky, failed: stats.unexpected + errors.length }
    },
  )
}

async function androidBundle() {
  const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'android-bundle-'))
  try {
    const exported = await tool(
      'expo',
      'export',
      '--platform',
      'android',
      '--no-bytecode',
      '--no-minify',
      '--output-dir',
      folder,
    )
    return exported.ok ? await tool(process.execPath, '--import', 'tsx', 'scripts/phone-start.mjs', folder) : exported
  } finally {
    fs.rmSync(folder, { recursive: true, force: true })
  }
}

const start = performance.now()
console.log('Checking everything (a few minutes the first time)…')

const chromium = installChromium()

// Three rows at a time fill eight processors; everything at once would make tests miss their time limits.
let isBuilt = false
const buildAndTest = async () => {
  isBuilt = await check('Browser build', () => buildWeb(env))
  if (isBuilt) await check('Script sizes', () => tool(process.execPath, 'scripts/script-sizes.mjs'))
  await check('Unit and component tests', unitTests)
}
const checkSources = async () => {
  await check('Import cycles', () => tool(process.execPath, 'scripts/import-cycles.mjs'))
  await check('Compiled functions', () => tool(process.execPath, 'scripts/compiled-functions.mjs'))
  await check('Formatting', () =>
    tool('prettier', '--check', '.', '--cache', '--cache-location', cached('prettier'), '--log-level', 'warn'),
  )
  await check('Types', () => tool('tsc', '--noEmit', '--incremental', '--tsBuildInfoFile', cached('types.tsbuildinfo')))
  await check('Lint', () => tool('eslint', '.', '--max-warnings', '0', '--cache', '--cache-location', cached('eslint')))
}
const checkAndroid = async () => {
  await check('Android bundle', androidBundle)
  await check('Android project', () => checkAndroidProject(env))
}
await Promise.all([buildAndTest(), checkSources(), checkAndroid()])

// Alone, so that a busy machine does not disturb what they time.
await check('Runs in Chromium', async () =>
  isBuilt ? browserRuns() : { ok: false, output: 'Not run: there is no browser build.' },
)

const tell = (title, text) => console.log(`\n──── ${title} ────\n${util.stripVTControlCharacters(text).trim()}`)
for (const { name, output } of failures) tell(name, output)
if (flaky.length) tell('Passed only when tried again', flaky.join('\n'))
const failed = failures.reduce((sum, failure) => sum + failure.failed, 0)
console.log(`\nEverything took ${seconds(start)}.\n${passed} passed, ${failed} failed`)
process.exitCode = failed ? 1 : 0
