import type { PodcastEpisode, PodcastShow } from '@/domain/entities/podcast'
import { parseFecha } from '../parseFecha'
import { readAt, readNumber, readText, recordReader } from '../read'

// The podcasts as the device gives them back: an earlier version may have written them, or half of them.

const text = (value: unknown) => readText(value)
const textNeeded = (value: unknown) => readText(value) || null
const number = (value: unknown) => readNumber(value, 0)

export const readStoredShow = recordReader<PodcastShow>({
  _id: textNeeded,
  titulo: text,
  descripcion: text,
  imagen: text,
  showId: text,
  spotifyUri: text,
  link: text,
  episodios: number,
  genero: text,
  lastEditedDate: text,
})

export const readStoredEpisode = recordReader<PodcastEpisode>({
  _id: textNeeded,
  titulo: text,
  publishDate: (stored) => parseFecha(new Date(readNumber(readAt(stored, 'timestamp')) || NaN)),
  imagen: text,
  audio: textNeeded,
  duracion: number,
  showTitle: text,
  descripcion: text,
  fechaPublicacion: text,
})
