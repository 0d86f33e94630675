import { createContext, useContext, useState, type PropsWithChildren } from 'react'

/** What a screen asks of the sticky banner while it is shown. */
export interface AdSlotConfig {
  screen: string
  seccion?: string
  enabled?: boolean
  controlledPosition?: 'top' | 'bottom'
}

interface AdSlotContextValue {
  config: AdSlotConfig | null
  setConfig: (config: AdSlotConfig | null) => void
  bannerHeight: number
  bannerPosition: 'top' | 'bottom'
}

const AdSlotContext = createContext<AdSlotContextValue>({
  config: null,
  setConfig: () => {},
  bannerHeight: 0,
  bannerPosition: 'top',
})

/** Where the sticky banner stands. No banner is shown yet, so it takes no height. */
export function AdSlotProvider({ children }: PropsWithChildren) {
  const [config, setConfig] = useState<AdSlotConfig | null>(null)
  return <AdSlotContext value={{ config, setConfig, bannerHeight: 0, bannerPosition: 'top' }}>{children}</AdSlotContext>
}

export const useAdSlotContext = () => useContext(AdSlotContext)
