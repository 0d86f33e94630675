import type { Usuario } from '@/domain/entities/usuario'
import { ga4Bridge } from '@/infrastructure/services/analytics/ga4Bridge'
import { ppidService } from '@/infrastructure/services/cuenta/ppidService'
import { storedSession } from '@/infrastructure/storage/storedSession'
import { log } from '@/shared/lib/log'
import { announceReaderChange } from './readerChange'
import { useUserTypeStore, whenRestored } from './useUserTypeStore'

/** What a sign-in with Apple tells: the name and the address only at the first one. */
interface AppleLogin {
  appleUserId?: string | null
  email?: string | null
  firstName?: string | null
  lastName?: string | null
  fullNameRaw?: string | null
  identityToken?: string | null
}

/** Makes whoever signed in with Apple a registered reader. What the user record says already stays. Never rejects. */
export async function applyAppleLoginToUserStore({ appleUserId, email, firstName, lastName, fullNameRaw }: AppleLogin) {
  try {
    const [ppid] = await Promise.all([ppidService.getPPID(), whenRestored()])
    const { usuario: held } = useUserTypeStore.getState()
    const [firstWord, ...otherWords] = (fullNameRaw ?? '').trim().split(/\s+/)
    const usuario: Usuario = {
      ppid,
      tokenPiano: '',
      devices: [],
      ...held,
      id: held?.id ?? appleUserId ?? '',
      email: held?.email ?? email ?? '',
      nombre: held?.nombre ?? firstName ?? (firstWord || 'Usuario'),
      apellido: held?.apellido ?? lastName ?? otherWords.join(' '),
      tipoUsuario: 'registrado',
    }
    const { tipoUsuario: userType } = usuario
    useUserTypeStore.setState({ usuario, userType, loading: false, error: null, sessionExpired: false })
    if (usuario.id !== held?.id) announceReaderChange()
    await storedSession.writeUsuario({ ...usuario, accessToken: undefined })
    await storedSession.writeType(userType)
    void ga4Bridge.logLogin({ method: 'apple' })
    void ga4Bridge.setUserProperty('user_type', userType)
  } catch (error) {
    log.warn('[applyAppleLoginToUserStore]', error)
  }
}

export const getAppleUserIdFromStore = () => useUserTypeStore.getState().usuario?.id ?? null
