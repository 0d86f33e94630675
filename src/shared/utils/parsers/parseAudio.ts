import type { AudioTrack } from '@/domain/entities/audio'
import type { NotaSummary } from '@/domain/entities/nota'
import { sectionTitleAt } from '@/shared/config/sections'
import { readList, readRecord, readText } from '../read'

/**
 * The articles that the audio service has read aloud. An empty `urlaudio` says that there is no sound; only in the front
 * page's list does it leave that to `audiofile`.
 */
export const parseAudioResponse = (reply: unknown, isFrontPage = false): AudioTrack[] =>
  readList(readRecord(reply).audios, (entry) => {
    const { idarticulo, urlaudio, audiofile, title, section, url } = readRecord(entry)
    const id = readText(idarticulo)
    const audioUrl = readText((isFrontPage ? urlaudio || audiofile : (urlaudio ?? audiofile)) as unknown)
    if (!id || !audioUrl) return null
    return {
      id,
      audioUrl,
      title: readText(title) || undefined,
      duration: 0,
      domain: 'nota',
      section: readText(section) || undefined,
      articleUrl: readText(url) || undefined,
    }
  })

/** The notes that carry their own sound. */
export const tracksOfNotas = (notas: NotaSummary[]): AudioTrack[] =>
  notas.flatMap((nota) =>
    nota.audioUrl
      ? {
          id: nota.id,
          audioUrl: nota.audioUrl,
          title: nota.headline || undefined,
          artwork: nota.thumbnailUrl || nota.fullSizeUrl || undefined,
          duration: 0,
          domain: 'nota',
          section: nota.section && sectionTitleAt(nota.section),
          articleUrl: nota.url || undefined,
        }
      : [],
  )
