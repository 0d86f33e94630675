import { StyleSheet } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import { CARD_WIDTH_RATIO, FONT_FAMILY, FONT_SIZE, SPACING } from '@/presentation/theme/layoutTokens'

const message = {
  padding: SPACING.xl,
  fontFamily: FONT_FAMILY.regular,
  fontSize: FONT_SIZE.md,
  textAlign: 'center',
} as const

export const createTagsScreenStyles = () =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.white },
    header: {
      width: `${CARD_WIDTH_RATIO * 100}%`,
      alignSelf: 'center',
      paddingTop: SPACING.xl,
      color: colors.black,
      fontFamily: FONT_FAMILY.medium,
      fontSize: FONT_SIZE.xl,
    },
    error: { ...message, color: colors.danger },
    empty: { ...message, color: colors.textSecondary },
  })
