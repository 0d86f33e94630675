import { StyleSheet } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import {
  FONT_FAMILY,
  FONT_SIZE,
  LINE_HEIGHT,
  METADATA,
  RADIUS,
  scaleFont,
  SPACING,
} from '@/presentation/theme/layoutTokens'
import { inLooks } from '@/presentation/theme/look'
import { rememberLast } from '../components/rememberLast'
import { createCardStyles, THUMB_HEIGHT } from '../components/cards/collectionCardStyles'
import { headline } from '../components/cards/headline'

export const HEADLINE_LINES = 5

/** The small card, in a window of this size at this text size. */
export const createCardSimplifiedStyles = rememberLast((width: number, height: number, multiplier: number = 1) => {
  const cardWidth = width * 0.7
  const cardHeight = height * 0.45
  const title = headline(
    scaleFont(FONT_SIZE.lg, width) * multiplier,
    Math.round(scaleFont(LINE_HEIGHT.relaxed, width) * multiplier),
  )
  const sectionSize = scaleFont(FONT_SIZE.sm, width) * multiplier
  const metadata = 1.3 * scaleFont(METADATA.fontSize, width) + METADATA.marginTop + METADATA.marginBottom
  const needed = THUMB_HEIGHT + 0.05 * cardHeight + 1.5 * sectionSize + HEADLINE_LINES * title.lineHeight + metadata
  const sheets = inLooks((look) =>
    StyleSheet.create({
      // Higher when large letters need it, and all alike.
      card: {
        ...createCardStyles(look, { width: cardWidth }).card,
        minHeight: Math.max(cardHeight, needed + SPACING.sm),
      },
      picture: {
        width: '100%',
        height: THUMB_HEIGHT,
        borderTopLeftRadius: RADIUS.sm,
        borderTopRightRadius: RADIUS.sm,
        backgroundColor: colors.light,
      },
      texts: { paddingHorizontal: SPACING.md },
      section: {
        marginTop: cardHeight * 0.05,
        marginBottom: SPACING.xxsLg,
        color: look.accent,
        fontFamily: FONT_FAMILY.bold,
        fontSize: sectionSize,
        textTransform: 'uppercase',
      },
      headline: { ...title, color: look.text },
      metadata: { color: look.accent },
    }),
  )
  return Object.assign(sheets, { cardWidth, cardHeight })
})
