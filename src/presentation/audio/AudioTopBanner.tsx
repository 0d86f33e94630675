import { useState } from 'react'
import { Dimensions, StyleSheet, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { stickyBannerFor } from '@/application/ads/stickyBanner'
import { useBannerAdConsent } from '@/application/ads/useAdConsent'
import { AD_UNITS } from '@/infrastructure/services/ads/adUnits'
import { BannerView } from '@/platform/ads'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE } from '@/presentation/theme/layoutTokens'

/** The ad over the full player, which covers the frame's own. */
export function AudioTopBanner() {
  const { top } = useSafeAreaInsets()
  const { isReady, requestOptions } = useBannerAdConsent('audio_player')
  // Turning the phone must not ask for another ad.
  const [{ size }] = useState(() => stickyBannerFor(Dimensions.get('window').width))
  if (!isReady) return null
  return (
    <View style={[styles.strip, { paddingTop: top }]}>
      <Text style={styles.label}>Publicidad</Text>
      <BannerView unit={AD_UNITS.RESPONSIVE_ARTICLE_STICKY_TOP} sizes={[size]} requestOptions={requestOptions} />
    </View>
  )
}

const styles = StyleSheet.create({
  strip: {
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: colors.borderSutil,
    backgroundColor: colors.white,
  },
  label: {
    paddingVertical: 2,
    color: colors.gris50,
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.xxs,
    letterSpacing: 0.5,
    textTransform: 'uppercase',
  },
})
