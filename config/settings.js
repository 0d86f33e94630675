/**
 * What the app reads from its surroundings when it is built. `.env.example` explains each and holds the demo
 * newspaper's values; a `.env` beside it, or the environment itself, replaces them.
 */
const required = true

/**
 * Kinds: address (http, https, or for the browser a path on the server that serves the app), text, number, file.
 * `needs`: of no use without this other one.
 */
const SETTINGS = {
  WEBSITE_ORIGIN: { kind: 'address', required },
  CLUB_ORIGIN: { kind: 'address', required },
  EXPERIENCIAS_URL: { kind: 'address', required },
  MUNDIAL_SITE_ORIGIN: { kind: 'address', required },
  API_URL_BASE_CACHE: { kind: 'address', required },
  API_URL_BACK: { kind: 'address', required },
  CSRF_TOKEN: { kind: 'text', required },
  API_RIVAVIDADUV_IVE_BASE: { kind: 'address', required },
  APP_UPDATE_CACHE_TTL_MS: { kind: 'number' },
  QUERYLY_ENDPOINT: { kind: 'address', required },
  API_KEY_QUERYLY: { kind: 'text', required },
  API_BASE_PIANO: { kind: 'address' },
  API_BASE_NOTIFICATIONS: { kind: 'address' },
  API_BASE_AUDIO: { kind: 'address' },
  AUDIO_DEBUG_MODE: { kind: 'text' },
  API_BASE_PODCAST: { kind: 'address' },
  ACAST_API_KEY: { kind: 'text' },
  CRM_BASE_URL: { kind: 'address' },
  CRM_EMAIL: { kind: 'text' },
  CRM_PASSWORD: { kind: 'text' },
  HEMEROTECA_FEED_URL_BASE: { kind: 'address' },
  HEMEROTECA_FEED__KEY: { kind: 'text' },
  HEMEROTECA_AUTH_URL_BASE: { kind: 'address' },
  HEMEROTECA_AUTH__KEY: { kind: 'text' },
  MUNDIAL_BFF_URL: { kind: 'address' },
  MUNDIAL_MEDIA_URL: { kind: 'address' },
  QUINIELA_BASE_URL: { kind: 'address' },
  ANALYTICS_BASE_URL: { kind: 'address' },
  ANALYTICS_API_KEY: { kind: 'text' },
  PUSH_PROJECT_ID: { kind: 'text', needs: 'ANALYTICS_FILE' },
  NOTIFICATION_EXCLUDED_TOPICS: { kind: 'text' },
  ADS_NETWORK_CODE: { kind: 'text' },
  ADS_APP_ID: { kind: 'text', needs: 'ADS_NETWORK_CODE' },
  ANALYTICS_FILE: { kind: 'file' },
  ANDROID_VERSION_CODE: { kind: 'number' },
}

const EXPECTED = {
  address: 'an address such as https://api.example.com, or for the browser build a path such as /servicios/app',
  number: 'a whole number',
  file: 'the path of an existing file',
  text: 'a text',
}

function fits(kind, value) {
  if (kind === 'number') return /^\d+$/.test(value)
  if (kind === 'file') return require('node:fs').existsSync(value)
  if (kind !== 'address') return true
  if (/^\/(?!\/)|^\/\/\w+\.localhost$/.test(value)) return true
  return /^https?:\/\//.test(value) && URL.canParse(value)
}

/** The address that a path or a host stands for. A host of the server's own has the server's port. */
function addressAt(origin, value) {
  const address = new URL(value, origin)
  address.port = new URL(origin).port
  return address.href.replace(/\/$/, '')
}

/**
 * Checks the settings and gives those that are set. A path such as "/servicios/app" means the server that serves the
 * browser app, "//club.localhost" another host of it; a phone has no such server, so `DEMO_ORIGIN` names it there.
 */
function readSettings(env) {
  const settings = {}
  for (const [key, { kind, required: isRequired, needs }] of Object.entries(SETTINGS)) {
    const value = env[key]?.trim()
    if (!value) {
      if (isRequired) throw new Error(`${key} is missing: expected ${EXPECTED[kind]}. See .env.example.`)
      continue
    }
    if (!fits(kind, value)) throw new Error(`${key} is malformed: expected ${EXPECTED[kind]}. See .env.example.`)
    if (needs && !env[needs]?.trim()) throw new Error(`${key} needs ${needs} too. See .env.example.`)
    const isPath = kind === 'address' && value.startsWith('/')
    settings[key] = isPath && env.DEMO_ORIGIN ? addressAt(env.DEMO_ORIGIN, value) : value
  }
  return settings
}

module.exports = { SETTINGS, readSettings }
