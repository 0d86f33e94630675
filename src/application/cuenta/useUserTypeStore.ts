import { create } from 'zustand'
import type {
  AccountResult,
  DataClub,
  DeviceInfo,
  ProfileUpdateData,
  UserType,
  Usuario,
} from '@/domain/entities/usuario'
import { clubApiService } from '@/infrastructure/api/clubApiService'
import { accountFailure, pianoApi } from '@/infrastructure/api/pianoApi'
import { pianoProfileService } from '@/infrastructure/api/pianoProfileService'
import { ga4Bridge } from '@/infrastructure/services/analytics/ga4Bridge'
import { ppidService } from '@/infrastructure/services/cuenta/ppidService'
import { storedSession } from '@/infrastructure/storage/storedSession'
import { log } from '@/shared/lib/log'
import { errorText } from '@/shared/utils/errorText'
import { keepUnchanged } from '../common/resource'
import { deleteAccount } from './deleteAccount'
import { currentDevice, initialDevice } from './deviceInfo'
import { announceReaderChange, followReader } from './readerChange'

const DAY_MS = 24 * 3_600_000
/** A refresh asked for sooner reuses the session. */
const REUSED_MS = DAY_MS
const EXPIRED_MS = 30 * DAY_MS

interface SessionState {
  userType: UserType
  /** null before the first restore, and from a logout until the next one. */
  usuario: Usuario | null
  /** An account operation is under way. */
  loading: boolean
  /** Why the last one failed, in the words of whoever failed. */
  error: string | null
  currentDevice: DeviceInfo | null
  /** When the account back end last confirmed the session. */
  lastTokenRefresh: number | null
  /** The session has just ended by itself, and the reader has not answered yet. */
  sessionExpired: boolean

  /** For the app alone: the account back end is not told. */
  setUserType: (userType: UserType) => Promise<void>
  login: (email: string, password: string) => Promise<AccountResult>
  refreshSessionWithToken: (token?: string, forceRefresh?: boolean) => Promise<AccountResult>
  logout: (options?: { keepSessionExpiredFlag?: boolean }) => Promise<void>
  clearError: () => void
  loadUserFromStorage: () => Promise<void>
  markSessionExpiryHandled: () => void
  expireSessionNow: () => Promise<void>
  borrarCuenta: (email: string, password: string) => Promise<AccountResult>
  updateProfile: (data: ProfileUpdateData) => Promise<AccountResult>
}

const NOBODY = { userType: 'anonimo', usuario: null, lastTokenRefresh: null } as const

const failure = (message: string): AccountResult => ({ success: false, message })

let restoring: Promise<void> | undefined

/** Settles once the session that the device holds is known; at once when nothing is being read. */
export const whenRestored = async () => restoring

/** Who is reading, and everything that can be done about it. No operation throws. */
export const useUserTypeStore = create<SessionState>()((set, get) => {
  /** Makes the reader whom the account back end named the one who reads here, unless `check` throws meanwhile. */
  async function establish(named: Usuario, check?: () => void) {
    const device = currentDevice()
    const usuario: Usuario = {
      ...named,
      ppid: await ppidService.getPPID(),
      dataClub: await syncClubCardData(named),
      devices: [device],
      currentDevice: device,
      tokenRefreshedAt: Date.now(),
    }
    await whenRestored()
    check?.()
    // Before the writing, during which the front page may already restore the new session.
    const { usuario: before, userType: typeBefore } = get()
    await storedSession.write(usuario)
    check?.()

    const { tipoUsuario: userType, tokenRefreshedAt: lastTokenRefresh } = usuario
    set({ usuario, userType, lastTokenRefresh, loading: false, error: null, sessionExpired: false })
    if (usuario.id !== before?.id) announceReaderChange(typeBefore === 'anonimo')
    ga4Bridge.setUserId(usuario.id || null)
    ga4Bridge.setUserProperty('user_type', userType)
    return usuario
  }

  async function restore() {
    const { usuario: held, userType } = get()
    if (held && userType === 'anonimo') return
    const [ppid, stored] = await Promise.all([ppidService.getPPID(), storedSession.read()])
    // Whoever logged in or out meanwhile knows better.
    if (get().usuario !== held) return

    if (stored) {
      const { tokenRefreshedAt } = stored
      if (tokenRefreshedAt && isExpired(tokenRefreshedAt)) return get().expireSessionNow()
      const usuario = { ...stored, ppid, currentDevice: stored.currentDevice ?? get().currentDevice ?? undefined }
      set({
        usuario: keepUnchanged(held, usuario),
        userType: stored.tipoUsuario,
        lastTokenRefresh: tokenRefreshedAt ?? null,
      })
      return
    }

    const device = currentDevice()
    set({
      ...NOBODY,
      usuario: {
        id: ppid,
        ppid,
        nombre: 'Usuario Anónimo',
        apellido: '',
        email: '',
        tokenPiano: '',
        tipoUsuario: 'anonimo',
        devices: [device],
        currentDevice: device,
      },
      currentDevice: device,
    })
  }

  /** Something is under way for this reader. What becomes of it is told to nobody else, however late the answer is. */
  function begin() {
    const isSameReader = followReader()
    set({ loading: true, error: null })
    return (news: Partial<SessionState>) => isSameReader() && set({ loading: false, ...news })
  }

  return {
    ...NOBODY,
    loading: false,
    error: null,
    currentDevice: initialDevice(),
    sessionExpired: false,

    async setUserType(userType) {
      await whenRestored()
      set({ userType })
      await storedSession.writeType(userType).catch((error: unknown) => log.warn('[setUserType]', error))
    },

    async login(email, password) {
      const end = begin()
      try {
        const answer = await pianoApi.login(email, password)
        if ('refusal' in answer) {
          end({ ...NOBODY, sessionExpired: false })
          return failure(answer.refusal || 'Correo y/o Contraseña Inválidos')
        }
        const usuario = await establish(answer.usuario)
        ga4Bridge.logLogin({ method: 'piano' })
        return { success: true, message: 'Inicio de sesión exitoso', usuario }
      } catch (error) {
        log.error('[login]', errorText(error))
        end({ ...NOBODY, error: errorText(error), sessionExpired: false })
        return failure(accountFailure(error, 'Error desconocido al autenticar'))
      }
    },

    async refreshSessionWithToken(given, forceRefresh = false) {
      const { usuario: held, lastTokenRefresh } = get()
      const token = given || held?.tokenPiano
      if (!token) return failure('Token no disponible para refrescar la sesión')
      if (!forceRefresh && lastTokenRefresh) {
        if (isExpired(lastTokenRefresh)) {
          await get().expireSessionNow()
          return failure('Sesión expirada. Inicia sesión nuevamente.')
        }
        if (held && Date.now() - lastTokenRefresh < REUSED_MS) {
          set({ loading: false, sessionExpired: false })
          return { success: true, message: 'Sesión vigente', usuario: held }
        }
      }

      const isSameReader = followReader()
      // Who logged out meanwhile must not come back, and who logged in must not lose the new session.
      const needSameReader = () => {
        if (!isSameReader()) throw new Error('La sesión se cerró')
      }
      const end = begin()
      try {
        const answer = await pianoApi.refreshToken(token)
        needSameReader()
        if ('refusal' in answer) {
          await get().expireSessionNow()
          return failure(answer.refusal || 'Token inválido o expirado')
        }
        const renewed = { ...answer.usuario, tokenPiano: answer.usuario.tokenPiano || token }
        const usuario = await establish(renewed, needSameReader)
        return { success: true, message: 'Sesión actualizada correctamente', usuario }
      } catch (error) {
        log.error('[refreshSessionWithToken]', errorText(error))
        end({ error: errorText(error), sessionExpired: false })
        return failure(accountFailure(error, 'Error desconocido al verificar token'))
      }
    },

    async logout({ keepSessionExpiredFlag = false } = {}) {
      await storedSession.clear()
      const sessionExpired = keepSessionExpiredFlag && get().sessionExpired
      set({ ...NOBODY, currentDevice: null, loading: false, error: null, sessionExpired })
      announceReaderChange()
      // A session that was renewed while the device deleted it may be there again.
      void storedSession.clear()
      ga4Bridge.setUserId(null)
      ga4Bridge.logLogout()
      ga4Bridge.setUserProperty('user_type', 'anonimo')
    },

    clearError: () => set({ error: null }),

    async loadUserFromStorage() {
      if (restoring) return
      restoring = restore()
        .catch((error: unknown) => log.warn('[loadUserFromStorage]', error))
        .finally(() => (restoring = undefined))
      await restoring
    },

    markSessionExpiryHandled: () => set({ sessionExpired: false }),

    async expireSessionNow() {
      set({ sessionExpired: true })
      await get().logout({ keepSessionExpiredFlag: true })
    },

    async borrarCuenta(email, password) {
      const isSameReader = followReader()
      const end = begin()
      try {
        const { success, message } = await deleteAccount(get().usuario, email, password)
        // Whoever has come meanwhile stays, and must not take it for their own account.
        if (!isSameReader()) return failure('La sesión se cerró')
        if (success) {
          await get().logout()
          return { success, message: message || 'Usuario eliminado correctamente' }
        }
        const reason = message || 'Las credenciales no coinciden. No fue posible eliminar la cuenta.'
        end({ error: reason })
        return failure(reason)
      } catch (error) {
        log.error('[borrarCuenta]', errorText(error))
        end({ error: errorText(error) })
        return failure(accountFailure(error, 'Error desconocido al eliminar la cuenta'))
      }
    },

    async updateProfile(data) {
      const { usuario } = get()
      const fail = (message: string) => {
        set({ loading: false, error: message })
        return failure(message)
      }
      if (!usuario || usuario.tipoUsuario === 'anonimo') return fail('Usuario no autenticado')
      if (!usuario.id) return fail('No se encontró el identificador de usuario de Piano')
      const check = pianoProfileService.validateProfileData(data)
      if (!check.valid) return fail(check.error)

      const end = begin()
      const { success, message } = await pianoProfileService.updateUserProfile(usuario.id, data)
      end({ error: success ? null : message })
      if (success) await keepNames(usuario.id, data)
      return { success, message }
    },
  }
})

/** The session greets by the names that the account back end has taken. Never rejects. */
export async function keepNames(id: string, { firstName, lastName }: ProfileUpdateData) {
  const current = useUserTypeStore.getState().usuario
  // Who logged out meanwhile must not come back with the new name.
  if (current?.id !== id) return
  const usuario = { ...current, nombre: firstName || current.nombre, apellido: lastName || current.apellido }
  useUserTypeStore.setState({ usuario })
  await storedSession
    .writeUsuario(usuario)
    .catch((error: unknown) => log.warn('[keepNames] The new names were not stored', error))
}

const isExpired = (refreshedAt: number) => Date.now() - refreshedAt >= EXPIRED_MS

/** The club knows the card better than the account does, and a failure costs nothing. */
async function syncClubCardData({ dataClub, accessToken }: Usuario): Promise<DataClub | undefined> {
  if (dataClub?.tarjeta_club !== '1' || !accessToken) return dataClub
  try {
    const card = await clubApiService.fetchClubCardData(accessToken)
    return {
      tarjeta_club: card.has_card ? '1' : null,
      numero_tarjeta_club: card.card_number ?? dataClub.numero_tarjeta_club,
      fecha_vigencia_club: card.card_expiry ?? dataClub.fecha_vigencia_club,
      qr_token: card.qr_token,
    }
  } catch (error) {
    log.warn('[syncClubCardData] Falló la sincronización de tarjeta — usando datos del login', error)
    return dataClub
  }
}
