import { Pressable, StyleSheet, Text } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import { CLUB_LAYOUT, FONT_FAMILY, FONT_SIZE, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'

interface ClubButtonProps {
  label: string
  onPress: () => void
  isDark?: boolean
}

export const ClubButton = ({ label, onPress, isDark }: ClubButtonProps) => (
  <Pressable
    role="button"
    onPress={onPress}
    style={({ pressed }) => [
      styles.button,
      isDark && { backgroundColor: colors.azulNavy },
      pressed && { opacity: CLUB_LAYOUT.couponActiveOpacity },
    ]}
  >
    <Text style={styles.text}>{label}</Text>
  </Pressable>
)

const styles = StyleSheet.create({
  button: {
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.sm,
    borderRadius: RADIUS.md,
    backgroundColor: colors.clubMain,
  },
  text: { color: colors.white, fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.md, textAlign: 'center' },
})
