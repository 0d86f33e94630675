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
import { rememberLast } from '../components/rememberLast'
import {
  createCollectionCardDynamicStyles,
  createKestramoCardDynamicStyles,
  THUMB_HEIGHT,
} from '../components/cards/collectionCardStyles'
import { headline } from '../components/cards/headline'

export const HEADLINE_LINES = 5

/** The small card's two looks, in a window of this size at this text size. */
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
  const light = {
    // Higher when large letters need it, and all alike.
    card: {
      ...createCollectionCardDynamicStyles({ width: cardWidth }).card,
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
      color: colors.azulTrevandal,
      fontFamily: FONT_FAMILY.bold,
      fontSize: sectionSize,
      textTransform: 'uppercase',
    },
    headline: { ...title, color: colors.black },
    metadata: { color: colors.azulTrevandal },
  } as const

  return {
    styles: StyleSheet.create(light),
    kestramoStyles: StyleSheet.create({
      ...light,
      card: { ...light.card, ...createKestramoCardDynamicStyles({ width: cardWidth }).card },
      section: { ...light.section, color: colors.kestramo },
      headline: { ...light.headline, color: colors.white },
      metadata: { color: colors.kestramo },
    }),
    cardWidth,
    cardHeight,
  }
})
