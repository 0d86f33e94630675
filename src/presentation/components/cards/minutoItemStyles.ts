/*
 * Builds the style sheet for a feed row with a picture beside its text. Only the headline follows
 * the window and the reader's text size; gaps and picture are fixed.
 */
import { StyleSheet } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import { BORDER_WIDTH, FONT_SIZE, LINE_HEIGHT, RADIUS, scaleFont, SPACING } from '@/presentation/theme/layoutTokens'
import { rememberLast } from '../rememberLast'
import { headline } from './headline'

/**
 * Both sides of the square. It does not grow with the multiplier: at 1.5 the headline's letters
 * and line height are half as large again, and the texts still get the same width.
 */
const PICTURE = 90

/** A row of the running feed, in a window of this width at this text size. */
export const createMinutoItemStyles = rememberLast((width: number, multiplier: number = 1) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'flex-start',
      gap: SPACING.lg,
      paddingTop: SPACING.xl,
      paddingBottom: SPACING.xl,
      marginHorizontal: '6%',
      borderBottomWidth: BORDER_WIDTH.hairline,
      borderBottomColor: colors.borderLine,
    },
    picture: { width: PICTURE, height: PICTURE, borderRadius: RADIUS.sm, backgroundColor: colors.gris05 },
    texts: { flex: 1 },
    metadata: { marginTop: 0 },
    time: { color: colors.rojoMinuto },
    headline: {
      ...headline(
        scaleFont(FONT_SIZE.lg, width) * multiplier,
        Math.round(scaleFont(LINE_HEIGHT.relaxed, width) * multiplier),
      ),
      color: colors.black,
    },
  }),
)
