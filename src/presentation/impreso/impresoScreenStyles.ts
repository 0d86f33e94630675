import { StyleSheet } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import {
  FONT_FAMILY,
  FONT_SIZE,
  LINE_HEIGHT,
  RADIUS,
  scaleFont,
  scaleFontPair,
  SCREEN_SPACING,
  SPACING,
} from '@/presentation/theme/layoutTokens'
import { getImpresoGridSizes, getResponsiveImpresoPortadaSizes } from '@/shared/utils/dimensions/layoutSizes'

/** Of a front page, width over height. */
const RATIO = 6 / 11

export function createImpresoScreenStyles(width: number) {
  const { portadaWidth, portadaMaxWidth } = getResponsiveImpresoPortadaSizes(width)
  const { horizontalPadding, itemGap, itemWidth } = getImpresoGridSizes(width)
  return StyleSheet.create({
    container: { flex: 1, paddingTop: SCREEN_SPACING.portadaTopPadding, backgroundColor: colors.white },
    portadaWrapper: {
      alignItems: 'center',
      paddingTop: SPACING.sm,
      paddingBottom: SPACING.xs,
      backgroundColor: colors.azulLoading,
    },
    portada: {
      width: portadaWidth,
      maxWidth: portadaMaxWidth,
      aspectRatio: RATIO,
      backgroundColor: colors.azulLoading,
    },
    missing: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: SPACING.xl },
    date: {
      fontFamily: FONT_FAMILY.medium,
      ...scaleFontPair(FONT_SIZE.xl, LINE_HEIGHT.headingMd, width),
      color: colors.azulTrevandal,
      textAlign: 'center',
    },
    retry: { minHeight: 48, justifyContent: 'center', marginTop: SPACING.xsLg, paddingHorizontal: SPACING.md },
    retryText: { fontFamily: FONT_FAMILY.medium, fontSize: scaleFont(FONT_SIZE.md, width), color: colors.azulIOS },
    button: {
      minHeight: 48,
      marginTop: SPACING.sm,
      padding: width * 0.03,
      borderRadius: RADIUS.sm,
      backgroundColor: colors.azulTrevandal,
    },
    buttonText: { fontFamily: FONT_FAMILY.display, fontSize: FONT_SIZE.md, color: colors.white, textAlign: 'center' },
    previousSection: {
      paddingHorizontal: horizontalPadding,
      paddingTop: SCREEN_SPACING.sectionTopSpacing,
      paddingBottom: SCREEN_SPACING.screenBottom,
      backgroundColor: colors.white,
    },
    previousSectionTitle: {
      marginBottom: SPACING.xs,
      fontFamily: FONT_FAMILY.bold,
      fontSize: scaleFont(FONT_SIZE.xxl, width),
      color: colors.azulTrevandal,
    },
    previousGrid: { flexDirection: 'row', flexWrap: 'wrap', gap: itemGap },
    // Rounded down, or the third one may find no room in its row.
    previousItem: { width: Math.floor(itemWidth) },
    previousItemImage: {
      width: '100%',
      aspectRatio: RATIO,
      borderRadius: RADIUS.sm,
      overflow: 'hidden',
      backgroundColor: colors.azulLoading,
    },
    previousItemDate: {
      marginTop: SPACING.xxs,
      fontFamily: FONT_FAMILY.regular,
      fontSize: scaleFont(FONT_SIZE.sm, width),
      color: colors.gris55,
      textAlign: 'center',
    },
  })
}
