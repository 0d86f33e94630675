import { useGA4ConsentSync } from '../analytics/useGA4ConsentSync'
import { useAdsStart } from './useAdsStart'

/** Draws nothing: asks for consent, lets ads and analytics follow it. */
export function AdsServices(_props: { visible: boolean }) {
  useGA4ConsentSync()
  useAdsStart()
  return null
}
