import { useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native'
import { useBannerRoom } from '@/application/ads/AdSlotProvider'
import { useFloatingButton } from '@/application/layout/useFloatingButton'
import { useLayoutPreset } from './LayoutPresetProvider'
import { useNavbarBottomHeight } from './NavbarBottomHeightProvider'
import { SocialMediaBar } from './SocialMediaBar'

interface ContextBottomSlotProps {
  style?: StyleProp<ViewStyle>
  showLogo?: boolean
  /** Another look than that of the place. */
  variant?: string
}

/** Closes a screen's content with the newspaper's social networks, where the route's layout has them. */
export function ContextBottomSlot({ style, showLogo = true, variant }: ContextBottomSlotProps) {
  const { preset } = useLayoutPreset()
  const paddingBottom = useRoomForButton()
  if (preset.contextBottom !== 'social') return null
  return (
    <View style={[style, { paddingBottom }]}>
      <SocialMediaBar showLogo={showLogo} variant={variant} />
    </View>
  )
}

/** The icons, and what lies below them. */
const LAST_LINE = 75

/** Lifts the page's last line above a button that would float over it when the reader has come to the end. */
function useRoomForButton() {
  const { height } = useWindowDimensions()
  const end = height - useNavbarBottomHeight() - useBannerRoom()
  const button = useFloatingButton(({ place }) => place)
  return button && button.top < end && button.bottom > end - LAST_LINE ? end - button.top : 0
}
