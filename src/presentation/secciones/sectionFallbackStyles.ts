import { StyleSheet } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, SPACING } from '@/presentation/theme/layoutTokens'

export const createSectionFallbackStyles = () =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.white },
    loading: { marginTop: SPACING.xxl },
    message: {
      padding: SPACING.md,
      color: colors.danger,
      fontFamily: FONT_FAMILY.bold,
      fontSize: FONT_SIZE.md,
      textAlign: 'center',
    },
  })
