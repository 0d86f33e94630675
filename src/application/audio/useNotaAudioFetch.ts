import type { AudioTrack } from '@/domain/entities/audio'

interface NotaAudioRequest {
  notaId?: string
  notaUrl?: string
  audioUrlInline?: string
  cardData?: { headline?: string; subheadline?: string; thumbnailUrl?: string; fullSizeUrl?: string }
}

interface NotaAudio {
  audioTrack: AudioTrack | null
  isLoadingAudio: boolean
  hasAudio: boolean
}

const silent: NotaAudio = { audioTrack: null, isLoadingAudio: false, hasAudio: false }

/** The track that reads an article aloud. No article has one until the app has a player. */
export const useNotaAudioFetch = (_nota: NotaAudioRequest): NotaAudio => silent
