import { createClient } from '@/infrastructure/api/client'
import { appVersion, setting } from '@/shared/config/settings'
import { log } from '@/shared/lib/log'
import { errorText } from '@/shared/utils/errorText'
import { parseAppUpdateResponse, type AppUpdateInfo } from '@/shared/utils/parsers/parseAppUpdateResponse'

const appApi = createClient({ base: 'API_RIVAVIDADUV_IVE_BASE', timeout: 5000 })
const DEFAULT_CACHE_TTL_MS = 300_000
const MIN_CACHE_TTL_MS = 1000

/** Asks whether this version of the app may still be used. The service compares the versions, the app does not. */
export class AppUpdateService {
  private static instance?: AppUpdateService

  static getInstance() {
    return (this.instance ??= new AppUpdateService())
  }

  private cached?: { result: AppUpdateInfo | null; startedAt: number }
  private readonly cacheTtlMs = resolveCacheTtlMs()

  /** Never rejects: null stands for every failure, which is remembered like an answer. */
  async checkForUpdate(): Promise<AppUpdateInfo | null> {
    const startedAt = Date.now()
    if (this.cached && startedAt - this.cached.startedAt < this.cacheTtlMs) return this.cached.result
    const result = await requestUpdateInfo()
    this.cached = { result, startedAt }
    return result
  }
}

async function requestUpdateInfo() {
  const versionText = appVersion || '0'
  const currentVersion = Number.parseInt(versionText, 10)
  if (Number.isNaN(currentVersion)) {
    log.warn('[AppUpdateService] Cannot parse currentVersion:', versionText)
    return null
  }
  try {
    const query = { platform: 'android', current_version: currentVersion }
    const info = parseAppUpdateResponse(await appApi.read('/app/version', { query }), currentVersion)
    log.info('[AppUpdateService] Update check result:', info.updateMode)
    return info
  } catch (error) {
    log.warn('[AppUpdateService] Update check failed silently:', errorText(error))
    return null
  }
}

function resolveCacheTtlMs() {
  const text = setting('APP_UPDATE_CACHE_TTL_MS')
  if (!text.trim()) return DEFAULT_CACHE_TTL_MS
  const ttl = Number.parseInt(text, 10)
  if (ttl >= MIN_CACHE_TTL_MS) return ttl
  log.warn('[AppUpdateService] Invalid APP_UPDATE_CACHE_TTL_MS, using default:', text)
  return DEFAULT_CACHE_TTL_MS
}
