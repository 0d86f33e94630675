import { StyleSheet } from 'react-native'
import { BREAKPOINTS } from '@/presentation/theme/breakpoints'
import { BORDER_WIDTH, FONT_FAMILY, FONT_SIZE, LINE_HEIGHT, SPACING } from '@/presentation/theme/layoutTokens'
import { LOOKS, type Look } from '@/presentation/theme/look'
import { SIDE_INSET } from './html/htmlStyles'
import { scaledType } from './scaledType'

/** The article screen, for a window's width and the reader's text size. */
export function createArticuloStyles(look: Look, width: number, multiplier = 1) {
  const inset = width * SIDE_INSET
  // The text keeps its size on a tablet, where everything but the headline would outgrow it.
  const type = (fontSize: number, lineHeight: number) =>
    scaledType(fontSize, lineHeight, Math.min(width, BREAKPOINTS.PHONE_MAX), multiplier)
  return StyleSheet.create({
    container: { flex: 1, backgroundColor: look.panel },
    infoContainer: { paddingHorizontal: inset, paddingTop: SPACING.xs, paddingBottom: SPACING.xs },
    sectionLink: { alignSelf: 'flex-start', minHeight: 48, justifyContent: 'center' },
    sectionText: {
      ...type(FONT_SIZE.sm, LINE_HEIGHT.tight),
      fontFamily: FONT_FAMILY.bold,
      textTransform: 'uppercase',
      color: look.label,
    },
    title: {
      ...scaledType(FONT_SIZE.xlLg, LINE_HEIGHT.headingLg, width, multiplier),
      fontFamily: FONT_FAMILY.display,
      color: look.text,
    },
    subtitle: {
      ...type(FONT_SIZE.lg, LINE_HEIGHT.relaxed),
      marginTop: SPACING.sm,
      fontFamily: FONT_FAMILY.regular,
      color: look.text,
    },
    metadataRow: { minHeight: 0, marginTop: SPACING.md },
    metadata: { ...type(FONT_SIZE.sm, LINE_HEIGHT.tight), color: look.accent },
    imageCaption: {
      ...type(FONT_SIZE.sm, LINE_HEIGHT.tight),
      marginTop: SPACING.xs,
      marginHorizontal: inset,
      color: look.isDark ? look.text : look.muted,
    },
    cuerpo: { marginTop: SPACING.lg },
    recirculacionWrapper: {
      borderTopWidth: look.isDark ? 0.5 : BORDER_WIDTH.hairline,
      borderTopColor: look.isDark ? look.text : look.line,
      marginVertical: width * 0.04,
    },
  })
}

export const createNotaScreenStyles = (width: number, multiplier?: number) =>
  createArticuloStyles(LOOKS.default, width, multiplier)

export const createKestramoStyles = (width: number, multiplier?: number) =>
  createArticuloStyles(LOOKS.kestramo, width, multiplier)
