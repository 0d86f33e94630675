import { StyleSheet } from 'react-native'
import { hasAds } from '@/platform/ads/availability'
import { AdBand } from '@/presentation/ads/AdBand'

/** The feed's own banner, over the bottom edge of its pages. */
export function VizozodBottomBanner({ seccion = 'vizozod' }: { seccion?: string }) {
  if (!hasAds()) return null
  return <AdBand seccion={seccion} style={styles.band} />
}

const styles = StyleSheet.create({
  band: { borderTopWidth: 1, pointerEvents: 'box-none' },
})
