/** One playable item: an article read aloud, or an episode of a podcast. */
export interface AudioTrack {
  /** The article's id or the episode's. */
  id: string
  audioUrl: string
  title?: string
  subtitle?: string
  author?: string
  artwork?: string
  /** Seconds; 0 when the source gives none. */
  duration: number
  domain: 'nota' | 'podcast'
  section?: string
  sectionPath?: string
  articleUrl?: string
  showTitle?: string
  description?: string
}
