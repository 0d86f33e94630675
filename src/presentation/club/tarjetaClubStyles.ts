import { StyleSheet } from 'react-native'
import { isTablet } from '@/presentation/theme/breakpoints'
import { colors } from '@/presentation/theme/colors'
import { CLUB_LAYOUT, FONT_FAMILY, FONT_SIZE, RADIUS, SHADOWS, SPACING } from '@/presentation/theme/layoutTokens'
import { fitWords } from './fitWords'

const L = CLUB_LAYOUT
const EXPIRY_WIDTH = 58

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
      gap: SPACING.xs,
      paddingTop: SPACING.sm,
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
    expiry: { width: EXPIRY_WIDTH, alignItems: 'center' },
    label: {
      color: colors.gris40,
      fontFamily: FONT_FAMILY.regular,
      fontSize: FONT_SIZE.caption,
      letterSpacing: L.labelLetterSpacing,
    },
    value,
    qr: { width: qrSize, height: qrSize, borderRadius: RADIUS.sm, backgroundColor: colors.white },
    noQr: { backgroundColor: colors.gris20 },
  })
  const holderWidth = cardWidth - 2 * padding - qrSize - EXPIRY_WIDTH
  const { fontSize, letterSpacing } = value
  const nameStyle = (name: string) =>
    ({
      ...value,
      fontSize: fitWords(name, holderWidth, fontSize, { capitals: true, letterSpacing }),
      textTransform: 'uppercase',
    }) as const
  return { styles, nameStyle, cardLogoWidth, cardLogoHeight: Math.round(cardLogoWidth * L.cardLogoSvgRatio) }
}
