import { View } from 'react-native'
import { useAdSlotContext } from '@/application/ads/AdSlotProvider'
import { useHeaderNoteContext } from '@/application/layout/headerNote'
import { useIsFrontSilent } from '@/application/layout/screenFrame'
import { useNavBarItems } from '@/application/layout/useNavBarItems'
import { HeaderNote } from './HeaderNote'
import { useLayoutPreset } from './LayoutPresetProvider'
import { NavBar } from './tabbar/NavBar'
import { LAYOUT_HEIGHTS, Z_INDEX } from '@/presentation/theme/layoutTokens'

/** The strip between the top bar and the screen: the sections, or what an article offers. */
export function ContextTopSlot() {
  const { preset } = useLayoutPreset()
  const { headerNoteConfig } = useHeaderNoteContext()
  const { bannerPosition, bannerHeight } = useAdSlotContext()
  const isSilent = useIsFrontSilent()

  const strip =
    preset.contextTop === 'navbar' ? (
      <Sections />
    ) : preset.contextTop === 'headernoteFixed' && headerNoteConfig ? (
      <HeaderNote {...headerNoteConfig} />
    ) : null

  // A banner at the top floats over the frame, so the strip starts below it. The strip's shadow falls on the screen.
  const paddingTop = bannerPosition === 'top' ? bannerHeight : 0
  // An article's page has no other bar.
  const isExpected = isSilent && preset.contextTop === 'headernoteFixed' && preset.topBar === 'none'
  if (!strip) return <View style={{ height: paddingTop + (isExpected ? LAYOUT_HEIGHTS.headerNote : 0) }} />
  return <View style={{ zIndex: Z_INDEX.strip, paddingTop }}>{strip}</View>
}

/** Reads the menu whenever the strip appears, so that one that did not come is asked for again after a move. */
function Sections() {
  return <NavBar sectionsNav={useNavBarItems()} />
}
