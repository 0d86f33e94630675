import type { PodcastEpisode, PodcastEpisodes, PodcastShow, PodcastShows } from '@/domain/entities/podcast'
import { cleanUtf8Text } from '../cleanUtf8Text'
import { MONTHS, parseFecha } from '../parseFecha'
import { isRecord, readList, readNumber, readRecord, readText } from '../read'

/** The host sends a list, or a record that holds it under its name or a general one. */
function listIn(reply: unknown, name: string): unknown[] | undefined {
  if (Array.isArray(reply)) return reply
  return isRecord(reply) ? [name, 'data', 'content', 'results'].map((key) => reply[key]).find(Array.isArray) : undefined
}

const address = (value: unknown) => (readText(value).startsWith('http') ? readText(value) : '')
const withoutMarkup = (html: string) => cleanUtf8Text(html.replace(/<[^>]*>/g, ' ')).replace(/\s+/g, ' ')

function toDisplayDate(timestamp: number) {
  if (!timestamp) return ''
  const date = new Date(timestamp)
  return `${date.getDate()} de ${MONTHS[date.getMonth()]} de ${date.getFullYear()}`
}

/** Shows without an id are left out. */
export const parsePodcast = (reply: unknown): PodcastShows => ({
  shows: readList(listIn(reply, 'shows'), (entry): PodcastShow | null => {
    const show = readRecord(entry)
    const _id = readText(show._id)
    if (!_id) return null
    return {
      _id,
      titulo: readText(show.title),
      descripcion: withoutMarkup(readText(show.summary)),
      imagen: address(show.cover),
      showId: readText(show.showId) || _id,
      spotifyUri: readText(show.spotifyUri),
      link: readText(show.link),
      episodios: readNumber(show.episodesCount, 0),
      genero: readText(show.categorie1),
      lastEditedDate: readText(show.lastEditedDate),
    }
  }),
  fechaActualizacion: Date.now(),
})

/** Of the show with this title and picture. Episodes without an id or a sound are left out. */
export const parsePodcastEpisodes = (reply: unknown, showTitle = '', showImage = ''): PodcastEpisodes => ({
  episodes: readList(listIn(reply, 'episodes'), (entry): PodcastEpisode | null => {
    const episode = readRecord(entry)
    const _id = readText(episode._id)
    const audio = readText(episode.streamUrl) || readText(episode.audio)
    if (!_id || !audio) return null
    const publishDate = parseFecha(readText(episode.publishDate) || readText(episode.creationDate))
    return {
      _id,
      titulo: readText(episode.title),
      publishDate,
      imagen: address(episode.cover) || address(showImage),
      audio,
      duracion: readNumber(episode.duration, 0),
      showTitle,
      descripcion: withoutMarkup(readText(episode.summary) || readText(episode.subtitle)),
      fechaPublicacion: toDisplayDate(publishDate.timestamp),
    }
  }),
  fechaActualizacion: Date.now(),
})
