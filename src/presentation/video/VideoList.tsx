import { ActivityIndicator, StyleSheet, Text, View } from 'react-native'
import { useKeptFresh } from '@/application/common/useKeptFresh'
import useEffectiveDeviceSize from '@/application/layout/useEffectiveDeviceSize'
import { loadVideos, useVideoStore } from '@/application/video/useVideoStore'
import { CarouselTrack } from '@/presentation/components/carousels/CarouselTrack'
import { useCarousel } from '@/presentation/components/carousels/useCarousel'
import { heading } from '@/presentation/components/heading'
import { colors } from '@/presentation/theme/colors'
import { FONT_SIZE, SPACING } from '@/presentation/theme/layoutTokens'
import { createTitleStyles } from '@/presentation/theme/titleStyles'
import { useType } from '@/presentation/theme/useType'
import { getResponsiveVideoCarouselSizes } from '@/shared/utils/dimensions/layoutSizes'
import { VideoCard } from './VideoCard'

const SHOWN = 15
const GAP = 12

/** The latest videos in a row. */
export default function VideoList({ header }: { header: string }) {
  const { width } = useEffectiveDeviceSize()
  const { cardW, cardH, gapPx } = getResponsiveVideoCarouselSizes(width)
  // For a title of three lines and the date, so that nothing below moves when the videos arrive.
  const textHeight = 4 * useType()(FONT_SIZE.lg).lineHeight + SPACING.xl
  const videos = useVideoStore(({ page }) => page?.videos)?.slice(0, SHOWN) ?? []
  const hasFailed = useVideoStore(({ error }) => error !== null)
  const isEmpty = useVideoStore(({ page }) => page?.videos.length === 0)
  const carousel = useCarousel({ count: videos.length, pitch: cardW + GAP, endless: false, peeking: 1 })
  useKeptFresh(loadVideos)

  if (!videos.length && (hasFailed || isEmpty)) return null
  return (
    <View>
      <Text {...heading(2)} style={createTitleStyles(width).sectionTitle}>
        {header}
      </Text>
      <View style={[styles.strip, { minHeight: cardH + textHeight }]}>
        {videos.length ? (
          <CarouselTrack
            carousel={carousel}
            // In line with the title above.
            sideSpace={2 * gapPx}
            keyOf={(position) => videos[position]!.id}
            aria-label={header}
            renderItem={(position) => <VideoCard video={videos[position]!} width={cardW} />}
          />
        ) : (
          <ActivityIndicator size="large" color={colors.azulTrevandal} />
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({ strip: { justifyContent: 'center', marginBottom: 32 } })
