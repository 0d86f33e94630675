import { StyleSheet } from 'react-native'
import { hasAds } from '@/platform/ads/availability'
import { AdBand } from '@/presentation/ads/AdBand'

/** The feed's own banner, over the bottom edge of its pages. */
export function VizozodBottomBanner({ seccion = 'vizozod' }: { seccion?: string }) {
  if (!hasAds()) return null
  return <AdBand seccion={seccion} style={styles.band} />
}

const styles = StyleSheet.create({
  band: { position: 'absolute', right: 0, bottom: 0, left: 0, borderTopWidth: 1, pointerEvents: 'box-none' },
})
