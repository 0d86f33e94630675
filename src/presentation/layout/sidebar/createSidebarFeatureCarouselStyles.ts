import { StyleSheet } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import {
  BORDER_WIDTH,
  FONT_FAMILY,
  FONT_SIZE,
  getSidebarWidth,
  LINE_HEIGHT,
  RADIUS,
  SIDEBAR_FEATURE_CAROUSEL,
  SPACING,
} from '@/presentation/theme/layoutTokens'

const { cardWidthRatio, cardMinWidth, cardMaxWidth, cardHeight, iconBoxSize } = SIDEBAR_FEATURE_CAROUSEL
const ACTION_SIZE = 28

export function createSidebarFeatureCarouselStyles(windowWidth: number) {
  const stripWidth = getSidebarWidth(windowWidth) - SPACING.sm
  return StyleSheet.create({
    strip: {
      width: stripWidth,
      marginRight: SPACING.sm,
      paddingVertical: SPACING.xs,
      borderTopWidth: BORDER_WIDTH.hairline,
      borderTopColor: colors.gris10,
      backgroundColor: colors.white,
    },
    row: { gap: SPACING.sm, paddingHorizontal: SPACING.lg },
    card: {
      flexDirection: 'row',
      width: Math.min(cardMaxWidth, Math.max(cardMinWidth, stripWidth * cardWidthRatio)),
      height: cardHeight,
      borderWidth: BORDER_WIDTH.thin,
      borderRadius: RADIUS.lg,
      backgroundColor: colors.white,
      overflow: 'hidden',
    },
    pressed: { opacity: 0.82 },
    accent: { width: 5 },
    content: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: SPACING.sm, paddingHorizontal: SPACING.sm },
    iconBox: {
      width: iconBoxSize,
      height: iconBoxSize,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: BORDER_WIDTH.hairline,
      borderRadius: RADIUS.md,
    },
    texts: { flex: 1, minWidth: 0, gap: 2 },
    label: {
      color: colors.gris90,
      fontFamily: FONT_FAMILY.bold,
      fontSize: FONT_SIZE.smLg,
      lineHeight: LINE_HEIGHT.tight,
    },
    subtitle: {
      color: colors.gris60,
      fontFamily: FONT_FAMILY.medium,
      fontSize: FONT_SIZE.caption,
      lineHeight: LINE_HEIGHT.caption,
    },
    chip: {
      minWidth: 56,
      alignItems: 'center',
      paddingHorizontal: SPACING.xs,
      paddingVertical: SPACING.xxs,
      borderRadius: RADIUS.pill,
    },
    chipText: {
      color: colors.white,
      fontFamily: FONT_FAMILY.bold,
      fontSize: FONT_SIZE.xxs,
      lineHeight: LINE_HEIGHT.caption,
    },
    arrow: {
      width: ACTION_SIZE,
      height: ACTION_SIZE,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: ACTION_SIZE / 2,
    },
    arrowText: { fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.sm, lineHeight: LINE_HEIGHT.tight },
  })
}
