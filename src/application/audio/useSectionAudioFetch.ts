import { useQuery } from '@tanstack/react-query'
import { useEffect, useMemo } from 'react'
import type { AudioTrack } from '@/domain/entities/audio'
import type { NotaSummary } from '@/domain/entities/nota'
import { fetchAudiosBySection } from '@/infrastructure/api/notaAudioService'
import { tracksOfNotas } from '@/shared/utils/parsers/parseAudio'
import { useAudioQueue } from './useAudioQueue'
import { useAudioTracksStore } from './useAudioTracksStore'

const NONE: AudioTrack[] = []

/** Offers a section's notes that are read aloud. Only when none carries its own sound is the audio service asked. */
export function useSectionAudioFetch(sectionPath: string, inlineCards: NotaSummary[], isAwaited = false) {
  const path = sectionPath.startsWith('/') ? sectionPath : `/${sectionPath}`
  const own = useMemo(() => tracksOfNotas(inlineCards, path), [inlineCards, path])
  const { data, error } = useQuery({
    queryKey: ['audio', path],
    queryFn: () => fetchAudiosBySection(path),
    enabled: !isAwaited && own.length === 0,
  })

  const { tracks, total, offset } = own.length ? { tracks: own, total: own.length, offset: 0 } : (data ?? {})
  useAudioQueue(path, path.slice(1).replaceAll('-', ' '), tracks ?? NONE, total, offset)

  const hasFailed = !tracks?.length && Boolean(error ?? data)
  useEffect(() => useAudioTracksStore.getState().setSectionFetchError(path, hasFailed), [path, hasFailed])
}
