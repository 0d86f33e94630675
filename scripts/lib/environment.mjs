import fs from 'node:fs'
import { createRequire } from 'node:module'
import path from 'node:path'
import util from 'node:util'
import { fail, root } from './run.mjs'

const { SETTINGS, readSettings } = createRequire(import.meta.url)('../../config/settings.js')

const readFile = (name) => util.parseEnv(fs.readFileSync(path.join(root, name), 'utf8'))

/**
 * The environment of a build: the settings checked, and Expo's tools kept from going online, asking questions or
 * reading settings of their own. `demo` takes the demo newspaper's settings, whatever this machine has.
 */
export function buildEnvironment({ demo = false, ...more } = {}) {
  const env = { ...process.env }
  if (demo) for (const key of [...Object.keys(SETTINGS), 'DEMO_ORIGIN']) delete env[key]
  const file = !demo && fs.existsSync(path.join(root, '.env')) ? '.env' : '.env.example'
  const all = { ...readFile(file), ...env, ...more }
  try {
    readSettings(all)
  } catch (error) {
    fail(error.message)
  }
  return { ...all, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_DOTENV: '1' }
}

/** The settings of an environment as one text, to tell whether a build was made with others. */
export const settingsText = (env) => JSON.stringify(readSettings(env))
