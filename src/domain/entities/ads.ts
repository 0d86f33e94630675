/** What a screen asks of the sticky banner while it is shown. */
export interface AdSlotConfig {
  screen: string
  seccion?: string
  enabled?: boolean
  /** The screen is still loading: the banner has its room, and comes with the content. */
  isAwaited?: boolean
}

/** What the reader agreed to. */
export interface ConsentStatus {
  cookiesAccepted: boolean
  adsPersonalizationAccepted: boolean
  appTrackingAuthorized: boolean
  /** When it was last written, in UTC. */
  lastUpdated: string
}

/** Personalised ads, or not. */
export type ConsentMode = 'PA' | 'NPA'

export interface ConsentState {
  /** The last look at the consent succeeded. */
  isReady: boolean
  isLoading: boolean
  status: ConsentStatus | null
  mode: ConsentMode
  /** Ads that could not wait for the reader's choice are not personalised, whatever it is. */
  temporaryNpa: boolean
  lastError: Error | null
  /** Whether the phone's system allows apps to follow the reader; Android never asks. */
  attStatus: string
  /** The end of the last look that succeeded, in UTC. */
  lastSyncedAt: string | null
  /** The consent platform showed its form. */
  formPresented: boolean
}
