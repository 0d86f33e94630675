import { useEffect } from 'react'
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native'
import useEffectiveDeviceSize from '@/application/layout/useEffectiveDeviceSize'
import { loadVideos, useVideoStore } from '@/application/video/useVideoStore'
import { CarouselTrack } from '@/presentation/components/carousels/CarouselTrack'
import { useCarousel } from '@/presentation/components/carousels/useCarousel'
import { heading } from '@/presentation/components/heading'
import { colors } from '@/presentation/theme/colors'
import { createTitleStyles } from '@/presentation/theme/titleStyles'
import { getResponsiveVideoCarouselSizes } from '@/shared/utils/dimensions/layoutSizes'
import { VideoCard } from './VideoCard'

const SHOWN = 15
const GAP = 12
/** Of a card's three lines and its date, so that nothing below moves when the videos arrive. */
const TEXT_HEIGHT = 120

/** The latest videos in a row. */
export default function VideoList({ header }: { header: string }) {
  const { width } = useEffectiveDeviceSize()
  const { cardW, cardH, gapPx } = getResponsiveVideoCarouselSizes(width)
  const videos = useVideoStore(({ page }) => page?.videos)?.slice(0, SHOWN) ?? []
  const hasFailed = useVideoStore(({ error }) => error !== null)
  const isEmpty = useVideoStore(({ page }) => page?.videos.length === 0)
  const carousel = useCarousel({ count: videos.length, pitch: cardW + GAP, endless: false, peeking: 1 })
  useEffect(() => {
    void loadVideos()
  }, [])

  if (!videos.length && (hasFailed || isEmpty)) return null
  return (
    <View>
      <Text {...heading(2)} style={createTitleStyles(width).sectionTitle}>
        {header}
      </Text>
      <View style={[styles.strip, { minHeight: cardH + TEXT_HEIGHT }]}>
        {videos.length ? (
          <CarouselTrack
            carousel={carousel}
            sideSpace={gapPx}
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
