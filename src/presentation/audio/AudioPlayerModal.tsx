import { useAudioPlayerModalStore } from '@/application/audio/useAudioPlayerModalStore'
import { overlayOnDemand } from '@/presentation/overlays/overlayOnDemand'

const FullPlayer = overlayOnDemand(() => import('./FullPlayer').then((unit) => unit.FullPlayer))

/** The full player over the app. */
export function AudioPlayerModal() {
  const isVisible = useAudioPlayerModalStore((state) => state.isVisible)
  return <FullPlayer visible={isVisible} />
}
