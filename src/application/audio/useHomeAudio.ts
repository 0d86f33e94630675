import { useEffect } from 'react'
import type { NotaSummary } from '@/domain/entities/nota'
import { useScreenFrame } from '@/application/layout/screenFrame'
import { HOME_QUEUE } from './queuePaths'
import { useAudioTracksStore } from './useAudioTracksStore'

/** Offers the front page's notes that are read aloud. */
export function useHomeAudio(notas: NotaSummary[]) {
  useScreenFrame({ audioQueue: HOME_QUEUE })
  useEffect(() => {
    if (notas.length) useAudioTracksStore.getState().setHomeQueueFromCards(notas)
  }, [notas])
}
