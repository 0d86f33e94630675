import { create } from 'zustand'

/** "presented" while the ads library shows its ad; after a failure a small card stands in for it. */
type DisplayPhase = 'idle' | 'loading' | 'presented' | 'failed'

/** What the full-screen ad is doing. Only interstitialDisplay.ts changes it. */
export const useInterstitialDisplayStore = create<{ phase: DisplayPhase }>(() => ({ phase: 'idle' }))
