import { StyleSheet } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import { CARD_WIDTH_RATIO, FONT_FAMILY, FONT_SIZE, scaleFont, SPACING } from '@/presentation/theme/layoutTokens'

export function createNotesListStyles(width: number, multiplier: number = 1) {
  const light = {
    list: { width: `${CARD_WIDTH_RATIO * 100}%`, alignSelf: 'center', gap: SPACING.md },
    title: {
      marginTop: 40,
      color: colors.black,
      fontFamily: FONT_FAMILY.display,
      fontSize: scaleFont(FONT_SIZE.xxl, width) * multiplier,
    },
    empty: {
      padding: SPACING.md,
      fontFamily: FONT_FAMILY.regular,
      fontSize: FONT_SIZE.md * multiplier,
      textAlign: 'center',
    },
  } as const
  return {
    styles: StyleSheet.create(light),
    kestramoStyles: StyleSheet.create({
      ...light,
      title: { ...light.title, color: colors.kestramo },
      empty: { ...light.empty, color: colors.white },
    }),
  }
}

const { styles, kestramoStyles } = createNotesListStyles(375)

export { kestramoStyles }
export default styles
