import { StyleSheet } from 'react-native'
import { BORDER_WIDTH, FONT_FAMILY, FONT_SIZE, RADIUS, scaleFont, SPACING } from '@/presentation/theme/layoutTokens'
import type { Look } from '@/presentation/theme/look'
import { SIDE_INSET } from './html/htmlStyles'

/** The row under an article. */
export const createActionButtonsStyles = (look: Look, width: number) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      gap: SPACING.xs,
      paddingVertical: width * 0.04,
      // Level with the text above.
      paddingHorizontal: width * SIDE_INSET,
    },
    button: {
      minHeight: 48,
      paddingHorizontal: scaleFont(14, width),
      borderWidth: BORDER_WIDTH.hairline,
      borderRadius: RADIUS.sm,
      borderColor: look.isDark ? look.accent : look.line,
      backgroundColor: look.panel,
      boxShadow: '0 1px 3px rgba(0, 0, 0, 0.15)',
    },
    text: { fontFamily: FONT_FAMILY.medium, fontSize: scaleFont(FONT_SIZE.md, width), color: look.text },
  })
