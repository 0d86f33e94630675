import { useAudio } from '@/application/audio/playback'
import { useAudioPlayerModalStore } from '@/application/audio/useAudioPlayerModalStore'
import { useAudioTracksStore } from '@/application/audio/useAudioTracksStore'
import { useSidebarStore } from '@/application/layout/useSidebarStore'
import { useVerMasModal } from '@/application/layout/useVerMasModal'
import { useFront } from '@/application/layout/screenFrame'
import { overlayOnDemand } from '@/presentation/overlays/overlayOnDemand'

const FloatingPlayer = overlayOnDemand(() => import('./FloatingPlayer').then((unit) => unit.FloatingPlayer))

/** The floating button stands where an article can be listened to. Podcasts have the full player alone. */
export function AudioFAB() {
  const queue = useFront('audioQueue') ?? ''
  const hasTracks = useAudioTracksStore(({ queues }) => Boolean(queues[queue]?.length))
  const loaded = useAudio(({ currentTrack }) => currentTrack?.domain)
  const isPlayerOpen = useAudioPlayerModalStore((state) => state.isVisible)
  const isSheetOpen = useVerMasModal((sheet) => sheet.isOpen)
  const isSidebarShown = useSidebarStore((sidebar) => sidebar.isShown)
  const isWanted = loaded ? loaded === 'nota' : hasTracks
  return <FloatingPlayer visible={isWanted && !isPlayerOpen && !isSheetOpen && !isSidebarShown} queue={queue} />
}
