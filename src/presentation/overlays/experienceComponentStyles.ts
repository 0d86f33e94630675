import { StyleSheet } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, RADIUS, scaleFont, SHADOWS, SPACING } from '@/presentation/theme/layoutTokens'

const TILE_HEIGHT_RATIO = 0.68

/** What the pages opened over the app and the front page's events tile are drawn with, for a window of this size. */
export function createExperienceComponentStyles(width: number, height: number) {
  const tileHeight = height * TILE_HEIGHT_RATIO
  return StyleSheet.create({
    webViewContainer: { flex: 1, backgroundColor: colors.white },
    webViewHeader: {
      height: 65,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'flex-start',
      paddingHorizontal: SPACING.md,
    },
    closeButton: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SPACING.sm,
      minHeight: 35,
      paddingHorizontal: SPACING.lg,
      paddingVertical: SPACING.xxs,
      borderRadius: RADIUS.sm,
      backgroundColor: colors.azulTrevandal,
      ...SHADOWS.card,
    },
    closeButtonText: {
      color: colors.white,
      fontFamily: FONT_FAMILY.medium,
      fontSize: scaleFont(FONT_SIZE.lg, width),
    },
    webView: { flex: 1 },
    loadingOverlay: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.white,
    },
    loadingText: {
      marginBottom: SPACING.xs,
      color: colors.textPrimary,
      fontFamily: FONT_FAMILY.medium,
      fontSize: scaleFont(FONT_SIZE.lg, width),
      textAlign: 'center',
    },
    loadingSubtext: {
      color: colors.gris50,
      fontFamily: FONT_FAMILY.regular,
      fontSize: scaleFont(FONT_SIZE.sm, width),
      textAlign: 'center',
    },
    slowLoadingSection: { marginTop: SPACING.xxxl, alignItems: 'center', paddingHorizontal: SPACING.lg },
    slowLoadingText: {
      marginBottom: SPACING.md,
      color: colors.gris60,
      fontFamily: FONT_FAMILY.medium,
      fontSize: scaleFont(FONT_SIZE.md, width),
      textAlign: 'center',
    },
    openBrowserButton: {
      minHeight: 48,
      justifyContent: 'center',
      minWidth: 160,
      paddingHorizontal: SPACING.lg,
      paddingVertical: SPACING.sm,
      borderRadius: RADIUS.lg,
      backgroundColor: colors.azulLink,
      ...SHADOWS.card,
    },
    openBrowserButtonText: {
      color: colors.white,
      fontFamily: FONT_FAMILY.medium,
      fontSize: scaleFont(FONT_SIZE.md, width),
      textAlign: 'center',
    },
    container: { width: '100%', height: tileHeight, alignItems: 'center', justifyContent: 'flex-start' },
    fondo: { ...StyleSheet.absoluteFill },
    header: {
      width: '100%',
      flexDirection: 'row',
      justifyContent: 'space-around',
      gap: '8%',
      marginHorizontal: '8%',
      paddingTop: '4%',
      marginBottom: '3%',
    },
    logo: { width: 167, height: 48 },
    avatarWrapper: { width: '100%', height: '94%', marginTop: -0.02 * tileHeight },
    avatar: { width: '100%', height: '94%' },
    titleWrapper: { position: 'absolute', bottom: 45, left: '50%', marginLeft: -100 },
    title: {
      position: 'absolute',
      bottom: SPACING.sm,
      width: '100%',
      color: colors.white,
      fontSize: scaleFont(FONT_SIZE.xxl, width),
      textAlign: 'center',
    },
  })
}
