export interface SharedContent {
  title: string
  /** The whole text, the address included. */
  message: string
  url: string
}

export interface ShareOutcome {
  channel: 'system-sheet' | 'copy-link'
  status: 'success' | 'cancel'
}

export interface Share {
  /** Rejects when the content could not be shared. */
  share(content: SharedContent): Promise<ShareOutcome>
}
