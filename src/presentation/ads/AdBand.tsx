import { useState } from 'react'
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native'
import { getAdSizeForType } from '@/application/ads/adSizes'
import { useBannerAdConsent } from '@/application/ads/useAdConsent'
import { AD_UNITS } from '@/infrastructure/services/ads/adUnits'
import { BannerView } from '@/platform/ads'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE } from '@/presentation/theme/layoutTokens'
import { AdsErrorBoundary } from './AdsErrorBoundary'

interface AdBandProps {
  seccion: string
  style?: StyleProp<ViewStyle>
}

/** The banner of a place that covers the frame's own, or does without it. */
export const AdBand = (props: AdBandProps) => (
  <AdsErrorBoundary>
    <Band {...props} />
  </AdsErrorBoundary>
)

function Band({ seccion, style }: AdBandProps) {
  const { isReady, requestOptions } = useBannerAdConsent(seccion)
  // Turning the phone must not ask for another ad.
  const [size] = useState(getAdSizeForType.sticky)
  if (!isReady) return null
  return (
    <View style={[styles.band, style]}>
      <Text style={styles.label}>Publicidad</Text>
      <BannerView unit={AD_UNITS.RESPONSIVE_ARTICLE_STICKY_TOP} sizes={[size]} requestOptions={requestOptions} />
    </View>
  )
}

const styles = StyleSheet.create({
  band: { alignItems: 'center', borderColor: colors.borderSutil, backgroundColor: colors.white },
  label: {
    paddingVertical: 2,
    color: colors.gris50,
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.xxs,
    letterSpacing: 0.5,
    textTransform: 'uppercase',
  },
})
