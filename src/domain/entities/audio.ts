/** One playable item: an article read aloud, or an episode of a podcast. */
export interface AudioTrack {
  /** The article's id or the episode's. */
  id: string
  audioUrl: string
  title?: string
  artwork?: string
  /** Seconds; 0 when the source gives none. */
  duration: number
  domain: AudioDomain
  section?: string
  articleUrl?: string
  showTitle?: string
}

/** Articles read aloud, and podcasts. */
export type AudioDomain = 'nota' | 'podcast'

/** What the app's one player does. Times are in seconds. */
export interface AudioPlaybackStatus {
  /** "stopped" before the start and after the end. */
  status: 'idle' | 'stopped' | 'loading' | 'playing' | 'paused' | 'error'
  currentTrack: AudioTrack | null
  currentTime: number
  /** 0 while it is unknown. */
  duration: number
  rate: number
}
