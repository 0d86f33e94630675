import type { AccountResult, PianoProfile, ProfileUpdateData } from '@/domain/entities/usuario'
import { log } from '@/shared/lib/log'
import { buildPianoProfileRequest, parsePianoProfileResponse } from '@/shared/utils/parsers/parsePianoProfile'
import { isRecord, readText, type Raw } from '@/shared/utils/read'
import { ApiError, INVALID_REPLY } from './client'
import { accountFailure, isRefusal, piano, readAccountReply } from './pianoApi'
import { PIANO_ROUTES } from './pianoRoutes'

export const AGE_RANGES = ['18-24', '25-34', '35-44', '45-54', '55-64', '65+']

const LIMITS = { timeout: 15_000, maxContentLengthBytes: 512_000 }

interface ProfileResult extends AccountResult {
  profile?: PianoProfile
  /** The back end has no such account. */
  isUnknown?: boolean
}

type ProfileCheck = { valid: true } | { valid: false; error: string }

/** The reader's profile at the account back end. Failures come back as results. */
export class PianoProfileService {
  private static instance?: PianoProfileService

  static getInstance() {
    return (this.instance ??= new PianoProfileService())
  }

  async getUserProfile(idPiano: string): Promise<ProfileResult> {
    try {
      const reply = await readAccountReply(await piano.send('/user/get/', { query: { uuid: idPiano }, ...LIMITS }))
      if (isRefusal(reply)) {
        return { ...refused(reply, 'Error al obtener el perfil'), isUnknown: reply.code === 0 && !reply.error }
      }
      const record = isRecord(reply.data) ? reply.data : reply
      // Taken for a profile, an empty answer would write the form's first values over the real ones.
      if (!Object.keys(record).length) throw new ApiError(INVALID_REPLY)
      const profile = parsePianoProfileResponse(record)
      return { success: true, message: 'Perfil obtenido correctamente', profile }
    } catch (error) {
      log.error('Error al obtener perfil:', error)
      return { success: false, message: accountFailure(error, 'Error desconocido al obtener el perfil') }
    }
  }

  async updateUserProfile(idPiano: string, data: ProfileUpdateData): Promise<AccountResult & { data?: Raw }> {
    try {
      const response = await piano.send(PIANO_ROUTES.user.update, {
        ...LIMITS,
        method: 'POST',
        query: { uuid: idPiano },
        json: buildPianoProfileRequest(data),
      })
      const reply = await readAccountReply(response, { plainText: { message: 'Perfil actualizado correctamente' } })
      if (isRefusal(reply)) return refused(reply, 'Error al actualizar el perfil')
      const message = readText(reply.message) || 'Tu información ha sido actualizada correctamente'
      return { success: true, message, data: isRecord(reply.data) ? reply.data : reply }
    } catch (error) {
      log.error('Error durante actualización de perfil:', error)
      return { success: false, message: accountFailure(error, 'Error desconocido al actualizar el perfil') }
    }
  }

  validateProfileData(data: ProfileUpdateData): ProfileCheck {
    const error = findFault(data)
    return error ? { valid: false, error } : { valid: true }
  }
}

export const pianoProfileService = PianoProfileService.getInstance()

const refused = ({ message, error }: Raw, otherwise: string) => ({
  success: false,
  message: readText(message) || readText(error) || otherwise,
})

/** What is wrong with an update, in words for the reader; null when it may be sent. Empty fields pass. */
function findFault({ firstName, lastName, gender, age, phone }: ProfileUpdateData) {
  if (firstName && firstName.trim().length < 2) return 'El nombre debe tener al menos 2 caracteres'
  if (lastName && lastName.trim().length < 2) return 'El apellido debe tener al menos 2 caracteres'
  if (gender && gender !== 'M' && gender !== 'F') return 'El género debe ser "M" o "F"'
  if (age && !AGE_RANGES.includes(age)) return 'Rango de edad inválido'
  if (phone && !/^\d{7,15}$/.test(phone.replace(/\s/g, ''))) {
    return 'El número de teléfono debe contener entre 7 y 15 dígitos'
  }
  return null
}
