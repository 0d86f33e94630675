import { StyleSheet } from 'react-native'
import { headline } from '@/presentation/components/cards/headline'
import { rememberLast } from '@/presentation/components/rememberLast'
import { colors } from '@/presentation/theme/colors'
import {
  BORDER_WIDTH,
  FONT_FAMILY,
  FONT_SIZE,
  LINE_HEIGHT,
  RADIUS,
  scaleFont,
  SCREEN_BREAKPOINTS,
  SPACING,
} from '@/presentation/theme/layoutTokens'

const SIDE_RATIO = 0.08
const PICTURE_HEIGHT = 200

export const createFotosScreenStyles = (width: number, multiplier: number = 1) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    content: { flexGrow: 1, paddingBottom: SPACING.xxl },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SPACING.xs,
      paddingTop: SPACING.xl,
      paddingHorizontal: width * SIDE_RATIO,
    },
    title: {
      color: colors.black,
      fontFamily: FONT_FAMILY.display,
      fontSize: scaleFont(FONT_SIZE.xxl, width) * multiplier,
    },
    message: { flex: 1, justifyContent: 'center', gap: SPACING.xs, padding: SPACING.xl, backgroundColor: colors.white },
    messageTitle: { color: colors.black, fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.lg, textAlign: 'center' },
    messageText: { color: colors.gris60, fontFamily: FONT_FAMILY.regular, fontSize: FONT_SIZE.md, textAlign: 'center' },
    error: { color: colors.danger, fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.md, textAlign: 'center' },
  })

export const createFotosListStyles = rememberLast((width: number, multiplier: number = 1) => {
  // Side by side where one picture alone would be a narrow strip.
  const columns = width >= SCREEN_BREAKPOINTS.tablet ? 2 : 1
  const side = width * SIDE_RATIO
  // Half a tablet is little wider than a phone.
  const typeWidth = columns > 1 ? SCREEN_BREAKPOINTS.medium : width
  const title = headline(
    scaleFont(FONT_SIZE.lg, typeWidth) * multiplier,
    Math.round(scaleFont(LINE_HEIGHT.relaxed, typeWidth) * multiplier),
  )
  return StyleSheet.create({
    list: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SPACING.xxl, paddingHorizontal: side },
    card: {
      // Neighbours end on one line.
      flexGrow: 1,
      width: (width - 2 * side - (columns - 1) * SPACING.xxl) / columns,
      gap: SPACING.lg,
      paddingTop: 30,
      paddingBottom: 25,
      borderBottomWidth: BORDER_WIDTH.hairline,
      borderBottomColor: colors.borderLine,
    },
    picture: {
      width: '100%',
      height: PICTURE_HEIGHT,
      borderRadius: RADIUS.md,
      overflow: 'hidden',
      backgroundColor: colors.grisbase,
    },
    section: {
      color: colors.azulTrevandal,
      fontFamily: FONT_FAMILY.medium,
      fontSize: scaleFont(FONT_SIZE.sm, width),
      lineHeight: Math.round(scaleFont(LINE_HEIGHT.tight, width)),
    },
    headline: { ...title, color: colors.black },
    metadata: { color: colors.gris50 },
  })
})
