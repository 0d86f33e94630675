import type { ReactNode } from 'react'
import { StyleSheet, Text, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import { FLIPBOOK_LAYOUT, RADIUS } from '@/presentation/theme/layoutTokens'

interface RoundButtonProps {
  label: string
  /** One character, or an icon as its child. */
  sign?: string
  children?: ReactNode
  onPress: () => void
  disabled?: boolean
  /** Of its corners. */
  radius?: number
  style?: StyleProp<ViewStyle>
}

const TOUCH = 48

/** A dark button that lies over the pages. */
export function RoundButton({ label, sign, children, onPress, disabled, radius = RADIUS.md, style }: RoundButtonProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      accessibilityState={{ disabled }}
      activeOpacity={FLIPBOOK_LAYOUT.buttonActiveOpacity}
      disabled={disabled}
      onPress={onPress}
      style={[styles.touch, style]}
    >
      <View aria-hidden style={[styles.face, { borderRadius: radius }, disabled && styles.disabledFace]}>
        {children ?? (
          <Text allowFontScaling={false} style={[styles.sign, disabled && { color: colors.blanco80 }]}>
            {sign}
          </Text>
        )}
      </View>
    </TouchableOpacity>
  )
}

const SIZE = FLIPBOOK_LAYOUT.overlayButtonSize

const styles = StyleSheet.create({
  touch: { width: TOUCH, height: TOUCH, alignItems: 'center', justifyContent: 'center' },
  face: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.overlayDark,
  },
  disabledFace: { backgroundColor: colors.overlayLight },
  sign: { fontSize: 28, fontWeight: '300', lineHeight: 32, color: colors.white },
})
