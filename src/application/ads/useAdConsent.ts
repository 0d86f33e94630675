import { useEffect, useSyncExternalStore } from 'react'
import { useDeviceStore } from '@/application/cuenta/useDeviceStore'
import { useUserTypeStore } from '@/application/cuenta/useUserTypeStore'
import type { ConsentState } from '@/domain/entities/ads'
import type { UserType } from '@/domain/entities/usuario'
import { adRequestOptions } from '@/infrastructure/services/ads/adRequestOptions'
import { consentBridge } from '@/infrastructure/services/ads/consentBridge'
import { buildGeoTargeting, buildSectionTargeting } from './adTargeting'

/** The reader's consent. The first to ask starts the look at it. */
export function useAdConsent() {
  const state = useSyncExternalStore(consentBridge.subscribe, consentBridge.getState)
  useEffect(() => void consentBridge.initialize(), [])
  return state
}

/** For banners and boxes: their requests may follow the section and, roughly, the reader's place. */
export function useBannerAdConsent(section?: string) {
  const state = useAdConsent()
  const userType = useUserTypeStore((store) => store.userType)
  const place = useDeviceStore((store) => store.geolocalizacion)
  const targeting = { ...buildGeoTargeting(place), ...buildSectionTargeting(section) }
  return { isReady: state.isReady, requestOptions: optionsUnder(state, userType, targeting) }
}

/** The state is handed in so that the options are made anew whenever it changes. */
const optionsUnder = (_state: ConsentState, userType: UserType, targeting: Record<string, string>) =>
  adRequestOptions(userType, targeting)
