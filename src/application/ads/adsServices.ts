import { useGA4ConsentSync } from '../analytics/useGA4ConsentSync'
import { useDeviceId } from '../cuenta/useDeviceId'
import { useAdsStart } from './useAdsStart'

/** Draws nothing: asks for consent, lets ads and analytics follow it. */
export function AdsServices(_props: { visible: boolean }) {
  // The first ads are asked for by the reader's place: one that came later would have them all asked for again.
  useDeviceId()
  useGA4ConsentSync()
  useAdsStart()
  return null
}
