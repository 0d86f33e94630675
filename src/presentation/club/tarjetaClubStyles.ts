import { StyleSheet } from 'react-native'
import { isTablet } from '@/presentation/theme/breakpoints'
import { colors } from '@/presentation/theme/colors'
import { CLUB_LAYOUT, FONT_FAMILY, FONT_SIZE, RADIUS, SHADOWS, SPACING } from '@/presentation/theme/layoutTokens'

const L = CLUB_LAYOUT

/** The card's sizes follow the window: its number has to fit on one line. */
export function createTarjetaClubStyles(width: number) {
  const tablet = isTablet(width)
  const cardWidth = tablet
    ? Math.min(width * L.cardScreenRatioTablet, L.cardMaxWidthTablet)
    : Math.min(width * L.cardScreenRatio, L.cardMaxWidth)
  const isNarrow = cardWidth < L.cardNarrowThreshold
  const padding = isNarrow ? SPACING.md : SPACING.lg
  const cardLogoWidth = Math.round(
    tablet ? cardWidth * L.cardLogoWidthRatioTablet : Math.min(cardWidth * L.cardLogoWidthRatio, L.cardLogoWidth),
  )
  const qrSize = Math.round(
    tablet ? cardWidth * L.cardQrSizeRatioTablet : Math.min(cardWidth * L.cardQrSizeRatio, L.cardQrSize),
  )
  const room = cardWidth - 2 * padding - SPACING.xs - L.cardNumberLetterSpacing * L.cardNumberChars
  const numberSize = Math.floor(room / (L.cardNumberChars * L.cardNumberCharWidthFactor))
  const value = {
    color: colors.white,
    fontFamily: FONT_FAMILY.medium,
    fontSize: isNarrow ? FONT_SIZE.sm : FONT_SIZE.md,
    letterSpacing: L.cardNameLetterSpacing,
  }

  const styles = StyleSheet.create({
    frame: { alignSelf: 'center', marginVertical: SPACING.lg },
    card: {
      width: cardWidth,
      minHeight: cardWidth * L.cardAspectRatio,
      justifyContent: 'space-between',
      paddingHorizontal: padding,
      paddingTop: SPACING.xxs,
      paddingBottom: SPACING.lg,
      borderRadius: L.cardBorderRadius,
      backgroundColor: colors.black,
      ...SHADOWS.card,
    },
    logo: { alignSelf: 'center' },
    number: {
      color: colors.white,
      fontFamily: FONT_FAMILY.medium,
      fontSize: numberSize,
      letterSpacing: L.cardNumberLetterSpacing,
      textAlign: 'center',
    },
    footer: { flexDirection: 'row', alignItems: 'center' },
    holder: { flex: 1 },
    expiry: { flex: 1, alignItems: 'center' },
    label: {
      color: colors.gris40,
      fontFamily: FONT_FAMILY.regular,
      fontSize: FONT_SIZE.caption,
      letterSpacing: L.labelLetterSpacing,
    },
    name: { ...value, textTransform: 'uppercase' },
    value,
    qr: { width: qrSize, height: qrSize, borderRadius: RADIUS.sm, backgroundColor: colors.white },
    noQr: { backgroundColor: colors.gris20 },
  })
  return { styles, cardLogoWidth, cardLogoHeight: Math.round(cardLogoWidth * L.cardLogoSvgRatio) }
}
