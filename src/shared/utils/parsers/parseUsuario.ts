import type { DataClub, Usuario } from '@/domain/entities/usuario'
import { isRecord, readRecord, readText } from '../read'
import { coerceSingleValue } from './parsePianoProfile'

/** The account back end's answer to a login or a token refresh. */
export function parseUsuario(payload: unknown): Usuario {
  const { sub, given_name, family_name, email, refresh_token, access_token, dataClub } = readRecord(payload)
  return {
    id: readText(sub),
    ppid: '',
    nombre: coerceSingleValue(given_name),
    apellido: coerceSingleValue(family_name),
    email: readText(email),
    tokenPiano: readText(refresh_token),
    accessToken: readText(access_token) || undefined,
    tipoUsuario: 'registrado',
    devices: [],
    dataClub: parseDataClub(dataClub),
  }
}

export function parseDataClub(value: unknown): DataClub | undefined {
  if (!isRecord(value)) return undefined
  const { tarjeta_club, numero_tarjeta_club, fecha_vigencia_club, qr_token } = value
  return {
    tarjeta_club: readText(tarjeta_club) || null,
    numero_tarjeta_club: readText(numero_tarjeta_club),
    fecha_vigencia_club: readText(fecha_vigencia_club),
    ...(qr_token !== undefined && { qr_token: readText(qr_token) }),
  }
}
