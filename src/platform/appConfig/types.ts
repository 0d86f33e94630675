import type { Settings } from '../../../config/settings'

export interface AppConfig {
  version: string
  /** The build's settings; addresses are absolute. */
  settings: Settings
}
