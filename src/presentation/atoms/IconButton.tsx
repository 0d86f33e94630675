import { StyleSheet, TouchableOpacity, View, type TouchableOpacityProps } from 'react-native'
import { useHaptics } from '@/application/common/useHaptics'
import type { IconProps } from '../icons/LineIcon'
import { ButtonIcon, type IconSource } from './ButtonIcon'

interface IconButtonProps extends Pick<
  TouchableOpacityProps,
  'style' | 'accessibilityLabel' | 'accessibilityHint' | 'accessibilityRole'
> {
  icon: IconSource
  onPress: () => void
  iconStyle?: React.ComponentProps<typeof ButtonIcon>['iconStyle']
  svgProps?: IconProps
  iconColor?: string
  disabled?: boolean
}

/** An icon to press, felt under the finger. */
export function IconButton({
  icon,
  onPress,
  style,
  iconStyle,
  svgProps,
  iconColor,
  disabled = false,
  accessibilityRole = 'button',
  ...accessibility
}: IconButtonProps) {
  const haptics = useHaptics()
  const press = () => {
    void haptics.action()
    onPress()
  }
  return (
    <TouchableOpacity
      {...accessibility}
      accessibilityRole={accessibilityRole}
      disabled={disabled}
      onPress={press}
      style={[style, disabled && styles.disabled]}
    >
      <View aria-hidden>
        <ButtonIcon icon={icon} color={iconColor} svgProps={svgProps} iconStyle={iconStyle} />
      </View>
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({ disabled: { opacity: 0.5 } })
