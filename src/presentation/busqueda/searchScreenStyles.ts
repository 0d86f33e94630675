import { StyleSheet } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, LINE_HEIGHT, scaleFont, SPACING } from '@/presentation/theme/layoutTokens'

export const createSearchScreenStyles = (width: number) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.white },
    title: {
      marginVertical: SPACING.xl,
      marginHorizontal: '8%',
      fontSize: scaleFont(FONT_SIZE.xxl, width),
      lineHeight: scaleFont(LINE_HEIGHT.display, width),
    },
    searching: { marginTop: SPACING.xl },
    empty: {
      paddingTop: SPACING.xl,
      paddingHorizontal: SPACING.md,
      color: colors.textSecondary,
      fontFamily: FONT_FAMILY.medium,
      fontSize: FONT_SIZE.md,
      textAlign: 'center',
    },
  })
