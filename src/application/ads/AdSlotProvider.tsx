import { createContext, useContext, type PropsWithChildren } from 'react'
import { useFront, useScreenFrame } from '@/application/layout/screenFrame'
import type { AdSlotConfig } from '@/domain/entities/ads'

interface AdSlotContextValue {
  config: AdSlotConfig | null
  bannerHeight: number
  bannerPosition: 'top' | 'bottom'
}

const AdSlotContext = createContext<AdSlotContextValue>({ config: null, bannerHeight: 0, bannerPosition: 'top' })

/** Where the sticky banner stands. No banner is shown yet, so it takes no height. */
export function AdSlotProvider({ children }: PropsWithChildren) {
  const config = useFront('ad') ?? null
  return <AdSlotContext value={{ config, bannerHeight: 0, bannerPosition: 'top' }}>{children}</AdSlotContext>
}

export const useAdSlotContext = () => useContext(AdSlotContext)

/** Tells the frame what the calling screen wants of the sticky banner. */
export const useAdSlotConfig = (ad: AdSlotConfig | null) => useScreenFrame({ ad: ad ?? undefined })
