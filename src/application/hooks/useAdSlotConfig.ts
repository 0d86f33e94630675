import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { useAdSlotContext, type AdSlotConfig } from '@/application/contexts/AdSlotProvider'

/** Tells the frame what the calling screen wants of the sticky banner, while it is the one shown. */
export function useAdSlotConfig({ screen, seccion, enabled, controlledPosition }: AdSlotConfig) {
  const { setConfig } = useAdSlotContext()
  const isFocused = useIsFocused()
  useEffect(() => {
    if (!isFocused) return
    setConfig({ screen, seccion, enabled, controlledPosition })
    return () => setConfig(null)
  }, [isFocused, screen, seccion, enabled, controlledPosition, setConfig])
}
