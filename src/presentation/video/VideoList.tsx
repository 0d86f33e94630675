import { ActivityIndicator, StyleSheet, Text, View } from 'react-native'
import { useKeptFresh } from '@/application/common/useKeptFresh'
import useEffectiveDeviceSize from '@/application/layout/useEffectiveDeviceSize'
import { useVideoStore } from '@/application/video/useVideoStore'
import { heading } from '@/presentation/components/heading'
import { colors } from '@/presentation/theme/colors'
import { FONT_SIZE, SPACING } from '@/presentation/theme/layoutTokens'
import { createTitleStyles } from '@/presentation/theme/titleStyles'
import { useType } from '@/presentation/theme/useType'
import { getResponsiveVideoCarouselSizes } from '@/shared/utils/dimensions/layoutSizes'
import { parseVideoToEntry } from '@/shared/utils/parsers/parseVideos'
import { VideoCarousel } from './VideoCarousel'

const SHOWN = 15

interface VideoListProps {
  header?: string
  openVideosInFullscreen?: boolean
}

/** The latest videos in a row. */
export default function VideoList({ header, openVideosInFullscreen = false }: VideoListProps) {
  const { width } = useEffectiveDeviceSize()
  const { cardH } = getResponsiveVideoCarouselSizes(width)
  // For a title of three lines and the date, so that nothing below moves when the videos arrive.
  const textHeight = 4 * useType()(FONT_SIZE.lg).lineHeight + SPACING.xl
  const held = useVideoStore(({ videos }) => videos)
  const isAwaited = useVideoStore(({ lastFetch, error }) => lastFetch === null && error === null)
  const fetchVideos = useVideoStore((state) => state.fetchVideos)
  useKeptFresh(() => fetchVideos())

  const videos = held.slice(0, SHOWN).map(parseVideoToEntry)
  if (!videos.length && !isAwaited) return null
  return (
    <View>
      {!!header && (
        <Text {...heading(2)} style={createTitleStyles(width).sectionTitle}>
          {header}
        </Text>
      )}
      <View style={[styles.strip, { minHeight: cardH + textHeight }]}>
        {videos.length ? (
          <VideoCarousel videos={videos} label={header} openInFullscreen={openVideosInFullscreen} />
        ) : (
          <ActivityIndicator size="large" color={colors.azulTrevandal} />
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({ strip: { justifyContent: 'center', marginBottom: 32 } })
