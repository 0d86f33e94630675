import type { FechaParts } from '@/shared/utils/parseFecha'

export interface PodcastEpisode {
  _id: string
  titulo: string
  publishDate: FechaParts
  /** Its own or its show's; "" when neither has one. */
  imagen: string
  audio: string
  /** Seconds; 0 when unknown. */
  duracion: number
  showTitle: string
  descripcion: string
  /** "5 de marzo de 2026", as the reader's calendar has it; "" when unknown. */
  fechaPublicacion: string
}

export interface PodcastShow {
  _id: string
  titulo: string
  /** Plain text. */
  descripcion: string
  imagen: string
  /** The host's other name for it, which links may use. */
  showId: string
  spotifyUri: string
  link: string
  /** How many there are in all. */
  episodios: number
  genero: string
  /** As the host writes it. */
  lastEditedDate: string
}

/** In the host's order. */
export interface PodcastShows {
  shows: PodcastShow[]
  /** Milliseconds since the epoch. */
  fechaActualizacion: number
}

/** Show after show, each in the host's order. */
export interface PodcastEpisodes {
  episodes: PodcastEpisode[]
  /** When all shows were asked. */
  fechaActualizacion: number
  /** The `_id` of each show that has not answered since. */
  failedShows?: string[]
}
