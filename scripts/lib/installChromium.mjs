import fs from 'node:fs'
import { findChromium } from './chromium.mjs'
import { run } from './run.mjs'

const MISSING = 'Chromium is missing: install it, or name the program of a Chrome or Chromium in CHROMIUM_PATH.'

/** Installs Debian's package where there is no browser and this user may; says what is missing otherwise. */
export async function installChromium() {
  if (findChromium()) return { ok: true, output: '' }
  if (process.getuid?.() !== 0 || !fs.existsSync('/etc/debian_version')) return { ok: false, output: MISSING }
  const options = { env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' }, quiet: true }
  const update = await run('apt-get', ['update'], options)
  return update.ok ? run('apt-get', ['install', '-y', 'chromium'], options) : update
}
