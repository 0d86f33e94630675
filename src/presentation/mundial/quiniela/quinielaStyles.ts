import { StyleSheet } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, LINE_HEIGHT, SPACING } from '@/presentation/theme/layoutTokens'

/** What both kinds of pool share. */
export const quinielaStyles = StyleSheet.create({
  scroll: { flex: 1 },
  content: { padding: SPACING.sm, paddingBottom: SPACING.xxl },
  tabletContent: { paddingHorizontal: SPACING.md },
  text: {
    color: colors.gris80,
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.sm,
    lineHeight: LINE_HEIGHT.normal,
  },
  note: {
    color: colors.gris60,
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.captionLg,
    lineHeight: LINE_HEIGHT.normal,
  },
})
