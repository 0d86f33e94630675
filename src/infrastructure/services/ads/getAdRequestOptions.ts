import type { AdRequestOptions } from '@/platform/ads/types'
import { ppidService } from '../cuenta/ppidService'
import { consentBridge } from './consentBridge'

/** What a request for an ad carries: what the reader's consent allows, and the caller's own targeting. */
export function getAdRequestOptions(targeting: Record<string, string>): AdRequestOptions {
  const { requestNonPersonalizedAdsOnly, customTargeting } = consentBridge.getAdRequestOptions()
  const publisherProvidedId = ppidService.getCached()
  return {
    requestNonPersonalizedAdsOnly,
    customTargeting: { ...customTargeting, ...targeting },
    ...(publisherProvidedId && { publisherProvidedId }),
  }
}
