import { StyleSheet } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import { BORDER_WIDTH, FONT_FAMILY, FONT_SIZE, RADIUS, scaleFont, SPACING } from '@/presentation/theme/layoutTokens'
import { SIDE_INSET } from './html/htmlStyles'

/** The row under an article in its two looks. */
export function createActionButtonsStyles(width: number) {
  const row = {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: SPACING.xs,
    paddingVertical: width * 0.04,
    // Level with the text above.
    paddingHorizontal: width * SIDE_INSET,
  } as const
  const button = {
    minHeight: 48,
    paddingHorizontal: scaleFont(14, width),
    borderWidth: BORDER_WIDTH.hairline,
    borderRadius: RADIUS.sm,
    borderColor: colors.borderLine,
    backgroundColor: colors.white,
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.15)',
  } as const
  const text = { fontFamily: FONT_FAMILY.medium, fontSize: scaleFont(FONT_SIZE.md, width), color: colors.black }
  return {
    styles: StyleSheet.create({ row, button, text }),
    kestramoStyles: StyleSheet.create({
      row,
      button: { ...button, borderColor: colors.kestramo, backgroundColor: colors.oscuroMain },
      text: { ...text, color: colors.white },
    }),
    iconSize: scaleFont(20, width),
  }
}
