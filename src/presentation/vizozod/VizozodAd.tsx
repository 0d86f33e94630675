import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, Text, View } from 'react-native'
import type { VizozodAdItem } from '@/domain/entities/vizozod'
import { PortadaBox } from '@/presentation/ads/PortadaBox'
import { SvgIconoTrevandal } from '@/presentation/icons/SvgIconoTrevandal'
import { colors, overlay } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, LETTER_SPACING, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'
import { SwipeDownIndicator } from './SwipeDownIndicator'

/** An ad as a whole page of the feed. */
export function VizozodAd({ ad }: { ad: VizozodAdItem }) {
  return (
    <LinearGradient colors={[colors.azulTrevandal, overlay.main[2]]} style={styles.page}>
      <Text style={styles.label}>Anuncio</Text>
      <View style={styles.box}>
        {/* What the page shows until its ad has come, and when none does. */}
        <View aria-hidden style={styles.emblem}>
          <SvgIconoTrevandal width={96} height={96} color={colors.gris08} />
        </View>
        <PortadaBox location="home" position={ad.position} seccion="vizozod" />
      </View>
      <SwipeDownIndicator />
    </LinearGradient>
  )
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    gap: SPACING.lg,
    overflow: 'hidden',
    paddingTop: SPACING.xxl,
    paddingHorizontal: SPACING.md,
  },
  label: {
    paddingHorizontal: SPACING.sm,
    paddingVertical: SPACING.xxs,
    borderRadius: RADIUS.pill,
    overflow: 'hidden',
    backgroundColor: colors.gris60,
    color: colors.white,
    fontFamily: FONT_FAMILY.medium,
    fontSize: FONT_SIZE.caption,
    letterSpacing: LETTER_SPACING.uppercase,
    textTransform: 'uppercase',
  },
  box: {
    width: '100%',
    maxWidth: 520,
    minHeight: 280,
    justifyContent: 'center',
    borderRadius: RADIUS.xl,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  emblem: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
})
