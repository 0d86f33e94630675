import type { PodcastEpisode, PodcastShow } from '@/domain/entities/podcast'
import { cleanUtf8Text } from '../cleanUtf8Text'
import { isRecord, readList, readNumber, readRecord, readText } from '../read'

/** The host sends a list, or a record that holds it under its name or a general one. */
function listIn(reply: unknown, name: string): unknown[] | undefined {
  if (Array.isArray(reply)) return reply
  return isRecord(reply) ? [name, 'data', 'content', 'results'].map((key) => reply[key]).find(Array.isArray) : undefined
}

const timeOf = (date: unknown) => Date.parse(readText(date)) || 0
const address = (value: unknown) => (readText(value).startsWith('http') ? readText(value) : '')
const withoutMarkup = (html: string) => cleanUtf8Text(html.replace(/<[^>]*>/g, ' ')).replace(/\s+/g, ' ')

type Show = Omit<PodcastShow, 'recientes'>

/** Null when the reply holds no list. */
export function parsePodcast(reply: unknown): Show[] | null {
  const list = listIn(reply, 'shows')
  if (!list) return null
  return readList(list, (entry) => {
    const { _id, showId, title, summary, cover, episodesCount, categorie1, lastEditedDate } = readRecord(entry)
    const id = readText(_id)
    if (!id) return null
    return {
      id,
      showId: readText(showId),
      titulo: readText(title),
      descripcion: withoutMarkup(readText(summary)),
      imagen: address(cover),
      genero: readText(categorie1),
      episodios: readNumber(episodesCount, 0),
      fecha: timeOf(lastEditedDate),
    }
  })
}

/** Newest first. Null when the reply holds no list. */
export function parsePodcastEpisodes(reply: unknown, show: Show): PodcastEpisode[] | null {
  const list = listIn(reply, 'episodes')
  if (!list) return null
  return readList(list, (entry) => {
    const { _id, title, publishDate, creationDate, cover, streamUrl, audio, duration } = readRecord(entry)
    const id = readText(_id)
    const sound = readText(streamUrl) || readText(audio)
    if (!id || !sound) return null
    return {
      id,
      titulo: readText(title),
      imagen: address(cover) || show.imagen,
      audio: sound,
      duracion: readNumber(duration, 0),
      showTitle: show.titulo,
      fecha: timeOf(publishDate || creationDate),
    }
  }).sort((a, b) => b.fecha - a.fecha)
}
