import { useEffect, useEffectEvent, useSyncExternalStore } from 'react'
import { useDeviceStore } from '@/application/cuenta/useDeviceStore'
import { useUserTypeStore } from '@/application/cuenta/useUserTypeStore'
import type { ConsentState, ConsentStatus } from '@/domain/entities/ads'
import type { UserType } from '@/domain/entities/usuario'
import { consentBridge } from '@/infrastructure/services/ads/consentBridge'
import { NO_TRACKING_STATUS } from '@/infrastructure/services/ads/consentService'
import { getAdRequestOptions } from '@/infrastructure/services/ads/getAdRequestOptions'
import { log } from '@/shared/lib/log'
import { buildGeoTargeting, buildSectionTargeting, GAM_TARGETING_KEYS } from './adTargeting'

interface AdConsentOptions {
  /** For this view's requests. */
  customTargeting?: Record<string, string>
  /** Starts the look at the consent, unless somebody has. */
  autoRefresh?: boolean
  onConsentChange?: (status: ConsentStatus) => void
}

/** The reader's consent, and what a request for an ad may carry under it. */
export function useAdConsent({ customTargeting, autoRefresh = true, onConsentChange }: AdConsentOptions = {}) {
  const { status, isLoading, ...state } = useSyncExternalStore(consentBridge.subscribe, consentBridge.getState)
  const userType = useUserTypeStore((store) => store.userType)

  useEffect(() => {
    if (autoRefresh) void consentBridge.initialize()
  }, [autoRefresh])

  const tell = useEffectEvent((changed: ConsentStatus) => onConsentChange?.(changed))
  useEffect(() => {
    if (status) tell(status)
  }, [status])

  return {
    ...state,
    consentStatus: status,
    /** Only until the first look is over. */
    isLoading: isLoading && !state.isReady,
    requestOptions: optionsUnder({ ...state, status }, userType, customTargeting),
    canShowPersonalizedAds: status !== null && state.mode === 'PA',
    shouldShowConsentBanner: consentBridge.shouldShowConsentBanner(status),
    refreshConsent: consentBridge.refresh,
    resetConsent,
  }
}

/** For banners and boxes: their requests may follow the section and, roughly, the reader's place. */
export function useBannerAdConsent(section?: string) {
  const place = useDeviceStore((store) => store.geolocalizacion)
  return useAdConsent({ customTargeting: { ...buildSectionTargeting(section), ...buildGeoTargeting(place) } })
}

export const useInterstitialAdConsent = () => useAdConsent({ customTargeting: INTERSTITIAL_TARGETING })

const INTERSTITIAL_TARGETING = { ad_type: 'interstitial' }

/** The state is handed in so that the options are made anew whenever it changes. */
const optionsUnder = (
  { attStatus }: Pick<ConsentState, 'attStatus' | 'status' | 'mode'>,
  userType: UserType,
  targeting?: Record<string, string>,
) =>
  getAdRequestOptions({
    ...(attStatus !== NO_TRACKING_STATUS && { att_status: attStatus }),
    [GAM_TARGETING_KEYS.USER_TYPE]: userType,
    ...targeting,
  })

/** Whether the reader is still to be asked. */
export async function checkConsentRequired() {
  await consentBridge.initialize()
  return consentBridge.shouldShowConsentBanner()
}

async function resetConsent() {
  try {
    await consentBridge.resetAllConsents()
    await consentBridge.refresh()
  } catch (error) {
    log.error('[useAdConsent] Error resetting consent', error)
  }
}
