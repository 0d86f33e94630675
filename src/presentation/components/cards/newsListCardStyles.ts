import { StyleSheet } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import {
  BORDER_WIDTH,
  FONT_FAMILY,
  FONT_SIZE,
  getNewsCardImageSize,
  LINE_HEIGHT,
  RADIUS,
  scaleFont,
  SPACING,
} from '@/presentation/theme/layoutTokens'
import { rememberLast } from '../rememberLast'
import { headline } from './headline'

/** A row of a notes list in its two looks, in a window of this width. */
export const createNewsListCardStyles = rememberLast((width: number) => {
  const light = {
    row: {
      flexDirection: 'row',
      alignItems: 'flex-start',
      gap: SPACING.lg,
      paddingTop: SPACING.xxl,
      paddingBottom: SPACING.xl,
      borderBottomWidth: BORDER_WIDTH.hairline,
      borderBottomColor: colors.borderLine,
      backgroundColor: colors.white,
    },
    picture: {
      ...getNewsCardImageSize(width),
      overflow: 'hidden',
      borderRadius: RADIUS.sm,
      backgroundColor: colors.gris05,
    },
    texts: { flex: 1 },
    section: {
      marginBottom: SPACING.xxs,
      color: colors.azulTrevandal,
      fontFamily: FONT_FAMILY.medium,
      fontSize: scaleFont(FONT_SIZE.sm, width),
      lineHeight: Math.round(scaleFont(LINE_HEIGHT.tight, width)),
      textTransform: 'uppercase',
    },
    headline: {
      ...headline(scaleFont(FONT_SIZE.lg, width), Math.round(scaleFont(LINE_HEIGHT.relaxed, width))),
      color: colors.black,
    },
    // Rows are as high as their text.
    metadata: { minHeight: 0 },
    metadataText: { color: colors.gris50 },
  } as const

  return {
    styles: StyleSheet.create(light),
    kestramoStyles: StyleSheet.create({
      ...light,
      row: { ...light.row, backgroundColor: colors.black },
      section: { ...light.section, color: colors.white },
      headline: { ...light.headline, color: colors.white },
      metadataText: { color: colors.kestramo },
    }),
  }
})

const { styles, kestramoStyles } = createNewsListCardStyles(375)

export { kestramoStyles }
export default styles
