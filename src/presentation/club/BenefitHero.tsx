import { StyleSheet, Text, View } from 'react-native'
import type { ClubBenefitDetail } from '@/domain/entities/club'
import { buildClubImageUrl } from '@/infrastructure/api/clubApiService'
import OptimizedImage from '@/presentation/atoms/OptimizedImage'
import { colors } from '@/presentation/theme/colors'
import { CLUB_LAYOUT, FONT_FAMILY, FONT_SIZE, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'
import { initialOf } from './BenefitCard'

/** The benefit's picture under its brand; without one, the brand's icon or initial. */
export function BenefitHero({ benefit }: { benefit: ClubBenefitDetail }) {
  const { brand, beneficio, categoryName, imagen, logomarca } = benefit
  const heroImageUrl = buildClubImageUrl(imagen)
  if (heroImageUrl) {
    return (
      <BenefitPromoHero
        heroImageUrl={heroImageUrl}
        logoImageUrl={buildClubImageUrl(logomarca)}
        brandName={brand.name}
        benefitText={beneficio}
        categoryName={categoryName}
      />
    )
  }
  const icon = buildClubImageUrl(brand.icon)
  return (
    <View style={styles.hero}>
      {icon ? (
        <OptimizedImage source={icon} contentFit="cover" style={StyleSheet.absoluteFill} />
      ) : (
        <Text aria-hidden style={styles.initial}>
          {initialOf(brand.name)}
        </Text>
      )}
      <View style={[StyleSheet.absoluteFill, { backgroundColor: 'rgba(0,0,0,0.5)' }]} />
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text style={[styles.brand, styles.largeBrand]}>{brand.name}</Text>
          <BenefitText>{beneficio}</BenefitText>
        </View>
      </View>
    </View>
  )
}

interface BenefitPromoHeroProps {
  heroImageUrl: string
  logoImageUrl: string | null
  brandName: string
  benefitText: string
  categoryName?: string
}

function BenefitPromoHero({ heroImageUrl, logoImageUrl, brandName, benefitText, categoryName }: BenefitPromoHeroProps) {
  return (
    <View style={styles.hero}>
      <OptimizedImage source={heroImageUrl} contentFit="cover" style={StyleSheet.absoluteFill} />
      <View style={[StyleSheet.absoluteFill, { backgroundColor: 'rgba(0,0,0,0.3)' }]} />
      <View style={styles.row}>
        {logoImageUrl && (
          <View style={styles.logo}>
            <OptimizedImage source={logoImageUrl} contentFit="contain" style={{ flex: 1 }} />
          </View>
        )}
        <View style={styles.texts}>
          <Text style={styles.brand}>{brandName}</Text>
          <BenefitText>{benefitText}</BenefitText>
          {Boolean(categoryName) && <Text style={styles.category}>{categoryName}</Text>}
        </View>
      </View>
    </View>
  )
}

const BenefitText = ({ children }: { children: string }) => (
  <Text numberOfLines={2} style={styles.benefit}>
    {children}
  </Text>
)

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
  largeBrand: { fontFamily: FONT_FAMILY.display, fontSize: FONT_SIZE.xxl },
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
