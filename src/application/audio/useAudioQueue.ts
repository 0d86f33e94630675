import { useEffect } from 'react'
import type { AudioTrack } from '@/domain/entities/audio'
import { useScreenFrame } from '@/application/layout/screenFrame'
import { useAudioTracksStore } from './useAudioTracksStore'

/** Offers articles to the player while the calling screen is in front. */
export function useAudioQueue(
  path: string | undefined,
  name: string,
  tracks: AudioTrack[],
  total?: number,
  offset = 0,
) {
  useScreenFrame({ audioQueue: path })
  useEffect(() => {
    if (path) useAudioTracksStore.getState().setSectionQueue(path, name, tracks, total ?? tracks.length, offset)
  }, [path, name, tracks, total, offset])
}
