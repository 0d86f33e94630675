import { StyleSheet } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import {
  BORDER_WIDTH,
  FONT_FAMILY,
  FONT_SIZE,
  LINE_HEIGHT,
  RADIUS,
  SCREEN_SPACING,
  SPACING,
} from '@/presentation/theme/layoutTokens'

const MAX_WIDTH = 680
const GAP = SPACING.xs

const text = { fontFamily: FONT_FAMILY.regular, fontSize: FONT_SIZE.md, lineHeight: LINE_HEIGHT.heading }

export function createHemerotecaScreenStyles(width: number) {
  const columnWidth = Math.min(width * 0.9, MAX_WIDTH)
  // Rounded down, or Saturday may find no room in its week.
  const side = Math.floor((columnWidth - 6 * GAP) / 7)
  return StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.white },
    column: {
      alignSelf: 'center',
      width: columnWidth,
      paddingTop: SPACING.xl,
      paddingBottom: SCREEN_SPACING.screenBottom,
    },
    kicker: { fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.caption, color: colors.azulTrevandal },
    title: { fontFamily: FONT_FAMILY.display, fontSize: FONT_SIZE.xxxl, color: colors.negroSuave },
    text: { ...text, marginTop: SPACING.xs, color: colors.textSecondary },
    row: { flexDirection: 'row', gap: SPACING.sm, marginTop: SPACING.md },
    field: { flex: 1 },
    label: {
      marginBottom: SPACING.xxs,
      fontFamily: FONT_FAMILY.bold,
      fontSize: FONT_SIZE.sm,
      color: colors.textPrimary,
    },
    input: {
      minHeight: 48,
      paddingHorizontal: SPACING.sm,
      borderWidth: BORDER_WIDTH.thin,
      borderColor: colors.borderLine,
      borderRadius: RADIUS.lg,
      fontFamily: FONT_FAMILY.regular,
      fontSize: FONT_SIZE.md,
      color: colors.textPrimary,
    },
    error: { ...text, marginTop: SPACING.xs, fontSize: FONT_SIZE.sm, color: colors.dangerDark },
    button: {
      flex: 1,
      minHeight: 48,
      alignItems: 'center',
      justifyContent: 'center',
      padding: SPACING.xs,
      borderWidth: BORDER_WIDTH.thin,
      borderColor: colors.azulTrevandal,
      borderRadius: RADIUS.lg,
    },
    filled: { backgroundColor: colors.azulTrevandal },
    buttonText: {
      fontFamily: FONT_FAMILY.bold,
      fontSize: FONT_SIZE.sm,
      color: colors.azulTrevandal,
      textAlign: 'center',
    },
    filledText: { color: colors.white },
    notice: {
      ...text,
      marginTop: SPACING.md,
      padding: SPACING.sm,
      borderRadius: RADIUS.lg,
      overflow: 'hidden',
      backgroundColor: colors.lightYellow,
      fontSize: FONT_SIZE.sm,
      color: colors.warningDark,
    },

    calendar: { marginTop: SPACING.lg },
    calendarTitle: {
      marginBottom: SPACING.xs,
      fontFamily: FONT_FAMILY.bold,
      fontSize: FONT_SIZE.lg,
      color: colors.textPrimary,
    },
    monthBar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: GAP },
    monthButton: {
      width: 48,
      height: 48,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: BORDER_WIDTH.thin,
      borderColor: colors.borderSutil,
      borderRadius: RADIUS.lg,
    },
    monthButtonText: { fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.lg, color: colors.azulTrevandal },
    monthTitle: { flexShrink: 1, fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.md, color: colors.textPrimary },
    days: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: GAP, marginBottom: GAP },
    weekday: {
      width: side,
      fontFamily: FONT_FAMILY.bold,
      fontSize: FONT_SIZE.caption,
      color: colors.gris60,
      textAlign: 'center',
    },
    day: { width: side, height: side, alignItems: 'center', justifyContent: 'center', borderRadius: RADIUS.lg },
    dayText: { fontFamily: FONT_FAMILY.regular, fontSize: FONT_SIZE.sm, color: colors.textPrimary },
    otherMonth: { backgroundColor: colors.gris05 },
    otherMonthText: { color: colors.gris60 },
    selected: { backgroundColor: colors.azulTrevandal },
    selectedText: { fontFamily: FONT_FAMILY.bold, color: colors.white },
    disabled: { opacity: 0.35 },
  })
}
