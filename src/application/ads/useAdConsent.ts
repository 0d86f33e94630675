import { useEffect, useSyncExternalStore } from 'react'
import { useDeviceStore } from '@/application/cuenta/useDeviceStore'
import { useUserTypeStore } from '@/application/cuenta/useUserTypeStore'
import type { ConsentState } from '@/domain/entities/ads'
import type { UserType } from '@/domain/entities/usuario'
import { consentBridge } from '@/infrastructure/services/ads/consentBridge'
import { ppidService } from '@/infrastructure/services/cuenta/ppidService'
import type { AdRequestOptions } from '@/platform/ads/types'
import { buildGeoTargeting, buildSectionTargeting, GAM_TARGETING_KEYS } from './adTargeting'

type Targeting = Record<string, string>

/** The reader's consent, and what a request for an ad must carry because of it. `customTargeting` wins over both. */
export function useAdConsent(customTargeting?: Targeting) {
  const state = useSyncExternalStore(consentBridge.subscribe, consentBridge.getState)
  const userType = useUserTypeStore((store) => store.userType)

  useEffect(() => void consentBridge.initialize(), [])

  const { isReady, isLoading, status, mode, lastError } = state
  return {
    consentStatus: status,
    isReady,
    // A refresh leaves what is shown as it is.
    isLoading: isLoading && !isReady,
    mode,
    lastError,
    requestOptions: requestOptionsFor(state, userType, customTargeting),
    shouldShowConsentBanner: !status || !status.cookiesAccepted,
    refreshConsent: consentBridge.refresh,
  }
}

/** The state is handed in so that the options are made anew whenever it changes. */
function requestOptionsFor({ mode }: ConsentState, userType: UserType, targeting?: Targeting): AdRequestOptions {
  const { requestNonPersonalizedAdsOnly, customTargeting } = consentBridge.getAdRequestOptions()
  const publisherProvidedId = ppidService.getCached()
  return {
    requestNonPersonalizedAdsOnly,
    customTargeting: {
      consent_mode: mode.toLowerCase(),
      [GAM_TARGETING_KEYS.USER_TYPE]: userType,
      ...customTargeting,
      ...targeting,
    },
    ...(publisherProvidedId && { publisherProvidedId }),
  }
}

/** For banners and boxes: they may follow the section and, roughly, the reader's place. */
export function useBannerAdConsent(section?: string) {
  const place = useDeviceStore((store) => store.geolocalizacion)
  return useAdConsent({ ...buildGeoTargeting(place), ...buildSectionTargeting(section) })
}

const INTERSTITIAL = { ad_type: 'interstitial' }

export const useInterstitialAdConsent = () => useAdConsent(INTERSTITIAL)
