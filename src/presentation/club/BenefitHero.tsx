import { StyleSheet, Text, View } from 'react-native'
import type { ClubBenefitDetail } from '@/domain/entities/club'
import { buildClubImageUrl } from '@/infrastructure/api/clubApiService'
import OptimizedImage from '@/presentation/atoms/OptimizedImage'
import { colors } from '@/presentation/theme/colors'
import { CLUB_LAYOUT, FONT_FAMILY, FONT_SIZE, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'
import { initialOf } from './BenefitCard'

/** The benefit's picture under its brand; without one, the brand's icon or initial. */
export function BenefitHero({ benefit }: { benefit: ClubBenefitDetail }) {
  const { brand, beneficio, categoryName } = benefit
  const picture = buildClubImageUrl(benefit.imagen)
  const icon = buildClubImageUrl(brand.icon)
  const logo = picture && buildClubImageUrl(benefit.logomarca)
  const shown = picture ?? icon
  return (
    <View style={styles.hero}>
      {shown ? (
        <OptimizedImage source={shown} contentFit="cover" style={StyleSheet.absoluteFill} />
      ) : (
        <Text aria-hidden style={styles.initial}>
          {initialOf(brand.name)}
        </Text>
      )}
      <View style={[StyleSheet.absoluteFill, { backgroundColor: picture ? 'rgba(0,0,0,0.3)' : 'rgba(0,0,0,0.5)' }]} />
      <View style={styles.row}>
        {logo && (
          <View style={styles.logo}>
            <OptimizedImage source={logo} contentFit="contain" style={{ flex: 1 }} />
          </View>
        )}
        <View style={styles.texts}>
          <Text style={[styles.brand, !picture && { fontFamily: FONT_FAMILY.display, fontSize: FONT_SIZE.xxl }]}>
            {brand.name}
          </Text>
          <Text numberOfLines={2} style={styles.benefit}>
            {beneficio}
          </Text>
          {Boolean(picture && categoryName) && <Text style={styles.category}>{categoryName}</Text>}
        </View>
      </View>
    </View>
  )
}

// Photos may be as light as the words on them.
const shadow = {
  textShadowColor: colors.overlayDarkStrong,
  textShadowOffset: { width: 0, height: 1 },
  textShadowRadius: 4,
}

const styles = StyleSheet.create({
  hero: {
    height: CLUB_LAYOUT.detailHeroHeight,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: colors.gris50,
  },
  initial: { color: colors.white, fontFamily: FONT_FAMILY.bold, fontSize: 72 },
  row: {
    position: 'absolute',
    right: SPACING.md,
    bottom: SPACING.md,
    left: SPACING.md,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.sm,
  },
  logo: {
    width: CLUB_LAYOUT.promoLogoSize,
    height: CLUB_LAYOUT.promoLogoSize,
    padding: SPACING.xxs,
    borderRadius: RADIUS.md,
    backgroundColor: colors.white,
  },
  texts: { flex: 1, alignItems: 'flex-start' },
  brand: { ...shadow, color: colors.white, fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.lg },
  benefit: { ...shadow, color: colors.white, fontFamily: FONT_FAMILY.medium, fontSize: FONT_SIZE.sm },
  category: {
    marginTop: SPACING.xxs,
    paddingHorizontal: SPACING.xs,
    paddingVertical: 2,
    borderRadius: RADIUS.sm,
    overflow: 'hidden',
    backgroundColor: colors.clubMain,
    color: colors.white,
    fontFamily: FONT_FAMILY.bold,
    fontSize: FONT_SIZE.caption,
    letterSpacing: CLUB_LAYOUT.labelLetterSpacing,
    textTransform: 'uppercase',
  },
})
