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
import { inLooks, type Look } from '@/presentation/theme/look'

const TAB_GAP = 14

export const createNavBarStyles = (width: number) => inLooks((look) => createSheet(look, width))

function createSheet(look: Look, width: number) {
  const fontSize = scaleFont(FONT_SIZE.smLg, width)
  const lineHeight = scaleFont(LINE_HEIGHT.tight, width)
  const underlineGap = look.isDark ? 3 : 1
  const underline = BORDER_WIDTH.thick + underlineGap
  return StyleSheet.create({
    // As high with the placeholder as with the tabs.
    container: {
      minHeight: Math.max(48, lineHeight + underline + 2 * SPACING.sm),
      justifyContent: 'center',
      backgroundColor: look.ground,
    },
    scrollContent: { paddingLeft: SPACING.lg - TAB_GAP / 2, paddingRight: 25 - TAB_GAP / 2 },
    // The strip's whole height and the gaps answer to the finger.
    tab: { paddingHorizontal: TAB_GAP / 2, justifyContent: 'center' },
    tabPressed: { opacity: 0.5 },
    tabText: {
      color: look.isDark ? look.text : look.muted,
      fontFamily: FONT_FAMILY.medium,
      fontSize,
      lineHeight,
      textTransform: 'uppercase',
    },
    tabTextActive: { color: look.text, fontFamily: FONT_FAMILY.bold },
    // Every tab has its line, so that none moves when it becomes the active one.
    underline: {
      borderBottomWidth: BORDER_WIDTH.thick,
      borderBottomColor: colors.transparent,
      paddingBottom: underlineGap,
    },
    underlineActive: { borderBottomColor: look.accent },
    premiumTab: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xxs },
  })
}
