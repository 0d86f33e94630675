import { useQuery } from '@tanstack/react-query'
import { useMemo } from 'react'
import type { AudioTrack } from '@/domain/entities/audio'
import type { NotaDetail } from '@/domain/entities/notaDetail'
import { fetchAudioById } from '@/infrastructure/api/audioService'
import { isNotaQueue, notaQueueOf, useAudioQueue } from './useAudioQueue'
import { useAudioTracksStore } from './useAudioTracksStore'

/** Offers the article on screen to the player, when it is read aloud. */
export function useNotaAudio(nota: NotaDetail | null) {
  const track = useNotaAudioFetch(nota)
  const tracks = useMemo(() => (track ? [track] : []), [track])
  useAudioQueue(nota ? notaQueueOf(nota.id) : undefined, tracks)
}

/** The article's own sound, that of a page that offers it already, or the audio service's. */
function useNotaAudioFetch(nota: NotaDetail | null): AudioTrack | null {
  const { id = '', url, audioUrl } = nota ?? {}
  const offered = useAudioTracksStore(({ queues }) =>
    Object.entries(queues)
      .flatMap(([path, tracks = []]) => (isNotaQueue(path) ? [] : tracks))
      .find((track) => track.id === id || (track.articleUrl && track.articleUrl === url)),
  )
  const { data } = useQuery({
    queryKey: ['audio', 'nota', id],
    queryFn: () => fetchAudioById(id),
    enabled: Boolean(id && !audioUrl && !offered),
  })

  const found = offered ?? data
  return useMemo(() => {
    const address = nota?.audioUrl || found?.audioUrl
    if (!nota || !address) return null
    return {
      id: nota.id,
      audioUrl: address,
      title: found?.title || nota.titulo,
      artwork: found?.artwork || nota.imagenPrincipal,
      duration: 0,
      domain: 'nota',
      section: found?.section || nota.section,
      articleUrl: nota.url,
    }
  }, [nota, found])
}
