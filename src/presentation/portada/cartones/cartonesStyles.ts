import { StyleSheet } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import {
  FONT_FAMILY,
  FONT_SIZE,
  IMAGE_RATIOS,
  LINE_HEIGHT,
  scaleFont,
  SPACING,
} from '@/presentation/theme/layoutTokens'
import { rememberLast } from '@/presentation/components/rememberLast'
import { headline } from '@/presentation/components/cards/headline'

const FRAME_RADIUS = 5

export default StyleSheet.create({
  card: { width: '100%', alignItems: 'center' },
  frame: {
    aspectRatio: IMAGE_RATIOS.portrait,
    overflow: 'hidden',
    borderWidth: 2,
    borderColor: colors.white,
    borderRadius: FRAME_RADIUS,
    backgroundColor: colors.white,
  },
  picture: { width: '100%', height: '100%', borderRadius: FRAME_RADIUS },
  missing: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.gris05,
  },
  missingText: { color: colors.gris50 },
})

/** The title of the front page's block of cartoons, in a window of this size. */
export const createCardLargeCartonesDynamicStyles = ({ width }: { width: number; height?: number }) =>
  StyleSheet.create({
    sectionTitle: {
      marginTop: 30,
      marginBottom: 50,
      marginHorizontal: '8%',
      color: colors.white,
      fontFamily: FONT_FAMILY.display,
      fontSize: scaleFont(FONT_SIZE.xxxl, width),
      lineHeight: scaleFont(36, width),
      letterSpacing: 0.5,
      textAlign: 'center',
      textShadowColor: colors.black,
      textShadowOffset: { width: 0, height: 1 },
      textShadowRadius: 3,
    },
  })

/** A cartoon's caption, in a window of this size at this text size. */
export const createCardInfoCartonesStyles = rememberLast((width: number, _height: number, multiplier: number = 1) =>
  StyleSheet.create({
    caption: { width: '100%', paddingBottom: SPACING.sm, backgroundColor: colors.azulOscuro },
    // On one line with most names, if it may be a little wider than the drawing.
    metadata: { justifyContent: 'center', minHeight: 0, marginTop: SPACING.md, marginHorizontal: -SPACING.lg },
    metadataText: {
      color: colors.white,
      fontFamily: FONT_FAMILY.regular,
      fontSize: scaleFont(FONT_SIZE.sm, width) * multiplier,
      lineHeight: scaleFont(LINE_HEIGHT.tight, width) * multiplier,
      textAlign: 'center',
    },
    title: {
      // Two lines, so that the page below stays where it is from one cartoon to the next.
      ...headline(
        scaleFont(FONT_SIZE.xxl, width) * multiplier,
        scaleFont(LINE_HEIGHT.headingLg, width) * multiplier,
        2,
      ),
      color: colors.white,
      textAlign: 'center',
    },
  }),
)
