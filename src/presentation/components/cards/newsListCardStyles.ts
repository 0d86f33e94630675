/*
 * Builds the style sheets of a list row, one for each look, from the window's width. Type sizes
 * and the picture come from that width, colours from the look. Line heights are rounded after
 * scaling, and headline() derives its inner room from the rounded value, so size and line height
 * have to be passed to it together.
 */
import { StyleSheet } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import {
  BORDER_WIDTH,
  FONT_FAMILY,
  FONT_SIZE,
  getNewsCardImageSize,
  LINE_HEIGHT,
  RADIUS,
  scaleFont,
  SPACING,
} from '@/presentation/theme/layoutTokens'
import { inLooks } from '@/presentation/theme/look'
import { rememberLast } from '../rememberLast'
import { headline } from './headline'

/** A row of a notes list, in a window of this width. */
export const createNewsListCardStyles = rememberLast((width: number) =>
  inLooks((look) =>
    StyleSheet.create({
      row: {
        flexDirection: 'row',
        alignItems: 'flex-start',
        gap: SPACING.lg,
        paddingTop: SPACING.xxl,
        paddingBottom: SPACING.xl,
        borderBottomWidth: BORDER_WIDTH.hairline,
        borderBottomColor: colors.borderLine,
        backgroundColor: look.ground,
      },
      picture: {
        ...getNewsCardImageSize(width),
        overflow: 'hidden',
        borderRadius: RADIUS.sm,
        backgroundColor: colors.gris05,
      },
      texts: { flex: 1 },
      section: {
        marginBottom: SPACING.xxs,
        color: look.label,
        fontFamily: FONT_FAMILY.medium,
        fontSize: scaleFont(FONT_SIZE.sm, width),
        lineHeight: Math.round(scaleFont(LINE_HEIGHT.tight, width)),
        textTransform: 'uppercase',
      },
      headline: {
        ...headline(scaleFont(FONT_SIZE.lg, width), Math.round(scaleFont(LINE_HEIGHT.relaxed, width))),
        color: look.text,
      },
      // Rows are as high as their text.
      metadata: { minHeight: 0 },
      metadataText: { color: look.isDark ? look.accent : colors.gris50 },
    }),
  ),
)

/**
 * Made once, when the module loads, for a window 375 wide. These two sheets therefore do not
 * follow a rotation or a wider device; a component that should follow calls the factory with its
 * current width, as NewsListCard does.
 */
const { styles, kestramoStyles } = createNewsListCardStyles(375)

export { kestramoStyles }
export default styles
