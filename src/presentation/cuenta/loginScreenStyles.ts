import { StyleSheet } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import {
  COMPONENT_SIZES,
  FONT_FAMILY,
  FONT_SIZE,
  LINE_HEIGHT,
  RADIUS,
  SPACING,
} from '@/presentation/theme/layoutTokens'

const text = { fontFamily: FONT_FAMILY.regular, fontSize: FONT_SIZE.md, color: colors.textPrimary }
const strongText = { fontFamily: FONT_FAMILY.medium, color: colors.azulTrevandal }

/** The look of the login, the registration and the password recovery. */
export const loginScreenStyles = StyleSheet.create({
  container: { flex: 1, backgroundColor: colors.white },
  scrollContainer: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: '6%' },
  brandSubtitle: {
    width: '100%',
    maxWidth: COMPONENT_SIZES.modalMaxWidthTablet,
    alignSelf: 'center',
    marginTop: SPACING.md,
    marginBottom: SPACING.xxl,
    paddingHorizontal: '6%',
    fontFamily: FONT_FAMILY.display,
    fontSize: FONT_SIZE.xlAlt,
    lineHeight: LINE_HEIGHT.headingMd,
    color: colors.black,
  },
  formContainer: {
    width: '100%',
    maxWidth: COMPONENT_SIZES.modalMaxWidthTablet,
    alignSelf: 'center',
    paddingHorizontal: '6%',
  },
  inputGroup: { marginBottom: SPACING.lg },
  inputLabel: { ...strongText, marginBottom: SPACING.xs, fontSize: FONT_SIZE.md, color: colors.textPrimary },
  textInput: {
    ...text,
    // A browser's field would rather leave the form than be narrow.
    minWidth: 0,
    minHeight: 48,
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.sm,
    borderWidth: 1,
    borderColor: colors.textPrimary,
    borderRadius: RADIUS.lg,
    backgroundColor: colors.background,
  },
  passwordContainer: {
    flexDirection: 'row',
    borderWidth: 1,
    borderColor: colors.gris20,
    borderRadius: RADIUS.lg,
    backgroundColor: colors.background,
  },
  passwordInput: { flex: 1, borderWidth: 0, backgroundColor: colors.transparent },
  showPasswordButton: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.sm,
  },
  forgotPassword: { alignSelf: 'flex-end', justifyContent: 'center', minHeight: 48, marginBottom: SPACING.xl },
  forgotPasswordText: { ...strongText, fontSize: FONT_SIZE.sm },
  loginButton: {
    alignItems: 'center',
    marginBottom: SPACING.xxs,
    padding: SPACING.md,
    borderRadius: RADIUS.sm,
    backgroundColor: colors.azulTrevandal,
    boxShadow: '0 2px 4px rgba(0, 0, 0, 0.1)',
  },
  loginButtonDisabled: { backgroundColor: colors.grisbase },
  loginButtonText: {
    fontFamily: FONT_FAMILY.medium,
    fontSize: FONT_SIZE.lg,
    color: colors.white,
    textAlign: 'center',
  },
  registerContainer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 6,
    marginVertical: SPACING.xl,
  },
  registerLink: { minHeight: 48, justifyContent: 'center' },
  registerText: { ...text, color: colors.gris50 },
  registerLinkText: { ...strongText, fontSize: FONT_SIZE.md },
  instructionsText: {
    marginBottom: SPACING.xl,
    paddingHorizontal: SPACING.xs,
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.sm,
    lineHeight: LINE_HEIGHT.normal,
    color: colors.gris50,
    textAlign: 'center',
  },
  terms: { marginTop: SPACING.sm, marginBottom: 0 },
  pressed: { opacity: 0.7 },
})
