import { useNavigation } from '@react-navigation/native'
import { StyleSheet, Text, View } from 'react-native'
import type { ClubBenefit } from '@/domain/entities/club'
import { buildClubImageUrl } from '@/infrastructure/api/clubApiService'
import OptimizedImage from '@/presentation/atoms/OptimizedImage'
import { PressableLink } from '@/platform/link'
import { getPathFromState } from '@/presentation/navigation/addresses'
import type { NavigationHandle } from '@/presentation/navigation/HandleNavigate'
import { colors } from '@/presentation/theme/colors'
import {
  BORDER_WIDTH,
  CLUB_LAYOUT,
  FONT_FAMILY,
  FONT_SIZE,
  IMAGE_RATIOS,
  RADIUS,
  SPACING,
} from '@/presentation/theme/layoutTokens'

/** Stands where a picture is missing. */
export const initialOf = (name?: string) => name?.trim().charAt(0).toUpperCase() || '?'

/** A benefit: whose it is, and what the member gets. */
export function BenefitCard({ benefit, isCompact = false }: { benefit: ClubBenefit; isCompact?: boolean }) {
  const navigation = useNavigation<NavigationHandle>()
  const { id, marca, beneficio, descuento, logomarca } = benefit
  const logo = buildClubImageUrl(logomarca)
  const params = { benefitId: Number.parseInt(id, 10) }
  return (
    <PressableLink
      href={getPathFromState({ routes: [{ name: 'DetalleBeneficioScreen', params }] })}
      aria-label={[marca, beneficio, descuento].filter(Boolean).join(', ')}
      onPress={() => navigation.navigate('DetalleBeneficioScreen', params)}
      style={({ pressed }) => [
        styles.card,
        isCompact && styles.compact,
        pressed && { opacity: CLUB_LAYOUT.couponActiveOpacity },
      ]}
    >
      <View style={styles.picture}>
        {logo ? (
          <OptimizedImage source={logo} recyclingKey={logo} contentFit="contain" style={StyleSheet.absoluteFill} />
        ) : (
          <Text style={styles.initial}>{initialOf(marca)}</Text>
        )}
        {descuento !== '' && (
          <Text numberOfLines={1} style={styles.badge}>
            {descuento}
          </Text>
        )}
      </View>
      <View style={styles.body}>
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.brand}>
            {marca}
          </Text>
          <Text numberOfLines={2} style={styles.benefit}>
            {beneficio}
          </Text>
        </View>
        <Text aria-hidden style={styles.arrow}>
          ›
        </Text>
      </View>
    </PressableLink>
  )
}

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderWidth: BORDER_WIDTH.thin,
    borderColor: colors.gris15,
    borderRadius: RADIUS.lg,
    backgroundColor: colors.white,
  },
  compact: { width: CLUB_LAYOUT.compactCardWidth },
  picture: {
    aspectRatio: IMAGE_RATIOS.card,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.gris05,
  },
  initial: { color: colors.gris50, fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.xxxl },
  badge: {
    position: 'absolute',
    top: SPACING.xs,
    left: SPACING.xs,
    maxWidth: CLUB_LAYOUT.badgeMaxWidth,
    paddingHorizontal: SPACING.xs,
    paddingVertical: 2,
    borderRadius: RADIUS.sm,
    overflow: 'hidden',
    backgroundColor: colors.kestramo,
    color: colors.black,
    fontFamily: FONT_FAMILY.bold,
    fontSize: FONT_SIZE.caption,
  },
  body: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xxs, padding: SPACING.sm },
  texts: { flex: 1 },
  brand: { color: colors.negroSuave, fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.sm },
  benefit: {
    minHeight: 36,
    color: colors.gris60,
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.caption,
    lineHeight: 18,
  },
  arrow: { color: colors.clubMain, fontSize: FONT_SIZE.xxl },
})
