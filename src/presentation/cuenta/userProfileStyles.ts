import { PixelRatio, StyleSheet, useWindowDimensions } from 'react-native'
import { selectFontSizeMultiplier, useFontSizeStore } from '@/application/nota/useFontSizeStore'
import { colors } from '@/presentation/theme/colors'
import { BORDER_WIDTH, FONT_FAMILY, FONT_SIZE, RADIUS, scaleFont, SPACING } from '@/presentation/theme/layoutTokens'

const SHADOW = '0 2px 6px rgba(0, 0, 0, 0.12)'

/** The profile's look, fitted to the window and to the reader's text size. */
export function useUserProfileStyles() {
  const { width } = useWindowDimensions()
  return createUserProfileStyles(width, useFontSizeStore(selectFontSizeMultiplier))
}

export function createUserProfileStyles(width: number, multiplier = 1) {
  const size = (step: keyof typeof FONT_SIZE) => scaleFont(FONT_SIZE[step], width) * multiplier
  const regular = (step: keyof typeof FONT_SIZE) => ({ fontFamily: FONT_FAMILY.regular, fontSize: size(step) })
  const medium = (step: keyof typeof FONT_SIZE) => ({ fontFamily: FONT_FAMILY.medium, fontSize: size(step) })
  const bold = (step: keyof typeof FONT_SIZE) => ({ fontFamily: FONT_FAMILY.bold, fontSize: size(step) })
  // The phone's own text size comes on top of the app's.
  const letter = size('md') * PixelRatio.getFontScale()
  const field = {
    ...regular('md'),
    minWidth: 0,
    minHeight: 48,
    padding: SPACING.sm,
    borderWidth: BORDER_WIDTH.thin,
    borderColor: colors.borderLine,
    borderRadius: 4,
    backgroundColor: colors.lightAlt,
    color: colors.black,
  }
  const button = {
    width: '70%',
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    padding: SPACING.sm,
    borderRadius: 4,
  } as const

  return StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.white },
    container: {
      flexGrow: 1,
      width: '100%',
      maxWidth: 672,
      alignSelf: 'center',
      paddingHorizontal: 20,
      paddingTop: 30,
      paddingBottom: 32,
    },
    header: {
      alignItems: 'center',
      marginBottom: SPACING.xl,
      padding: SPACING.md,
      borderRadius: RADIUS.lg,
      backgroundColor: colors.azulTrevandal,
      boxShadow: SHADOW,
    },
    initials: {
      width: 80,
      height: 80,
      alignItems: 'center',
      justifyContent: 'center',
      marginBottom: SPACING.sm,
      borderRadius: 40,
      backgroundColor: colors.white,
    },
    // The circle does not grow with the text.
    initialsText: {
      fontFamily: FONT_FAMILY.bold,
      fontSize: scaleFont(FONT_SIZE.xxxl, width),
      color: colors.azulTrevandal,
    },
    greeting: { ...bold('xlLg'), color: colors.white, textAlign: 'center' },
    badge: {
      marginTop: SPACING.xs,
      paddingHorizontal: SPACING.md,
      paddingVertical: SPACING.xxs,
      borderRadius: 16,
      backgroundColor: colors.white,
    },
    badgeText: { ...bold('sm'), color: colors.azulTrevandal },

    card: { minHeight: 520, borderRadius: RADIUS.lg, backgroundColor: colors.white, boxShadow: SHADOW },
    cardTitle: {
      ...bold('md'),
      padding: SPACING.sm,
      borderTopLeftRadius: RADIUS.lg,
      borderTopRightRadius: RADIUS.lg,
      backgroundColor: colors.azulTrevandal,
      color: colors.white,
      textTransform: 'uppercase',
    },
    cardContent: { padding: SPACING.md, gap: SPACING.md },
    subheading: {
      ...medium('sm'),
      paddingBottom: SPACING.xxs,
      borderBottomWidth: BORDER_WIDTH.thin,
      borderBottomColor: colors.grisbase,
      color: colors.gris50,
      textTransform: 'uppercase',
    },
    // What stands side by side goes below each other when large text needs the whole width.
    row: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.sm },
    name: { flexGrow: 1, flexBasis: letter * 7 },
    phone: { flexGrow: 1, flexBasis: letter * 9 + 2 * SPACING.sm },
    label: { ...regular('sm'), marginBottom: SPACING.xxsLg, color: colors.gris60 },
    field,
    fixedField: { backgroundColor: colors.gris08 },
    grow: { flex: 1 },
    selector: { ...field, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    dialCode: { minWidth: 130 },
    selectorText: { ...regular('md'), color: colors.black },
    radios: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SPACING.xl },
    radio: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xs, minHeight: 48 },
    ring: {
      width: 20,
      height: 20,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 2,
      borderColor: colors.azulTrevandal,
      borderRadius: 10,
    },
    dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: colors.azulTrevandal },
    radioText: { ...regular('md'), color: colors.gris50 },

    picker: {
      maxHeight: 320,
      overflow: 'hidden',
      borderWidth: 1,
      borderColor: colors.borderLine,
      borderRadius: RADIUS.lg,
      backgroundColor: colors.white,
      boxShadow: SHADOW,
    },
    pickerTitle: {
      ...bold('md'),
      padding: SPACING.sm,
      backgroundColor: colors.lightAlt,
      color: colors.azulTrevandal,
    },
    pickerList: { maxHeight: 280 },
    option: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SPACING.sm,
      minHeight: 56,
      paddingHorizontal: SPACING.sm,
      paddingVertical: SPACING.xs,
      borderBottomWidth: 1,
      borderBottomColor: colors.gris15,
    },
    lastOption: { borderBottomWidth: 0 },
    chosenOption: { backgroundColor: colors.lightBlue },
    flag: { fontSize: size('xxl') },
    optionText: { ...regular('md'), color: colors.black },
    chosenText: { color: colors.azulTrevandal },
    optionCode: { ...regular('captionLg'), color: colors.gris55 },
    ageBadge: {
      minWidth: 32,
      height: 32,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: SPACING.xxs,
      borderWidth: 1,
      borderColor: colors.gris15,
      borderRadius: 16,
      backgroundColor: colors.lightWarm,
    },
    ageBadgeText: {
      fontFamily: FONT_FAMILY.medium,
      fontSize: scaleFont(FONT_SIZE.caption, width),
      color: colors.gris55,
    },
    check: {
      width: 22,
      height: 22,
      alignItems: 'center',
      justifyContent: 'center',
      marginLeft: 'auto',
      borderRadius: 11,
      backgroundColor: colors.azulTrevandal,
    },
    checkText: { fontSize: FONT_SIZE.caption, color: colors.white },

    buttons: { alignItems: 'center', gap: SPACING.sm, marginTop: 40 },
    save: { ...button, backgroundColor: colors.azulTrevandal },
    logOut: { ...button, backgroundColor: colors.rojoSalida },
    deleteAccount: { ...button, borderWidth: BORDER_WIDTH.medium, borderColor: colors.rojoSalida },
    buttonText: { ...medium('md'), color: colors.white, textAlign: 'center' },
    deleteText: { color: colors.rojoSalida },
    busy: { opacity: 0.6 },
    pressed: { opacity: 0.7 },
  })
}

export type UserProfileStyles = ReturnType<typeof createUserProfileStyles>
