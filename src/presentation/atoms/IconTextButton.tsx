import {
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type StyleProp,
  type TextStyle,
  type TouchableOpacityProps,
} from 'react-native'
import { useHaptics } from '@/application/common/useHaptics'
import { featureFlags } from '@/shared/config/featureFlags'
import type { IconProps } from '../icons/LineIcon'
import { FONT_FAMILY, SPACING } from '../theme/layoutTokens'
import { ButtonIcon, type IconSource } from './ButtonIcon'

interface IconTextButtonProps extends Pick<
  TouchableOpacityProps,
  'style' | 'accessibilityLabel' | 'accessibilityHint' | 'accessibilityRole'
> {
  icon: IconSource
  text: string
  onPress: () => void
  iconStyle?: React.ComponentProps<typeof ButtonIcon>['iconStyle']
  textStyle?: StyleProp<TextStyle>
  svgProps?: IconProps
  disabled?: boolean
}

/** An icon and a text, pressed as one. */
export default function IconTextButton({
  icon,
  text,
  onPress,
  style,
  iconStyle,
  textStyle,
  svgProps,
  accessibilityLabel = text,
  accessibilityHint,
  accessibilityRole = 'button',
  disabled = false,
}: IconTextButtonProps) {
  const haptics = useHaptics()
  const press = () => {
    void haptics.action()
    onPress()
  }
  const isSpoken = featureFlags.ENABLE_ACCESSIBILITY_FEATURES
  const hint = accessibilityHint ?? `Ejecutar acción: ${text.toLowerCase()}`
  return (
    <TouchableOpacity
      disabled={disabled}
      onPress={press}
      style={[iconTextButtonStyles.row, style]}
      {...(isSpoken && { accessible: true, accessibilityLabel, accessibilityHint: hint, accessibilityRole })}
    >
      <View aria-hidden={isSpoken} style={iconTextButtonStyles.icon}>
        <ButtonIcon icon={icon} svgProps={svgProps} iconStyle={iconStyle} />
      </View>
      <Text aria-hidden={isSpoken} style={[iconTextButtonStyles.text, textStyle]}>
        {text}
      </Text>
    </TouchableOpacity>
  )
}

export const iconTextButtonStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { marginRight: SPACING.xs },
  text: { fontFamily: FONT_FAMILY.medium },
})
