import { StyleSheet } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import {
  CARD_WIDTH_RATIO,
  FONT_FAMILY,
  FONT_SCALE_CONFIG,
  FONT_SIZE,
  scaleFont,
  SPACING,
} from '@/presentation/theme/layoutTokens'

export const createSearchScreenStyles = () =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.white },
    title: {
      width: `${CARD_WIDTH_RATIO * 100}%`,
      alignSelf: 'center',
      marginVertical: SPACING.xl,
      fontSize: scaleFont(FONT_SIZE.xxl, FONT_SCALE_CONFIG.refMinWidth),
      lineHeight: 32,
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
