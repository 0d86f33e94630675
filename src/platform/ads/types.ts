import type { ComponentType } from 'react'

export type AdSize = 'BANNER' | 'LARGE_BANNER' | 'MEDIUM_RECTANGLE' | 'FULL_BANNER'

export interface AdRequestOptions {
  requestNonPersonalizedAdsOnly?: boolean
  customTargeting?: Record<string, string>
  publisherProvidedId?: string
}

export interface AdsConfiguration {
  maxAdContentRating: 'G' | 'PG' | 'T' | 'MA'
  tagForChildDirectedTreatment: boolean
  tagForUnderAgeOfConsent: boolean
}

/** Asks for an ad when it is mounted; another `key` asks again. */
export interface BannerViewProps {
  /** The unit's path. */
  unit: string
  /** The server picks one. */
  sizes: AdSize[]
  requestOptions?: AdRequestOptions
  onLoaded?: (size: { width: number; height: number }) => void
  /** The error may carry a `code`, such as ERROR_CODE_NO_FILL. */
  onFailed?: (error: Error) => void
}

export type BannerViewComponent = ComponentType<BannerViewProps>

export interface InterstitialEvents {
  onLoaded(): void
  onOpened(): void
  onClosed(): void
  onError(error: Error): void
}

export interface Interstitial {
  /** Once it has loaded. */
  show(): Promise<void>
  /** No event arrives any more. */
  release(): void
}

export interface Ads {
  initialize(configuration: AdsConfiguration): Promise<void>
  /** Begins to load a full-screen ad. It ends in `onLoaded` or `onError`, never before this call has returned. */
  loadInterstitial(unit: string, options: AdRequestOptions, events: InterstitialEvents): Interstitial
}
