import { useHomeAudio } from '@/application/audio/useHomeAudio'
import type { NotaSummary } from '@/domain/entities/nota'
import { AudioFAB } from './AudioFAB'
import { AudioNavigationListener } from './AudioNavigationListener'
import { AudioPlayerModal } from './AudioPlayerModal'

export const AudioControls = (_: { visible: boolean }) => (
  <>
    <AudioNavigationListener />
    <AudioFAB />
    <AudioPlayerModal />
  </>
)

export function HomeAudio({ notas }: { visible: boolean; notas: NotaSummary[] }) {
  useHomeAudio(notas)
  return null
}
