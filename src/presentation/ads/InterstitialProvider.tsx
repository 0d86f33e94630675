import type { PropsWithChildren } from 'react'
import { useInterstitialDisplayStore } from '@/infrastructure/services/ads/useInterstitialDisplayStore'
import { overlayOnDemand } from '@/presentation/overlays/overlayOnDemand'

const InterstitialAd = overlayOnDemand(() => import('./InterstitialAd').then((unit) => unit.InterstitialAd))

/** Shows a full-screen ad above the app when the reader's move asks for one. */
export function InterstitialProvider({ children }: PropsWithChildren) {
  const { isVisible, adState, open, close, fail } = useInterstitialDisplayStore()
  return (
    <>
      {children}
      <InterstitialAd visible={isVisible} adState={adState} onOpen={open} onClose={close} onError={fail} />
    </>
  )
}
