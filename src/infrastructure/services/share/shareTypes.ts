export interface ShareContent {
  articleId?: string
  section?: string
  url: string
  title: string
  subtitle?: string
  /** The whole text, the address included. */
  message: string
}

/** A social network that can be shared to without the system's sheet. */
export type ShareNetwork = 'whatsapp' | 'facebook' | 'x' | 'telegram'
export type ShareChannel = 'system-sheet' | 'copy-link' | ShareNetwork

export interface ShareResult {
  channel: ShareChannel
  status: 'success' | 'cancel' | 'error'
  error?: unknown
}
