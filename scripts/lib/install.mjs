import fs from 'node:fs'
import path from 'node:path'
import { fail, root, run, seconds } from './run.mjs'

const readJson = (file) => JSON.parse(fs.readFileSync(path.join(root, file), 'utf8'))

function checkNode() {
  const wanted = readJson('package.json').engines.node.replace('>=', '')
  const [major, minor] = process.versions.node.split('.').map(Number)
  const [wantedMajor, wantedMinor] = wanted.split('.').map(Number)
  if (major > wantedMajor || (major === wantedMajor && minor >= wantedMinor)) return
  fail(`Node.js ${process.versions.node} is too old: install version ${wanted} or later from https://nodejs.org.`)
}

/** npm notes what it installed as its last act, so an interrupted installation counts as none. */
function isInstalled() {
  const note = 'node_modules/.package-lock.json'
  if (!fs.existsSync(path.join(root, note))) return false
  const installed = readJson(note).packages
  return Object.entries(readJson('package-lock.json').packages).every(
    ([place, { version, optional }]) => place === '' || optional || installed[place]?.version === version,
  )
}

/** Makes a fresh clone ready: the right Node.js, and the libraries that the lock file names. */
export async function install() {
  checkNode()
  if (isInstalled()) return
  const start = performance.now()
  console.log('Installing the libraries (about a minute the first time)…')
  const { ok, output } = await run('npm', ['ci', '--include=dev', '--no-audit', '--no-fund'], { quiet: true })
  if (!ok) fail(`${output}\nThe libraries could not be installed: see npm's message above.`)
  console.log(`Installed in ${seconds(start)}.`)
}
