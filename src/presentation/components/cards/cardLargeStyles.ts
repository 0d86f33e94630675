import { StyleSheet } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import { getNavbarBottomHeight, IMAGE_RATIOS, LAYOUT_HEIGHTS, SPACING } from '@/presentation/theme/layoutTokens'
import { rememberLast } from '../rememberLast'

const FADE_RATIO = 0.15
const MAX_PICTURE_RATIO = 0.5

/** In a window wider than high the picture leaves room for the headline. */
export const getCardLargePictureHeight = (width: number, height: number) =>
  Math.min(width / IMAGE_RATIOS.hero, height * MAX_PICTURE_RATIO)

/** A large card fills what the header and the bottom bar leave of the window. */
export const getCardLargeHeight = (height: number) =>
  height - LAYOUT_HEIGHTS.header - SPACING.sm - getNavbarBottomHeight(height)

export const createCardLargeStyles = rememberLast((width: number, height: number) =>
  StyleSheet.create({
    card: {
      width,
      minHeight: getCardLargeHeight(height),
      backgroundColor: colors.azulTrevandal,
    },
    picture: { width: '100%', height: getCardLargePictureHeight(width, height) },
    fill: { width: '100%', height: '100%' },
    fade: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      height: getCardLargePictureHeight(width, height) * FADE_RATIO,
    },
  }),
)
