import { StyleSheet } from 'react-native'
import { isTablet } from '@/presentation/theme/breakpoints'
import { colors } from '@/presentation/theme/colors'
import { CLUB_LAYOUT, FONT_FAMILY, FONT_SIZE, RADIUS, SHADOWS, SPACING } from '@/presentation/theme/layoutTokens'
import { fitWords, SMALLEST } from './fitWords'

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
    details: { flex: 1, flexDirection: 'row', alignItems: 'center' },
    longDetails: { flex: 1, gap: SPACING.xs, paddingRight: SPACING.xs },
    holder: { flexGrow: 1, flexShrink: 1 },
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
  const detailsWidth = cardWidth - 2 * padding - qrSize
  const { fontSize, letterSpacing } = value
  const holderStyles = (name: string) => {
    const fit = (room: number) => fitWords(name, room, fontSize, { capitals: true, letterSpacing })
    const size = fit(detailsWidth - EXPIRY_WIDTH)
    // A long name needs the expiry's room too, which then stands below it.
    const isLong = size === SMALLEST
    return {
      details: isLong ? styles.longDetails : styles.details,
      expiry: isLong ? undefined : styles.expiry,
      name: { ...value, fontSize: isLong ? fit(detailsWidth - SPACING.xs) : size, textTransform: 'uppercase' },
    } as const
  }
  return { styles, holderStyles, cardLogoWidth, cardLogoHeight: Math.round(cardLogoWidth * L.cardLogoSvgRatio) }
}
