import { useAdSlotContext } from '@/application/ads/AdSlotProvider'
import { useLayoutPreset } from '@/presentation/layout/LayoutPresetProvider'
import { useCurrentRoute } from '@/presentation/navigation/useCurrentRoute'
import { overlayOnDemand } from '@/presentation/overlays/overlayOnDemand'
import { LAYOUT_HEIGHTS } from '@/presentation/theme/layoutTokens'

const StickyBanner = overlayOnDemand(() => import('./StickyBanner').then((unit) => unit.StickyBanner))

/** The banner over the screen in front, if that one wants it. Each screen has its own ad. */
export function AdSlot() {
  const { preset } = useLayoutPreset()
  const { config, bannerPosition } = useAdSlotContext()
  const { routeKey } = useCurrentRoute()
  return (
    <StickyBanner
      key={routeKey}
      visible={config !== null}
      seccion={config?.seccion}
      position={bannerPosition}
      topOffset={preset.topBar === 'none' ? 0 : LAYOUT_HEIGHTS.header}
    />
  )
}
