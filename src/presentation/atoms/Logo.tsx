import type { ComponentType } from 'react'
import { TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native'
import type { IconProps } from '../icons/LineIcon'

interface LogoProps {
  source: ComponentType<IconProps>
  onPress?: () => void
  style?: StyleProp<ViewStyle>
  color?: string
  accessibilityLabel?: string
}

/** A drawing that can be pressed, such as the masthead in the top bar. */
export const Logo = ({ source: Drawing, onPress, style, color, accessibilityLabel }: LogoProps) => (
  <TouchableOpacity accessibilityRole="button" accessibilityLabel={accessibilityLabel} onPress={onPress} style={style}>
    <View aria-hidden>
      <Drawing color={color} fill={color} />
    </View>
  </TouchableOpacity>
)
