import { useQuery } from '@tanstack/react-query'
import { useMemo } from 'react'
import type { AudioTrack } from '@/domain/entities/audio'
import type { NotaSummary } from '@/domain/entities/nota'
import { fetchAudiosBySection, fetchHomeAudios } from '@/infrastructure/api/audioService'
import { tracksOfNotas } from '@/shared/utils/parsers/parseAudio'
import { HOME_QUEUE, useAudioQueue } from './useAudioQueue'

const NONE: AudioTrack[] = []

/** The notes' own sound; only when none of them carries any is the audio service asked. */
function usePageAudio(path: string, notas: NotaSummary[], key: string, request: () => Promise<AudioTrack[]>) {
  const own = useMemo(() => tracksOfNotas(notas), [notas])
  const { data = NONE } = useQuery({
    queryKey: ['audio', path, key],
    queryFn: request,
    enabled: notas.length > 0 && own.length === 0,
  })
  useAudioQueue(path, own.length ? own : data)
}

/** Offers the front page's notes that are read aloud. */
export function useHomeAudio(notas: NotaSummary[]) {
  const ids = notas.map(({ id }) => id)
  usePageAudio(HOME_QUEUE, notas, ids.join(), async () =>
    (await fetchHomeAudios()).filter(({ id }) => ids.includes(id)),
  )
}

/** Offers a section's notes that are read aloud. */
export function useSectionAudioFetch(section: string, notas: NotaSummary[]) {
  const path = section.startsWith('/') ? section : `/${section}`
  usePageAudio(path, notas, '', () => fetchAudiosBySection(path))
}
