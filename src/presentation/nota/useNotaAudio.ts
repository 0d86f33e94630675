import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { useAudioTracksStore } from '@/application/stores/useAudioTracksStore'
import type { NotaDetail } from '@/domain/entities/notaDetail'
import { AudioManager } from '@/infrastructure/services/audio/AudioManager'
import { log } from '@/shared/lib/log'

/** Has the article ready to be listened to while it is shown. Only the reader starts it. */
export function useNotaAudio(nota: NotaDetail | null) {
  const isFocused = useIsFocused()
  const trackId = nota?.audioTrack?.id

  useEffect(() => {
    if (!isFocused) return
    const { setAudioFetchError, clearActiveQueue } = useAudioTracksStore.getState()
    setAudioFetchError(false)
    return () => {
      void AudioManager.unload()
      clearActiveQueue()
    }
  }, [isFocused])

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
    const queue = `__nota_${id}__`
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
