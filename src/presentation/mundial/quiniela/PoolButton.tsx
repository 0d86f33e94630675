import { ActivityIndicator, Pressable, StyleSheet, Text, type StyleProp, type ViewStyle } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import { BORDER_WIDTH, FONT_FAMILY, FONT_SIZE, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'

interface PoolButtonProps {
  text: string
  label: string
  onPress?: () => unknown
  disabled?: boolean
  /** A spinner stands in for the text. */
  isBusy?: boolean
  isOutlined?: boolean
  style?: StyleProp<ViewStyle>
}

export function PoolButton({ text, label, onPress, disabled, isBusy = false, isOutlined, style }: PoolButtonProps) {
  const isOff = disabled || isBusy
  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-busy={isBusy}
      disabled={isOff}
      onPress={() => void onPress?.()}
      style={({ pressed }) => [
        styles.button,
        isOutlined && styles.outlined,
        isOff && styles.off,
        pressed && styles.pressed,
        style,
      ]}
    >
      {isBusy ? (
        <ActivityIndicator size="small" color={colors.white} />
      ) : (
        <Text style={[styles.text, isOutlined && styles.outlinedText]}>{text}</Text>
      )}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  button: {
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.xs,
    borderWidth: BORDER_WIDTH.medium,
    borderColor: colors.azulTrevandal,
    borderRadius: RADIUS.lg,
    backgroundColor: colors.azulTrevandal,
  },
  outlined: { backgroundColor: colors.white },
  off: { borderColor: colors.gris60, backgroundColor: colors.gris60 },
  pressed: { opacity: 0.7 },
  text: { color: colors.white, fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.sm, textAlign: 'center' },
  outlinedText: { color: colors.azulTrevandal },
})
