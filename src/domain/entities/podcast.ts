export interface PodcastEpisode {
  id: string
  titulo: string
  /** "" when neither the episode nor its show has a picture. */
  imagen: string
  audio: string
  /** Seconds; 0 when unknown. */
  duracion: number
  showTitle: string
  /** Milliseconds since the epoch; 0 when unknown. */
  fecha: number
}

export interface PodcastShow {
  id: string
  /** The host's other name for it, which links may use. */
  showId: string
  titulo: string
  /** Plain text. */
  descripcion: string
  imagen: string
  genero: string
  /** How many there are in all. */
  episodios: number
  /** Milliseconds since the epoch; 0 when unknown. */
  fecha: number
  /** The latest ones, newest first. */
  recientes: PodcastEpisode[]
}
