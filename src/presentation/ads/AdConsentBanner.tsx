import { usePrivacySettings } from '@/application/ads/usePrivacySettings'
import { useNavbarBottomHeight } from '@/presentation/layout/NavbarBottomHeightProvider'
import { overlayOnDemand } from '@/presentation/overlays/overlayOnDemand'

const ConsentCard = overlayOnDemand(() => import('./ConsentCard').then((unit) => unit.ConsentCard))
const ConsentDetailModal = overlayOnDemand(() => import('./ConsentDetailModal').then((unit) => unit.ConsentDetailModal))

/** Asks what the reader agrees to, and holds the settings where they can change it. */
export function AdConsentBanner() {
  // The reader can move about before they have decided.
  const bottom = useNavbarBottomHeight()
  const isOpen = usePrivacySettings((state) => state.isOpen)
  return (
    <>
      <ConsentCard visible bottom={bottom} />
      <ConsentDetailModal visible={isOpen} />
    </>
  )
}
