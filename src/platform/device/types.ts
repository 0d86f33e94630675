export interface Device {
  brand: string
  model: string
  /** The operating system's name. */
  system: string
  systemVersion: string
  isTablet: boolean
  /** False on an emulator and in a browser. */
  isPhysical: boolean
  locale: string
  timeZone: string
}
