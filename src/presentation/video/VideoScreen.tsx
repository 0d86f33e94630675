import { useIsFocused } from '@react-navigation/native'
import { FlashList, type FlashListRef } from '@shopify/flash-list'
import { useEffect, useRef, useState } from 'react'
import { ActivityIndicator, Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native'
import { useKeptFresh } from '@/application/common/useKeptFresh'
import { useVideoStore } from '@/application/video/useVideoStore'
import type { VideoEntry } from '@/domain/entities/video'
import { PortadaBox } from '@/presentation/ads/PortadaBox'
import { heading } from '@/presentation/components/heading'
import { PullToRefresh } from '@/presentation/components/PullToRefresh'
import { ScreenContent } from '@/presentation/components/ScreenContent'
import { SvgPlayIcon } from '@/presentation/icons/SvgPlayIcon'
import { ScreenErrorBoundary } from '@/presentation/navigation/SimpleScreenErrorBoundary'
import { useIsCovered } from '@/presentation/overlays/layerStore'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, SCREEN_SPACING, SPACING } from '@/presentation/theme/layoutTokens'
import { useType } from '@/presentation/theme/useType'
import { parseVideoToEntry } from '@/shared/utils/parsers/parseVideos'
import { VideoCard } from './VideoCard'

const dynamicStyles = StyleSheet.create({ card: { alignSelf: 'center', marginVertical: 20 } })
const VIEWABLE = { itemVisiblePercentThreshold: 50, minimumViewTime: 100 }

/** All videos, page by page. */
export default function VideoScreen() {
  const { videos, isLoading, error, lastFetch, fetchVideos, refreshVideos } = useVideoStore()
  useKeptFresh(() => fetchVideos())
  return (
    <ScreenContent
      loading={isLoading || (lastFetch === null && !error)}
      error={error}
      onRetry={refreshVideos}
      failure="No se pudieron cargar los videos."
      staleBanner={false}
      empty={<Videos videos={[]} />}
    >
      {videos.length > 0 && (
        <ScreenErrorBoundary screenName="VideoScreen">
          <Videos videos={videos.map(parseVideoToEntry)} />
        </ScreenErrorBoundary>
      )}
    </ScreenContent>
  )
}

/** Begins at its top on every visit. */
function Videos({ videos }: { videos: VideoEntry[] }) {
  const { width } = useWindowDimensions()
  const isFocused = useIsFocused()
  const isCovered = useIsCovered()
  const refreshVideos = useVideoStore((state) => state.refreshVideos)
  const fetchMoreVideos = useVideoStore((state) => state.fetchMoreVideos)
  const [viewable, setViewable] = useState<string[]>([])
  const list = useRef<FlashListRef<VideoEntry>>(null)
  useEffect(() => {
    if (!isFocused) return
    const frame = requestAnimationFrame(() => list.current?.scrollToOffset({ offset: 0, animated: true }))
    return () => cancelAnimationFrame(frame)
  }, [isFocused])

  // Turning the phone moves the cards under the player, which must not close for that.
  const isActive = ({ id }: VideoEntry) => isCovered || !viewable.length || viewable.includes(id)
  return (
    <View style={styles.screen}>
      <FlashList
        ref={list}
        data={videos}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <VideoCard
            item={item}
            cardWidth={Math.round(width * 0.8)}
            dynamicStyles={dynamicStyles}
            isActive={isActive(item)}
          />
        )}
        viewabilityConfig={VIEWABLE}
        onViewableItemsChanged={({ viewableItems }) => setViewable(viewableItems.map(({ key }) => key))}
        onEndReached={() => void fetchMoreVideos()}
        onEndReachedThreshold={0.5}
        maxItemsInRecyclePool={8}
        accessibilityLabel="Lista vertical de videos"
        accessibilityHint="Desliza verticalmente para navegar por los videos"
        ListHeaderComponent={<Header />}
        ListEmptyComponent={<Empty />}
        ListFooterComponent={<Footer />}
        refreshControl={
          <PullToRefresh
            onRefresh={refreshVideos}
            title="Actualizando videos..."
            accessibilityLabel="Desliza hacia abajo para actualizar la galería de videos"
          />
        }
      />
    </View>
  )
}

function Header() {
  const { width } = useWindowDimensions()
  const type = useType()
  const { sectionHorizontalPaddingRatio, sectionTopPaddingRatio, sectionBottomPaddingRatio } = SCREEN_SPACING
  return (
    <View
      style={[
        styles.header,
        {
          paddingHorizontal: Math.round(width * sectionHorizontalPaddingRatio),
          paddingTop: Math.round(width * sectionTopPaddingRatio),
          paddingBottom: Math.round(width * sectionBottomPaddingRatio),
        },
      ]}
    >
      <SvgPlayIcon width={20} height={20} />
      <Text {...heading(1)} aria-label="Galería de videos de El Trevandal" style={[styles.title, type(FONT_SIZE.xxl)]}>
        Videos
      </Text>
    </View>
  )
}

const Empty = () => (
  <View style={styles.message}>
    <Text aria-label="No hay videos disponibles en este momento" style={styles.messageTitle}>
      📺 No hay videos disponibles
    </Text>
    <Text style={styles.text}>Vuelve más tarde para ver nuevos videos</Text>
  </View>
)

function Footer() {
  const isFetchingMore = useVideoStore((state) => state.isFetchingMore)
  const hasFailed = useVideoStore((state) => state.fetchMoreError !== null)
  const clearFetchMoreError = useVideoStore((state) => state.clearFetchMoreError)
  const fetchMoreVideos = useVideoStore((state) => state.fetchMoreVideos)
  const retry = () => {
    clearFetchMoreError()
    void fetchMoreVideos()
  }
  return (
    <View style={styles.footer}>
      {isFetchingMore && <ActivityIndicator size="small" aria-label="Cargando más videos" />}
      {hasFailed && (
        <View style={styles.message}>
          <Text style={styles.text}>No se pudo cargar más videos</Text>
          <Pressable
            role="button"
            aria-label="Reintentar cargar más videos"
            accessibilityHint="Toca para intentar cargar la siguiente página de videos"
            onPress={retry}
            style={styles.retry}
          >
            <Text style={styles.retryText}>Reintentar</Text>
          </Pressable>
        </View>
      )}
      <PortadaBox location="secciones" position={1} seccion="Videos" />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  header: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xs },
  title: { fontFamily: FONT_FAMILY.display, color: colors.black },
  message: { alignItems: 'center', gap: SPACING.xs, padding: SPACING.xl },
  messageTitle: { fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.lg, color: colors.black, textAlign: 'center' },
  text: { fontFamily: FONT_FAMILY.regular, fontSize: FONT_SIZE.sm, color: colors.gris60, textAlign: 'center' },
  retry: { minHeight: 48, justifyContent: 'center', paddingHorizontal: SPACING.lg },
  retryText: { fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.md, color: colors.azulTrevandal },
  footer: { gap: SPACING.md, paddingBottom: 40 },
})
