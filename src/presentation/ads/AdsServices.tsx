import { overlayOnDemand } from '@/presentation/overlays/overlayOnDemand'

/** Consent and ads begin once the first screen is there. */
export const AdsServices = overlayOnDemand(() =>
  import('@/application/ads/adsServices').then((unit) => unit.AdsServices),
)
