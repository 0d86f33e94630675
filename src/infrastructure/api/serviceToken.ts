import { loadSecret, removeSecret, storeSecret } from '@/infrastructure/storage/secrets'
import { log } from '@/shared/lib/log'
import { getMexicoTimestamp } from '@/shared/utils/mexicoTime'
import { readNumber, readRecord, readText } from '@/shared/utils/read'
import type { TokenSource } from './client'

const LIFETIME_MS = 18 * 3_600_000

interface HeldToken {
  token: string
  /** When it was obtained, on Mexico City's wall clock. */
  timestamp: number
}

interface ServiceToken extends TokenSource {
  readonly held: HeldToken | undefined
}

/** The token of one of the newspaper's service accounts, kept in the secure store for 18 hours. */
export function createServiceToken(name: string, authenticate: () => Promise<string>): ServiceToken {
  let held: HeldToken | undefined
  let asking: Promise<string> | undefined

  async function obtain() {
    held ??= await readStored(name)
    const now = getMexicoTimestamp()
    if (held && now - held.timestamp < LIFETIME_MS) return held.token
    const token = await authenticate()
    held = { token, timestamp: now }
    await storeSecret(name, JSON.stringify(held))
    return token
  }

  return {
    get held() {
      return held
    },
    // Callers at the same time share one login.
    get: () => (asking ??= obtain().finally(() => (asking = undefined))),
    async drop() {
      held = undefined
      await removeSecret(name).catch((error: unknown) =>
        log.warn(`[serviceToken] "${name}" was not removed`, { error }),
      )
    },
  }
}

async function readStored(name: string): Promise<HeldToken | undefined> {
  try {
    const record = readRecord(JSON.parse((await loadSecret(name)) ?? 'null'))
    const token = readText(record.token)
    const timestamp = readNumber(record.timestamp)
    return token && timestamp !== undefined ? { token, timestamp } : undefined
  } catch {
    // Unreadable, so there is none: the service gives another.
    return undefined
  }
}
