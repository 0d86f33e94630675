import type { PropsWithChildren } from 'react'
import { useInterstitialDisplayStore } from '@/infrastructure/services/ads/useInterstitialDisplayStore'
import { overlayOnDemand } from '@/presentation/overlays/overlayOnDemand'

const InterstitialAd = overlayOnDemand(() => import('./InterstitialAd').then((unit) => unit.InterstitialAd))

/** Draws above the app what surrounds a full-screen ad. */
export function InterstitialProvider({ children }: PropsWithChildren) {
  const phase = useInterstitialDisplayStore((state) => state.phase)
  return (
    <>
      {children}
      <InterstitialAd visible={phase === 'loading' || phase === 'failed'} hasFailed={phase === 'failed'} />
    </>
  )
}
