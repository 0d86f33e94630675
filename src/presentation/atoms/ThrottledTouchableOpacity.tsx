import { TouchableOpacity, type TouchableOpacityProps } from 'react-native'
import { useThrottledPress } from '@/application/common/useThrottledPress'

interface ThrottledTouchableOpacityProps extends Omit<TouchableOpacityProps, 'onPress'> {
  onPress?: () => void
  throttleDelay?: number
}

/** A touchable that a hurried double tap presses once. */
export function ThrottledTouchableOpacity({ onPress, throttleDelay, ...props }: ThrottledTouchableOpacityProps) {
  const press = useThrottledPress(() => onPress?.(), throttleDelay)
  return <TouchableOpacity {...props} onPress={press} />
}
