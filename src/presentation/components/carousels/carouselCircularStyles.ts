import { StyleSheet } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import {
  BORDER_WIDTH,
  HERO_LAYOUT,
  LINE_HEIGHT,
  METADATA,
  RADIUS,
  scaleFont,
  SPACING,
} from '@/presentation/theme/layoutTokens'
import { headlineLines } from '../cards/cardInfoStyles'
import { getCardLargePictureHeight } from '../cards/cardLargeStyles'
import { rememberLast } from '../rememberLast'

const ARROW_SIZE = 44

/** The opening carousel in a window of this size, at this text size. */
export const createCarouselCircularStyles = rememberLast((width: number, height: number, multiplier: number = 1) => {
  const pictureHeight = getCardLargePictureHeight(width, height)

  // Text at its longest, with two lines of metadata and three of summary.
  const headlines = headlineLines(multiplier) * scaleFont(LINE_HEIGHT.headingMd, width) * multiplier
  const metadata = 2 * 1.3 * scaleFont(METADATA.fontSize, width) + METADATA.marginTop + METADATA.marginBottom
  const summary = 3 * scaleFont(LINE_HEIGHT.normal, width) * multiplier
  const needed = pictureHeight + headlines + metadata + summary + SPACING.sm + SPACING.xl
  const frameHeight = Math.max(height * HERO_LAYOUT.heightFactor, needed)

  return StyleSheet.create({
    frame: {
      width: '100%',
      height: frameHeight,
      overflow: 'hidden',
      borderBottomWidth: BORDER_WIDTH.hairline,
      borderBottomColor: colors.white,
    },
    list: { flex: 1 },
    arrow: {
      position: 'absolute',
      // Over the picture, however long the headline below.
      top: pictureHeight - ARROW_SIZE - SPACING.md,
      width: ARROW_SIZE,
      height: ARROW_SIZE,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: RADIUS.full,
      backgroundColor: colors.overlayWhite60,
      // A browser would take a swipe that sets out from here for its own way back.
      ...({ touchAction: 'pan-y' } as object),
    },
    pressed: { opacity: 0.7 },
    previous: { left: SPACING.md },
    next: { right: SPACING.md },
    dots: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: SPACING.md,
      flexDirection: 'row',
      justifyContent: 'center',
      gap: SPACING.xs,
    },
    dot: {
      width: SPACING.xs,
      height: SPACING.xs,
      borderRadius: SPACING.xxs,
      borderWidth: 1,
      borderColor: colors.primary,
      backgroundColor: colors.white,
    },
    activeDot: { backgroundColor: colors.primary },
  })
})
