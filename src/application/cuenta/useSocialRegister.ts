import type { Registration } from '@/infrastructure/api/pianoRegistrationApi'
import { loadSecret, storeSecret } from '@/infrastructure/storage/secrets'
import { secureRandom } from '@/platform/secureRandom'
import { log } from '@/shared/lib/log'
import { useRegister } from './useRegister'
import { useUserTypeStore } from './useUserTypeStore'

type Provider = 'apple' | 'google'

/** The reader as the provider names them, in one spelling or the other. */
interface SocialProfile {
  email?: string | null
  name?: string | null
  given_name?: string | null
  givenName?: string | null
  family_name?: string | null
  familyName?: string | null
}

const APPLE_EMAIL = 'apple_email'

/** Opens an account, and the first session with it, for who signed in at Apple or Google. */
export function useSocialRegister() {
  const { register, ...state } = useRegister()

  const registerFromSocial = async (provider: Provider, profile: SocialProfile) => {
    const email = await findEmail(provider, profile)
    if (!email) {
      log.error('[useSocialRegister] Email faltante', { provider, fields: Object.keys(profile) })
      return {
        provider,
        payload: { email, firstName: '', lastName: '', password: '' },
        success: false,
        message: `No se pudo obtener el email del proveedor ${provider}.`,
        isEmailAlreadyRegistered: false,
      }
    }

    const payload: Registration = { email, ...readNames(provider, profile), password: createPassword() }
    const { success, message, data, isEmailAlreadyRegistered } = await register(payload)
    if (data?.refresh_token) await useUserTypeStore.getState().refreshSessionWithToken(data.refresh_token, true)
    return { provider, payload, success, message, isEmailAlreadyRegistered }
  }

  return { registerFromSocial, ...state }
}

/** Apple tells the address at the first sign-in only, so it is kept for the next one. */
async function findEmail(provider: Provider, profile: SocialProfile) {
  const normalize = (email?: string | null) => email?.trim().toLowerCase() ?? ''
  const email = normalize(profile.email)
  if (provider !== 'apple') return email
  try {
    if (email) await storeSecret(APPLE_EMAIL, email)
    else return normalize(await loadSecret(APPLE_EMAIL))
  } catch (error) {
    log.warn('[useSocialRegister] The address of the Apple account', error)
  }
  return email
}

/** The provider's words for both names, else the whole name taken apart. */
function readNames(provider: Provider, { name, ...profile }: SocialProfile) {
  const given = (profile.given_name ?? profile.givenName)?.trim()
  const family = (profile.family_name ?? profile.familyName)?.trim()
  const [firstWord, ...otherWords] = (!given && name?.trim().split(/\s+/)) || []
  return {
    firstName: given || firstWord || 'Usuario',
    lastName: otherWords.join(' ') || family || (provider === 'google' ? 'Google' : 'Apple'),
  }
}

/** The reader comes in through the provider, and never sees it. */
const createPassword = () => btoa(String.fromCharCode(...secureRandom.getBytes(24)))
