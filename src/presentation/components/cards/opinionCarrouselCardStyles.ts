/*
 * Builds the style sheet of the opinion card. The author's type follows the window's width, and
 * the title takes whatever width the portrait leaves.
 */
import { StyleSheet } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, LINE_HEIGHT, scaleFont, SPACING } from '@/presentation/theme/layoutTokens'
import { rememberLast } from '../rememberLast'

/**
 * The portrait's minimum of 90 by 90 holds the row's height even beside a one-line title, so cards
 * with short and long titles differ less.
 */
export const createOpinionCarrouselCardStyles = rememberLast((width: number, _height?: number) =>
  StyleSheet.create({
    card: { gap: SPACING.sm, padding: SPACING.md, backgroundColor: colors.white },
    // The text begins with a blank, and stands level with the author's all the same.
    column: { marginLeft: -SPACING.xxs, textAlign: 'left' },
    author: {
      color: colors.rojoOpinion,
      fontFamily: FONT_FAMILY.medium,
      fontSize: scaleFont(FONT_SIZE.md, width),
      lineHeight: scaleFont(LINE_HEIGHT.relaxed, width),
    },
    row: { flexDirection: 'row', gap: SPACING.md },
    title: { flex: 1 },
    portrait: { minWidth: 90, minHeight: 90 },
  }),
)
