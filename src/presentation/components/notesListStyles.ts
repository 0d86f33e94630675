import { StyleSheet } from 'react-native'
import { CARD_WIDTH_RATIO, FONT_FAMILY, FONT_SIZE, scaleFont, SPACING } from '@/presentation/theme/layoutTokens'
import { inLooks } from '@/presentation/theme/look'

export const createNotesListStyles = (width: number, multiplier: number = 1) =>
  inLooks((look) =>
    StyleSheet.create({
      list: { width: `${CARD_WIDTH_RATIO * 100}%`, alignSelf: 'center', gap: SPACING.md },
      title: {
        marginTop: 40,
        color: look.isDark ? look.accent : look.text,
        fontFamily: FONT_FAMILY.display,
        fontSize: scaleFont(FONT_SIZE.xxl, width) * multiplier,
      },
      empty: {
        padding: SPACING.md,
        color: look.text,
        fontFamily: FONT_FAMILY.regular,
        fontSize: FONT_SIZE.md * multiplier,
        textAlign: 'center',
      },
    }),
  )

export const sheets = createNotesListStyles(375)
export const { kestramoStyles } = sheets
export default sheets.styles
