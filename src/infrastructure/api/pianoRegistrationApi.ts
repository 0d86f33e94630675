import type { AccountResult } from '@/domain/entities/usuario'
import { log } from '@/shared/lib/log'
import { errorText } from '@/shared/utils/errorText'
import { decodeJson, isRecord, readRecord, readText, type Raw } from '@/shared/utils/read'
import { readReply } from './client'
import { accountFailure, OFFLINE, piano } from './pianoApi'
import { PIANO_ROUTES } from './pianoRoutes'

const NO_ACCOUNT = 'No hay registro del correo proporcionado. Verifica que el correo esté registrado en El Trevandal.'

export interface Registration {
  email: string
  firstName: string
  lastName: string
  password: string
}

interface RegistrationResult extends AccountResult {
  /** The new account, as the back end gives it. Its token opens the first session. */
  data?: Raw & { refresh_token: string }
  isEmailAlreadyRegistered?: boolean
}

/** The way in for those who have no account, or no password any more. Failures come back as results. */
export const pianoRegistrationApi = {
  /** Asks for an e-mail with a link to a new password. Failures come back as results. */
  async sendResetEmail(address: string): Promise<AccountResult> {
    const email = address.trim().toLowerCase()
    try {
      // The status says nothing here.
      const response = await piano.send(PIANO_ROUTES.auth.reset, { method: 'POST', json: { email } })
      const { code, msg } = readRecord(await readReply(response))
      if (code === 1) {
        return { success: true, message: 'Se ha enviado un enlace de recuperación a tu correo electrónico' }
      }
      return { success: false, message: code === 0 ? NO_ACCOUNT : readText(msg) || 'Error al procesar la solicitud' }
    } catch (error) {
      log.error('Error en forgot password:', errorText(error))
      return { success: false, message: accountFailure(error, OFFLINE) }
    }
  },

  /** Opens an account. Failures come back as results. */
  async register({ email, firstName, lastName, password }: Registration): Promise<RegistrationResult> {
    const json = {
      email: email.trim().toLowerCase(),
      first_name: firstName.trim(),
      last_name: lastName.trim(),
      password,
      aviso_privacidad: true,
      newsletters: false,
    }
    try {
      const response = await piano.send(PIANO_ROUTES.auth.register, { method: 'POST', json })
      return readRegistration(await response.text())
    } catch (error) {
      log.error('Error en registro:', errorText(error))
      return { success: false, message: accountFailure(error, OFFLINE) }
    }
  },
}

function readRegistration(text: string): RegistrationResult {
  const refuse = (message: string, isEmailAlreadyRegistered = false) => ({
    success: false,
    message,
    isEmailAlreadyRegistered,
  })
  if (!text.trim()) return refuse('El servidor devolvió una respuesta vacía al intentar crear tu cuenta.')
  const reply = decodeJson(text)
  if (reply === undefined) {
    return refuse('El servidor devolvió una respuesta inesperada al crear tu cuenta. Intenta de nuevo más tarde.')
  }
  if (!isRecord(reply)) return refuse('El servidor devolvió una respuesta inválida al intentar crear tu cuenta.')

  const { code, error, sub, registration_data: registration, given_name, refresh_token } = reply
  if (code === 0 && /already have an account|Sign in with your/.test(readText(error))) {
    return refuse('Ya tienes una cuenta registrada con este correo. Inicia sesión con tu cuenta existente.', true)
  }
  if ((code === 0 && error) || !sub || !registration)
    return refuse(readText(error) || 'Error desconocido al crear la cuenta')

  const welcome = ['¡Bienvenido', readText(given_name)].filter(Boolean).join(' ')
  return {
    success: true,
    message: `${welcome}! Tu cuenta ha sido creada exitosamente.`,
    data: { ...reply, refresh_token: readText(refresh_token) || readText(readRecord(registration).refresh_token) },
  }
}
