import { createContext, useContext, type PropsWithChildren } from 'react'
import { useWindowDimensions } from 'react-native'
import { useFront, useIsFrontSilent, useScreenFrame } from '@/application/layout/screenFrame'
import type { AdSlotConfig } from '@/domain/entities/ads'
import { hasAds } from '@/platform/ads/availability'
import { bannerHeightFor } from './bannerHeight'

interface AdSlotContextValue {
  /** null while no banner is shown. */
  config: AdSlotConfig | null
  /** Of the banner with its label, wherever it stands. Known before the ad comes, so that nothing moves when it does. */
  bannerHeight: number
  bannerPosition: 'top' | 'bottom'
}

const AdSlotContext = createContext<AdSlotContextValue>({ config: null, bannerHeight: 0, bannerPosition: 'top' })

interface AdSlotProviderProps extends PropsWithChildren {
  /** The place in front has room for a banner. */
  isAllowed: boolean
}

/** Where the sticky banner stands, as the screen in front wants it. */
export function AdSlotProvider({ isAllowed, children }: AdSlotProviderProps) {
  const { width } = useWindowDimensions()
  const wanted = useFront('ad')
  const isSilent = useIsFrontSilent()
  const hasRoom = isAllowed && hasAds() && (wanted ? wanted.enabled !== false : isSilent)
  const config = hasRoom && wanted && !wanted.isAwaited ? wanted : null
  const bannerHeight = hasRoom ? bannerHeightFor(width) : 0
  const bannerPosition = useFront('controlledPosition') ?? 'top'
  return <AdSlotContext value={{ config, bannerHeight, bannerPosition }}>{children}</AdSlotContext>
}

export const useAdSlotContext = () => useContext(AdSlotContext)

/** What a banner that has left the top gives back to the page: as much as the page begins higher. */
export function useBannerRoom() {
  const { bannerPosition, bannerHeight } = useAdSlotContext()
  return bannerPosition === 'bottom' ? bannerHeight : 0
}

/** Tells the frame what the calling screen wants of the sticky banner. */
export const useAdSlotConfig = (ad: AdSlotConfig | null) => useScreenFrame({ ad: ad ?? undefined })
