/** One playable item: an article read aloud, or an episode of a podcast. */
export interface AudioTrack {
  /** The article's id or the episode's. */
  id: string
  audioUrl: string
  title?: string
  /** Of an article. */
  subtitle?: string
  /** The show of an episode. */
  author?: string
  artwork?: string
  /** Seconds; 0 when the source gives none. */
  duration: number
  domain: AudioDomain
  section?: string
  sectionPath?: string
  articleUrl?: string
  showTitle?: string
  description?: string
}

/** Articles read aloud, and podcasts. */
export type AudioDomain = 'nota' | 'podcast'

/** Some of the articles that the audio service has. */
export interface AudioTrackPage {
  tracks: AudioTrack[]
  total: number
  offset: number
  limit: number
}

/** The articles that a screen offers to the player. */
export interface AudioSectionQueue {
  sectionPath: string
  sectionName: string
  tracks: AudioTrack[]
  /** How many the source has, and the place of the first track among them. */
  total: number
  offset: number
  lastFetchedAt: number
}

/** How far the reader has heard a track. Positions are in seconds. */
export interface AudioListenedEntry {
  trackId: string
  lastPosition: number
  duration: number
  /** To its end, or nearly. */
  isListened: boolean
  lastPlayedAt: number
}

/** A track that lies on the device. */
export interface AudioDownload {
  trackId: string
  remoteUrl: string
  localPath: string
  sizeBytes: number
  isComplete: boolean
  downloadedAt: number
}

/** What there is to hear at the reader's place, as far as the place itself tells. */
export interface AudioSuggestedContext {
  type: 'nota' | 'section' | 'podcast' | 'last_known'
  /** Of an article. */
  trackId?: string
  sectionPath?: string
  routeName: string
}

/** What the app's one player does. Times are in seconds. */
export interface AudioPlaybackStatus {
  /** "stopped" before the start and after the end. */
  status: 'idle' | 'stopped' | 'loading' | 'playing' | 'paused' | 'error'
  currentTrack: AudioTrack | null
  currentTime: number
  /** 0 while it is unknown. */
  duration: number
  rate: number
  isPlaying: boolean
  isLoading: boolean
}
