import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { hasAds } from '@/platform/ads/availability'
import { AdBand } from '@/presentation/ads/AdBand'

/** The ad over the full player. */
export function AudioTopBanner() {
  const { top } = useSafeAreaInsets()
  if (!hasAds()) return null
  return <AdBand seccion="audio_player" style={{ paddingTop: top, borderBottomWidth: 1 }} />
}
