import { useQuery } from '@tanstack/react-query'
import { useMemo } from 'react'
import type { AudioTrack } from '@/domain/entities/audio'
import type { NotaDetail } from '@/domain/entities/notaDetail'
import { fetchAudioById } from '@/infrastructure/api/notaAudioService'
import { isNotaQueue, notaQueueOf } from './queuePaths'
import { useAudioQueue } from './useAudioQueue'
import { useAudioTracksStore } from './useAudioTracksStore'

/** Offers the article on screen to the player, when it is read aloud. */
export function useNotaAudio(nota: NotaDetail | null) {
  const { id = '', url, audioUrl, titulo, subtitulo, imagenPrincipal, section } = nota ?? {}
  const { audioTrack } = useNotaAudioFetch({
    notaId: id,
    notaUrl: url,
    audioUrlInline: audioUrl,
    cardData: { headline: titulo, subheadline: subtitulo, thumbnailUrl: imagenPrincipal },
  })
  const tracks = useMemo(
    () => (audioTrack ? [{ ...audioTrack, section: audioTrack.section || section }] : []),
    [audioTrack, section],
  )
  useAudioQueue(id ? notaQueueOf(id) : undefined, section || 'Nota', tracks)
}

/** What a list or the article itself tells of it. */
interface CardData {
  headline?: string
  subheadline?: string
  thumbnailUrl?: string
  fullSizeUrl?: string
}

interface NotaAudioRequest {
  notaId?: string
  notaUrl?: string
  audioUrlInline?: string
  cardData?: CardData
}

/** The article's own sound, that of a page that offers it already, or the audio service's. */
export function useNotaAudioFetch({ notaId = '', notaUrl, audioUrlInline, cardData = {} }: NotaAudioRequest) {
  const offered = useAudioTracksStore(({ queues }) =>
    Object.entries(queues)
      .flatMap(([path, queue]) => (isNotaQueue(path) ? [] : (queue?.tracks ?? [])))
      .find((track) => track.id === notaId || (track.articleUrl && track.articleUrl === notaUrl)),
  )
  const { data, isLoading } = useQuery({
    queryKey: ['audio', 'nota', notaId],
    queryFn: () => fetchAudioById(notaId),
    enabled: Boolean(notaId && !audioUrlInline && !offered),
  })

  const found = offered ?? data
  const { headline, subheadline, thumbnailUrl, fullSizeUrl } = cardData
  const audioTrack = useMemo(() => {
    const own: AudioTrack | undefined =
      notaId && audioUrlInline ? { id: notaId, audioUrl: audioUrlInline, duration: 0, domain: 'nota' } : undefined
    const track = own ?? found
    return track ? enrichTrackWithCardData(track, { headline, subheadline, thumbnailUrl, fullSizeUrl }) : null
  }, [notaId, audioUrlInline, found, headline, subheadline, thumbnailUrl, fullSizeUrl])

  return { audioTrack, isLoadingAudio: isLoading, hasAudio: audioTrack !== null }
}

const enrichTrackWithCardData = (track: AudioTrack, card: CardData): AudioTrack => ({
  ...track,
  title: track.title || card.headline,
  subtitle: track.subtitle || card.subheadline,
  artwork: track.artwork || card.thumbnailUrl || card.fullSizeUrl,
})
