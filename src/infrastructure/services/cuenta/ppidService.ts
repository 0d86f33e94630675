import { keyValue } from '@/platform/keyValue'
import { log } from '@/shared/lib/log'
import { createUuid } from '@/shared/utils/createUuid'

const KEY = 'user_ppid'

let held: string | undefined
let lookup: Promise<string> | undefined

/** Names this installation of the app to the newspaper and its ads. It outlives every login and logout. */
export const ppidService = {
  /** Without waiting: undefined until the first `getPPID` has ended. */
  getCached: () => held,

  /** Never rejects: when the device keeps nothing, the caller gets an id for this once. */
  async getPPID() {
    if (held) return held
    // Callers at the same moment must get the same id.
    lookup ??= find().finally(() => (lookup = undefined))
    try {
      return await lookup
    } catch (error) {
      log.error('[ppidService] Error obteniendo PPID', error)
      return held ?? generatePPID()
    }
  },

  savePPID: (id: string) => keyValue.setItem(KEY, id).catch(failed('guardando')),

  async clearPPID() {
    await keyValue.removeItem(KEY).catch(failed('eliminando'))
    held = undefined
  },

  async hasPPID() {
    try {
      return Boolean(await keyValue.getItem(KEY))
    } catch (error) {
      log.error('[ppidService] Error verificando PPID', error)
      return false
    }
  },
}

const failed = (doing: string) => (error: unknown) => {
  log.error(`[ppidService] Error ${doing} PPID`, error)
  throw error
}

async function find() {
  const stored = await keyValue.getItem(KEY)
  held = stored || generatePPID()
  if (!stored) await ppidService.savePPID(held)
  return held
}

export const generatePPID = createUuid
