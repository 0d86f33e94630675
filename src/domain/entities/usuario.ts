/** "anonimo" without a session, "registrado" once logged in. */
export type UserType = 'anonimo' | 'registrado'

/** The device as the account back end knows it; its size is the window's when the record was made. */
export interface DeviceRecord {
  deviceWidth: number
  deviceHeight: number
}

export interface Usuario {
  id: string
  ppid: string
  nombre: string
  apellido: string
  email: string
  accessToken: string
  tipoUsuario: UserType
}
