/** "anonimo" without a session, "registrado" once logged in. */
export type UserType = 'anonimo' | 'registrado'

/** Roughly where the reader is, from what the phone tells without asking anybody. */
export interface Geolocalizacion {
  zonaHoraria: string
  pais: string
  estado: string
  ciudad?: string
  fechaActualizacion: number
  /** "manual" when the phone told nothing. */
  metodoObtencion: 'automatico' | 'manual'
  isoCountryCode?: string
  precision?: 'exact' | 'locale_only'
  permissionStatus?: 'granted' | 'not_requested' | 'denied'
}

/** The device as the account back end knows it; its size is the window's when the app started. */
export interface DeviceInfo {
  id: string
  nombre: string
  sistemaOperativo: string
  versionApp: string
  deviceWidth: number
  deviceHeight: number
  geolocalizacion?: Geolocalizacion
  preferencias: { idioma: string; tema: string; sizeFont: string; notificaciones: boolean }
}

export interface DataClub {
  /** "1" when the reader has a club card. */
  tarjeta_club: string | null
  numero_tarjeta_club: string
  fecha_vigencia_club: string
  qr_token?: string
}

/** Who is reading. */
export interface Usuario {
  /** The account's id, or the anonymous reader's `ppid`. */
  id: string
  /** Names this installation of the app, whoever reads. */
  ppid: string
  nombre: string
  apellido: string
  email: string
  /** Buys new access tokens. */
  tokenPiano: string
  accessToken?: string
  tipoUsuario: UserType
  devices: DeviceInfo[]
  currentDevice?: DeviceInfo
  dataClub?: DataClub
  tokenRefreshedAt?: number
}

/** How an account operation went, in words for the reader. */
export interface AccountResult {
  success: boolean
  message: string
  usuario?: Usuario
}

export type Gender = 'M' | 'F'

/** What the account back end knows beyond the user record. */
export interface UserProfileData {
  gender?: Gender
  age?: string
  phone?: string
  city?: string
}

/** The whole profile as the account back end gives it. */
export interface PianoProfile extends UserProfileData {
  firstName: string
  lastName: string
  email?: string
  uuid: string
}

/** Absent fields stay as they are. */
export interface ProfileUpdateData extends UserProfileData {
  firstName?: string
  lastName?: string
}
