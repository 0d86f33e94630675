import type { DeviceInfo, UserProfileData, UserType, Usuario } from '@/domain/entities/usuario'
import { secureStore } from '@/platform/secureStore'
import { readUserProfile } from '@/shared/utils/parsers/parsePianoProfile'
import { parseDataClub } from '@/shared/utils/parsers/parseUsuario'
import { decodeJson, isRecord, readNumber, readRecord, readText } from '@/shared/utils/read'

const DATA = 'user_data'
const TYPE = 'user_type'
const REFRESHED_AT = 'user_last_refresh'
const PROFILE = 'user_profile_data'

/** The reader has left, and must not come back in this run though the device refuses to delete them. */
let isRefused = false

/** The reader's session in the device's secure store. */
export const storedSession = {
  async read(): Promise<Usuario | null> {
    if (isRefused) return null
    const [data, type, refreshedAt] = await Promise.all(
      [DATA, TYPE, REFRESHED_AT].map((key) => secureStore.getItem(key)),
    )
    const isKnown = type === 'registrado' || type === 'anonimo'
    const usuario = isKnown ? parseStored(data, refreshedAt, type) : null
    // Of a damaged session nothing may stay behind, least of all its tokens.
    if (type && !usuario) await this.clear()
    return usuario
  },

  async write(usuario: Usuario) {
    await this.writeUsuario(usuario)
    await secureStore.setItem(REFRESHED_AT, String(usuario.tokenRefreshedAt))
    // Last, because a session without it is none: a device that fails in between holds no half of one.
    await secureStore.setItem(TYPE, usuario.tipoUsuario)
  },

  writeType: (type: UserType) => secureStore.setItem(TYPE, type),

  async writeUsuario({ devices: _, ...usuario }: Usuario) {
    await secureStore.setItem(DATA, JSON.stringify(usuario))
    // Not before: what a failed write leaves there is still the last reader's.
    isRefused = false
  },

  /** Takes the reader's profile along. Never rejects. */
  async clear() {
    const answers = await Promise.allSettled([DATA, TYPE, REFRESHED_AT, PROFILE].map(forget))
    isRefused = answers.some(({ status }) => status === 'rejected')
  },

  /** The profile as it was when this reader last saw it. */
  async readProfile(id: string) {
    const record = readRecord(decodeJson(await secureStore.getItem(PROFILE)))
    return record.id === id ? readUserProfile(record) : null
  },

  writeProfile: (id: string, profile: UserProfileData | null) =>
    secureStore.setItem(PROFILE, JSON.stringify({ id, ...profile })),

  clearProfile: () => secureStore.deleteItem(PROFILE),
}

/** The next start takes an empty entry for none. */
const forget = (key: string) => secureStore.deleteItem(key).catch(() => secureStore.setItem(key, ''))

type Stored = string | null | undefined

function parseStored(data: Stored, refreshedAt: Stored, tipoUsuario: UserType): Usuario | null {
  const record = decodeJson(data)
  // Nothing could be asked for such a reader.
  if (!isRecord(record) || !(record.id || record.tokenPiano || record.accessToken)) return null
  return {
    id: readText(record.id),
    ppid: readText(record.ppid),
    nombre: readText(record.nombre),
    apellido: readText(record.apellido),
    email: readText(record.email),
    tokenPiano: readText(record.tokenPiano),
    accessToken: readText(record.accessToken) || undefined,
    tipoUsuario,
    devices: [],
    currentDevice: isRecord(record.currentDevice) ? (record.currentDevice as unknown as DeviceInfo) : undefined,
    dataClub: parseDataClub(record.dataClub),
    tokenRefreshedAt: readNumber(record.tokenRefreshedAt) ?? readNumber(refreshedAt),
  }
}
