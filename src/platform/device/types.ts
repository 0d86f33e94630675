export interface Device {
  brand: string
  model: string
  /** The name of the hardware, which phones of one model share; "" when the device has none. */
  hardware: string
  /** The operating system's name. */
  system: string
  systemVersion: string
  isTablet: boolean
  /** False on an emulator and in a browser. */
  isPhysical: boolean
  /** Two letters for the country of the reader's settings, such as "MX"; "" when they name none. */
  region: string
  timeZone: string
  /** In bytes; null where the device does not tell. */
  totalMemory: number | null
  /** Android's, or null. */
  apiLevel: number | null
}
