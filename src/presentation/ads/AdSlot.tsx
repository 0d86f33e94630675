import { useAdSlotContext } from '@/application/ads/AdSlotProvider'
import { useLayoutPreset } from '@/presentation/layout/LayoutPresetProvider'
import { useCurrentRoute } from '@/presentation/navigation/useCurrentRoute'
import { overlayOnDemand } from '@/presentation/overlays/overlayOnDemand'
import { LAYOUT_HEIGHTS } from '@/presentation/theme/layoutTokens'

const FluidStickyBanner = overlayOnDemand(() => import('./FluidStickyBanner').then((unit) => unit.FluidStickyBanner))

/** The banner over the screen in front, if that one wants it. Each screen has its own ad. */
export function AdSlot() {
  const { preset } = useLayoutPreset()
  const { config, bannerPosition } = useAdSlotContext()
  const { routeKey } = useCurrentRoute()
  return (
    <FluidStickyBanner
      key={routeKey}
      visible={config !== null}
      seccion={config?.seccion}
      controlledPosition={bannerPosition}
      topOffset={preset.topBar === 'none' ? 0 : LAYOUT_HEIGHTS.header}
    />
  )
}
