import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { useAudioTracksStore } from '@/application/audio/useAudioTracksStore'
import type { NotaDetail } from '@/domain/entities/notaDetail'
import { AudioManager } from '@/infrastructure/services/audio/AudioManager'
import { log } from '@/shared/lib/log'

/** The path of the queue that holds one article. */
export const notaQueueOf = (id: string) => `__nota_${id}__`

/** Has the article ready to be listened to while it is shown. Only the reader starts it. */
export function useNotaAudio(nota: NotaDetail | null) {
  const isFocused = useIsFocused()
  const trackId = nota?.audioTrack?.id

  const prepare = useEffectEvent(async () => {
    if (!nota?.audioTrack) return
    const { audioTrack, id, titulo, imagenPrincipal, section } = nota
    const track = {
      ...audioTrack,
      title: audioTrack.title || titulo,
      artwork: audioTrack.artwork || imagenPrincipal,
      section: audioTrack.section || section,
    }
    const { setSectionQueue, setActiveSectionPath } = useAudioTracksStore.getState()
    const queue = notaQueueOf(id)
    setSectionQueue(queue, section || 'Nota', [track], 1, 0)
    setActiveSectionPath(queue)
    try {
      await AudioManager.load(track)
    } catch (error) {
      log.warn('[NotaScreenA] Error cargando audio:', error)
    }
  })
  useEffect(() => {
    if (isFocused && trackId) void prepare()
  }, [isFocused, trackId])
}
