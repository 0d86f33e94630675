import { StyleSheet } from 'react-native'
import { BREAKPOINTS } from '@/presentation/theme/breakpoints'
import { colors } from '@/presentation/theme/colors'
import { BORDER_WIDTH, FONT_FAMILY, FONT_SIZE, LINE_HEIGHT, SPACING } from '@/presentation/theme/layoutTokens'
import { SIDE_INSET } from './html/htmlStyles'
import { scaledType } from './scaledType'

const light = {
  ground: colors.white,
  text: colors.black,
  accent: colors.azulTrevandal,
  section: colors.azulTrevandal,
  caption: colors.gris60,
  rule: { borderTopWidth: BORDER_WIDTH.hairline, borderTopColor: colors.borderLine },
}
const dark = {
  ground: colors.oscuroMain,
  text: colors.white,
  accent: colors.kestramo,
  section: colors.white,
  caption: colors.white,
  rule: { borderTopWidth: 0.5, borderTopColor: colors.white },
}

function createStyles(width: number, multiplier: number, look: typeof light | typeof dark) {
  const inset = width * SIDE_INSET
  // The text keeps its size on a tablet, where everything but the headline would outgrow it.
  const type = (fontSize: number, lineHeight: number) =>
    scaledType(fontSize, lineHeight, Math.min(width, BREAKPOINTS.PHONE_MAX), multiplier)
  return StyleSheet.create({
    container: { flex: 1, backgroundColor: look.ground },
    infoContainer: { paddingHorizontal: inset, paddingTop: SPACING.xs, paddingBottom: SPACING.xs },
    sectionLink: { alignSelf: 'flex-start', minHeight: 48, justifyContent: 'center' },
    sectionText: {
      ...type(FONT_SIZE.sm, LINE_HEIGHT.tight),
      fontFamily: FONT_FAMILY.bold,
      textTransform: 'uppercase',
      color: look.section,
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
    // As high as its lines, however many the names and the text size make of them.
    metadataRow: { minHeight: 0, maxHeight: undefined, marginTop: SPACING.md },
    metadata: { ...type(FONT_SIZE.sm, LINE_HEIGHT.tight), color: look.accent },
    imageCaption: {
      ...type(FONT_SIZE.sm, LINE_HEIGHT.tight),
      marginTop: SPACING.xs,
      marginHorizontal: inset,
      color: look.caption,
    },
    cuerpo: { marginTop: SPACING.lg },
    recirculacionWrapper: { ...look.rule, marginVertical: width * 0.04 },
  })
}

export type NotaScreenStyles = ReturnType<typeof createStyles>

/** The article screen, for a window's width and the reader's text size. */
export const createNotaScreenStyles = (width: number, multiplier = 1) => createStyles(width, multiplier, light)

/** The same for the premium section. */
export const createKestramoStyles = (width: number, multiplier = 1) => createStyles(width, multiplier, dark)
