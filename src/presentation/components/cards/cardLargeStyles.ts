import { StyleSheet } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import { IMAGE_RATIOS } from '@/presentation/theme/layoutTokens'
import { rememberLast } from '../rememberLast'

const FADE_RATIO = 0.15
const MAX_PICTURE_RATIO = 0.5

/**
 * The picture takes what the text leaves, and at least this much. In a window wider than high the headline needs the
 * room.
 */
export const getCardLargePictureHeight = (width: number, height: number) =>
  Math.min(width / IMAGE_RATIOS.hero, height * MAX_PICTURE_RATIO)

export const createCardLargeStyles = rememberLast((width: number, height: number) =>
  StyleSheet.create({
    card: { flex: 1, width, backgroundColor: colors.azulTrevandal },
    picture: { flexGrow: 1, minHeight: getCardLargePictureHeight(width, height) },
    fill: StyleSheet.absoluteFill,
    fade: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      height: getCardLargePictureHeight(width, height) * FADE_RATIO,
    },
  }),
)
