import { useEffect } from 'react'
import type { AudioTrack } from '@/domain/entities/audio'
import type { NotaSummary } from '@/domain/entities/nota'
import { useAudioTracksStore } from './useAudioTracksStore'

/** The name under which a section's queue is kept. */
export const audioPathOf = (sectionPath: string) => (sectionPath.startsWith('/') ? sectionPath : `/${sectionPath}`)

const toTrack = (nota: NotaSummary, sectionPath: string): AudioTrack[] =>
  nota.audioUrl
    ? [
        {
          id: nota.id,
          audioUrl: nota.audioUrl,
          title: nota.headline || undefined,
          subtitle: nota.subheadline || undefined,
          artwork: nota.thumbnailUrl || nota.fullSizeUrl || undefined,
          domain: 'nota',
          duration: 0,
          section: nota.section,
          sectionPath,
          articleUrl: nota.url || undefined,
        },
      ]
    : []

/** Offers a section's notes that are read aloud to the player. It never starts one. */
export function useSectionAudioFetch(sectionPath: string, inlineCards: NotaSummary[]) {
  useEffect(() => {
    if (!sectionPath) return
    const path = audioPathOf(sectionPath)
    const tracks = inlineCards.flatMap((nota) => toTrack(nota, path))
    if (!tracks.length) return
    const { setSectionQueue, setActiveSectionPath } = useAudioTracksStore.getState()
    setSectionQueue(path, path.slice(1).replaceAll('-', ' '), tracks, tracks.length, 0)
    setActiveSectionPath(path)
  }, [sectionPath, inlineCards])
}
