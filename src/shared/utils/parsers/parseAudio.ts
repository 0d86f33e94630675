import type { AudioTrack, AudioTrackPage } from '@/domain/entities/audio'
import type { NotaSummary } from '@/domain/entities/nota'
import { AUDIO_CONFIG } from '@/shared/config/audio'
import { sectionTitleAt } from '@/shared/config/sections'
import { readList, readNumber, readRecord, readText } from '../read'

/**
 * One article that the audio service has read aloud. An empty `urlaudio` says that there is no sound; only in the front
 * page's list does it leave that to `audiofile`.
 */
export function parseAudioItem(item: unknown, isFrontPage = false): AudioTrack | null {
  const { idarticulo, urlaudio, audiofile, title, section, sectionpath, url } = readRecord(item)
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
    sectionPath: readText(sectionpath) || undefined,
    articleUrl: readText(url) || undefined,
  }
}

export function parseAudioResponse(reply: unknown, isFrontPage = false): AudioTrackPage {
  const { audios, total, offset, limit } = readRecord(reply)
  return {
    tracks: readList(audios, (item) => parseAudioItem(item, isFrontPage)),
    total: readNumber(total, 0),
    offset: readNumber(offset, 0),
    limit: readNumber(limit, AUDIO_CONFIG.DEFAULT_LIMIT),
  }
}

/** The notes that carry their own sound. */
export const tracksOfNotas = (notas: NotaSummary[], sectionPath?: string): AudioTrack[] =>
  notas.flatMap((nota) =>
    nota.audioUrl
      ? {
          id: nota.id,
          audioUrl: nota.audioUrl,
          title: nota.headline || undefined,
          subtitle: nota.subheadline || undefined,
          artwork: nota.thumbnailUrl || nota.fullSizeUrl || undefined,
          duration: 0,
          domain: 'nota',
          section: nota.section && sectionTitleAt(nota.section),
          sectionPath,
          articleUrl: nota.url || undefined,
        }
      : [],
  )
