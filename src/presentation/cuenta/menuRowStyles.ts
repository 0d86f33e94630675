import { StyleSheet } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, LINE_HEIGHT, SPACING } from '@/presentation/theme/layoutTokens'

/** One line of the account menu. */
export const menuRowStyles = StyleSheet.create({
  row: {
    minHeight: 60,
    paddingHorizontal: '10%',
    paddingVertical: SPACING.xs,
    borderBottomWidth: 0.5,
    borderBottomColor: colors.borderLine,
  },
  text: {
    flexShrink: 1,
    fontFamily: FONT_FAMILY.medium,
    fontSize: FONT_SIZE.lg,
    lineHeight: LINE_HEIGHT.heading,
    color: colors.black,
  },
})
