import { StyleSheet } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import {
  BORDER_WIDTH,
  FONT_FAMILY,
  FONT_SIZE,
  LINE_HEIGHT,
  scaleFont,
  SPACING,
} from '@/presentation/theme/layoutTokens'

const TAB_GAP = 14

const light = {
  bar: colors.white,
  text: colors.gris60,
  active: colors.black,
  underline: colors.azulTrevandal,
  underlineGap: 1,
}
const dark = {
  bar: colors.black,
  text: colors.white,
  active: colors.white,
  underline: colors.kestramo,
  underlineGap: 3,
}

export const createNavBarStyles = (width: number) => ({
  styles: createSheet(width, light),
  kestramoStyles: createSheet(width, dark),
})

function createSheet(width: number, look: typeof light | typeof dark) {
  const fontSize = scaleFont(FONT_SIZE.smLg, width)
  const lineHeight = scaleFont(LINE_HEIGHT.tight, width)
  const underline = BORDER_WIDTH.thick + look.underlineGap
  return StyleSheet.create({
    // As high with the placeholder as with the tabs.
    container: {
      minHeight: Math.max(48, lineHeight + underline + 2 * SPACING.sm),
      justifyContent: 'center',
      backgroundColor: look.bar,
    },
    scrollContent: { paddingLeft: SPACING.lg - TAB_GAP / 2, paddingRight: 25 - TAB_GAP / 2 },
    // The strip's whole height and the gaps answer to the finger.
    tab: { paddingHorizontal: TAB_GAP / 2, justifyContent: 'center' },
    tabPressed: { opacity: 0.5 },
    tabText: { color: look.text, fontFamily: FONT_FAMILY.medium, fontSize, lineHeight, textTransform: 'uppercase' },
    tabTextActive: { color: look.active, fontFamily: FONT_FAMILY.bold },
    // Every tab has its line, so that none moves when it becomes the active one.
    underline: {
      borderBottomWidth: BORDER_WIDTH.thick,
      borderBottomColor: colors.transparent,
      paddingBottom: look.underlineGap,
    },
    underlineActive: { borderBottomColor: look.underline },
    premiumTab: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xxs },
  })
}
