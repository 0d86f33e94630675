import { View, type StyleProp, type ViewStyle } from 'react-native'
import { useLayoutPreset } from './LayoutPresetProvider'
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
  if (preset.contextBottom !== 'social') return null
  return (
    <View style={style}>
      <SocialMediaBar showLogo={showLogo} variant={variant} />
    </View>
  )
}
