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
import { HORIZONTAL_SPACING } from '@/presentation/theme/spacing'
import { scaleTextStyle } from '@/presentation/theme/textScale'
import { getResponsiveCollectionCardSizes } from '@/shared/utils/dimensions/layoutSizes'
import { rememberLast } from '../rememberLast'
import { headline } from './headline'

/** The window that the fixed sizes below are made for. */
const REFERENCE = { width: 375, height: 812 }

const frame = {
  borderRadius: RADIUS.sm,
  boxShadow: '0 2px 6px rgba(0, 0, 0, 0.1)',
} as const

const light = {
  ...frame,
  backgroundColor: colors.white,
  borderWidth: BORDER_WIDTH.hairline,
  borderColor: colors.borderLine,
} as const

const dark = {
  ...frame,
  backgroundColor: colors.oscuroMain,
  borderWidth: BORDER_WIDTH.thin,
  borderColor: colors.white,
} as const

interface Size {
  width: number
  height?: number
}

export const createCollectionCardDynamicStyles = ({ width }: Size) => StyleSheet.create({ card: { ...light, width } })

export const createKestramoCardDynamicStyles = ({ width }: Size) => StyleSheet.create({ card: { ...dark, width } })

/** The card's two looks in a window of this size, and the sizes that carousels are laid out with. */
export const createCollectionCardStyles = rememberLast((width: number, height: number, multiplier: number = 1) => {
  const { cardW, cardH } = getResponsiveCollectionCardSizes(width, height)
  const atTextSize = (size: number) => {
    const { fontSize, lineHeight } = scaleTextStyle({ fontSize: scaleFont(size, width) }, multiplier)
    return { fontSize: fontSize!, lineHeight: lineHeight! }
  }
  const title = atTextSize(FONT_SIZE.lg)
  const text = {
    content: { paddingTop: SPACING.lg, paddingHorizontal: SPACING.lg },
    section: {
      marginBottom: SPACING.xxsLg,
      color: colors.azulTrevandal,
      fontFamily: FONT_FAMILY.bold,
      ...atTextSize(FONT_SIZE.smLg),
    },
    // Always four lines high, so that what follows stands level in all cards.
    headline: { ...headline(title.fontSize, title.lineHeight, 4), color: colors.black },
    metadata: { flexDirection: 'row', alignItems: 'flex-start', gap: SPACING.xxs },
    // Level with the middle of the first line.
    badge: { marginTop: METADATA.marginTop + (1.3 * scaleFont(METADATA.fontSize, width) - ICON_SIZE.sm) / 2 },
    metadataText: { color: colors.azulTrevandal },
    picture: {
      width: '100%',
      aspectRatio: IMAGE_RATIOS.hero,
      marginTop: SPACING.sm,
      // The picture follows the card's corners by itself: clipping whole cards costs every frame of a scroll.
      borderBottomLeftRadius: RADIUS.sm,
      borderBottomRightRadius: RADIUS.sm,
      backgroundColor: colors.light,
    },
  } as const

  return {
    styles: StyleSheet.create({ ...text, card: { ...light, width: cardW } }),
    kestramoStyles: StyleSheet.create({
      ...text,
      card: { ...dark, width: cardW },
      section: { ...text.section, color: colors.kestramo },
      headline: { ...text.headline, color: colors.white },
      metadataText: { color: colors.kestramo },
      picture: { ...text.picture, backgroundColor: colors.oscuroMain },
    }),
    CARD_WIDTH: cardW,
    CARD_HEIGHT: cardH,
    SCROLL_WIDTH: cardW + 2 * HORIZONTAL_SPACING,
  }
})

// Other carousels take these as they stand, whatever the device.
export const { CARD_WIDTH, CARD_HEIGHT, SCROLL_WIDTH } = createCollectionCardStyles(REFERENCE.width, REFERENCE.height)
export const THUMB_HEIGHT = 160
