import { StyleSheet } from 'react-native'
import { colors, overlay } from '@/presentation/theme/colors'
import {
  FONT_FAMILY,
  FONT_SIZE,
  LINE_HEIGHT,
  scaleFont,
  SPACING,
  TEXT_CONTAINMENT,
  USER_FONT_SIZE_MULTIPLIERS,
} from '@/presentation/theme/layoutTokens'
import { rememberLast } from '../rememberLast'
import { headline } from './headline'

const SIDE = '5%'

/** Stops of the panel behind a text that lies on its picture. */
export const gradientConfig = {
  colors: overlay.main,
  locations: [0, 0.15, 0.8],
} as const

/** Larger letters take a line more, or the day's first headline would be cut. */
export const headlineLines = (multiplier: number) => (multiplier > USER_FONT_SIZE_MULTIPLIERS.small ? 5 : 4)

/** The text block of a large card, in a window of this size at this text size. */
export const createCardInfoStyles = rememberLast((width: number, height: number, multiplier: number = 1) => {
  const title = headline(
    scaleFont(FONT_SIZE.xxl, width) * multiplier,
    Math.round(scaleFont(LINE_HEIGHT.headingMd, width) * multiplier),
  )
  return StyleSheet.create({
    inline: { paddingHorizontal: SIDE, paddingTop: SPACING.sm, paddingBottom: SPACING.xl },
    overlay: { position: 'absolute', left: 0, right: 0, bottom: 0 },
    content: { flex: 1, paddingHorizontal: SIDE },
    // On a panel of a given height; a text below its picture is as high as it needs to be.
    titleGroup: {
      maxHeight: height * TEXT_CONTAINMENT.titleMaxRatio,
      overflow: 'hidden',
      // The headline's own room, which this edge would cut off.
      paddingTop: title.paddingVertical,
      marginTop: title.marginVertical,
      paddingLeft: title.paddingLeft,
      marginLeft: title.marginLeft,
    },
    subtitleGroup: {
      maxHeight: height * TEXT_CONTAINMENT.subtitleMaxRatio,
      overflow: 'hidden',
      justifyContent: 'flex-end',
    },
    // Nothing stands level with it, so it keeps no room for a second line.
    metadata: { minHeight: 0 },
    title: { ...title, color: colors.white },
    subtitle: {
      color: colors.white,
      marginTop: SPACING.xs,
      fontFamily: FONT_FAMILY.medium,
      fontSize: scaleFont(FONT_SIZE.md, width) * multiplier,
      lineHeight: Math.round(scaleFont(LINE_HEIGHT.normal, width) * multiplier),
    },
  })
})
