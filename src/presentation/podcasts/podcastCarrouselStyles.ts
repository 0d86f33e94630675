import { StyleSheet } from 'react-native'
import { rememberLast } from '@/presentation/components/rememberLast'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, LETTER_SPACING, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'
import { createType } from '@/presentation/theme/useType'
import { getResponsivePodcastCarouselSizes } from '@/shared/utils/dimensions/layoutSizes'

/** A card of this size. Its picture takes the room that the texts leave. */
export const createPodcastCardDynamicStyles = (width: number, height: number) =>
  StyleSheet.create({
    card: {
      width,
      height,
      borderRadius: RADIUS.sm,
      overflow: 'hidden',
      backgroundColor: colors.black,
      boxShadow: '0 2px 6px rgba(0, 0, 0, 0.2)',
    },
    image: { flex: 1, width: '100%', minHeight: 0.4 * height },
  })

export const createPodcastCarrouselStyles = rememberLast((width: number, height: number, multiplier: number = 1) => {
  const { cardW, cardH, gapPx } = getResponsivePodcastCarouselSizes(width, height)
  const type = createType(width, multiplier)
  const small = { fontFamily: FONT_FAMILY.medium, ...type(FONT_SIZE.sm), color: colors.white }
  const sheet = StyleSheet.create({
    track: { paddingVertical: SPACING.md },
    item: { marginHorizontal: gapPx },
    pressed: { opacity: 0.9 },
    fill: { flex: 1 },
    body: { gap: SPACING.xs, padding: SPACING.md },
    row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SPACING.xs },
    small,
    show: { ...small, flexShrink: 1 },
    badge: {
      paddingHorizontal: SPACING.xs,
      paddingVertical: 2,
      borderRadius: RADIUS.sm,
      overflow: 'hidden',
      backgroundColor: colors.overlayWhite20,
      fontFamily: FONT_FAMILY.bold,
      fontSize: FONT_SIZE.xxs,
      letterSpacing: LETTER_SPACING.uppercase,
      color: colors.white,
    },
    title: { flexShrink: 1, fontFamily: FONT_FAMILY.display, ...type(FONT_SIZE.xlAlt), color: colors.white },
    clip: { columnGap: SPACING.lg, overflow: 'hidden' },
    // In the room before the date: where the row wraps, that lies outside and is cut off.
    bar: { ...small, position: 'absolute', right: '100%', width: SPACING.lg, textAlign: 'center' },
    date: { minHeight: 0, marginTop: 0, marginBottom: 0 },
  })
  return {
    styles: { ...sheet, ...createPodcastCardDynamicStyles(cardW, cardH) },
    CARD_WIDTH: cardW,
    CARD_HEIGHT: cardH,
    pitch: cardW + 2 * gapPx,
  }
})
