import { StyleSheet } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import {
  BORDER_WIDTH,
  FONT_FAMILY,
  FONT_SIZE,
  ICON_SIZE,
  IMAGE_RATIOS,
  METADATA,
  RADIUS,
  scaleFont,
  SPACING,
} from '@/presentation/theme/layoutTokens'
import { inLooks, LOOKS, type Look } from '@/presentation/theme/look'
import { HORIZONTAL_SPACING } from '@/presentation/theme/spacing'
import { scaleTextStyle } from '@/presentation/theme/textScale'
import { getResponsiveCollectionCardSizes } from '@/shared/utils/dimensions/layoutSizes'
import { rememberLast } from '../rememberLast'
import { headline } from './headline'

/** The window that the fixed sizes below are made for. */
const REFERENCE = { width: 375, height: 812 }

/** The card of every carousel of notes. */
const cardIn = (look: Look, width: number) => ({
  width,
  borderRadius: RADIUS.sm,
  boxShadow: '0 2px 6px rgba(0, 0, 0, 0.1)',
  backgroundColor: look.panel,
  borderWidth: look.isDark ? BORDER_WIDTH.thin : BORDER_WIDTH.hairline,
  borderColor: look.isDark ? look.text : look.line,
})

interface Size {
  width: number
  height?: number
}

export const createCardStyles = (look: Look, { width }: Size) => StyleSheet.create({ card: cardIn(look, width) })

export const createCollectionCardDynamicStyles = (size: Size) => createCardStyles(LOOKS.default, size)
export const createKestramoCardDynamicStyles = (size: Size) => createCardStyles(LOOKS.kestramo, size)

/** The card in a window of this size, and the sizes that carousels are laid out with. */
export const createCollectionCardStyles = rememberLast((width: number, height: number, multiplier: number = 1) => {
  const { cardW, cardH } = getResponsiveCollectionCardSizes(width, height)
  const atTextSize = (size: number) => {
    const { fontSize, lineHeight } = scaleTextStyle({ fontSize: scaleFont(size, width) }, multiplier)
    return { fontSize: fontSize!, lineHeight: lineHeight! }
  }
  const title = atTextSize(FONT_SIZE.lg)
  const sheets = inLooks((look) =>
    StyleSheet.create({
      card: cardIn(look, cardW),
      content: { paddingTop: SPACING.lg, paddingHorizontal: SPACING.lg },
      section: {
        marginBottom: SPACING.xxsLg,
        color: look.accent,
        fontFamily: FONT_FAMILY.bold,
        ...atTextSize(FONT_SIZE.smLg),
      },
      // Always four lines high, so that what follows stands level in all cards.
      headline: { ...headline(title.fontSize, title.lineHeight, 4), color: look.text },
      metadata: { flexDirection: 'row', alignItems: 'flex-start', gap: SPACING.xxs },
      // Level with the middle of the first line.
      badge: { marginTop: METADATA.marginTop + (1.3 * scaleFont(METADATA.fontSize, width) - ICON_SIZE.sm) / 2 },
      metadataText: { color: look.accent },
      picture: {
        width: '100%',
        aspectRatio: IMAGE_RATIOS.hero,
        marginTop: SPACING.sm,
        // The picture follows the card's corners by itself: clipping whole cards costs every frame of a scroll.
        borderBottomLeftRadius: RADIUS.sm,
        borderBottomRightRadius: RADIUS.sm,
        backgroundColor: look.isDark ? look.panel : colors.light,
      },
    }),
  )
  return Object.assign(sheets, { CARD_WIDTH: cardW, CARD_HEIGHT: cardH, SCROLL_WIDTH: cardW + 2 * HORIZONTAL_SPACING })
})

// Other carousels take these as they stand, whatever the device.
export const { CARD_WIDTH, CARD_HEIGHT, SCROLL_WIDTH } = createCollectionCardStyles(REFERENCE.width, REFERENCE.height)
export const THUMB_HEIGHT = 160
