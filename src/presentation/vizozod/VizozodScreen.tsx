import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useNavigationTracking } from '@/application/analytics/useNavigationTracking'
import { useSectionMetrics } from '@/application/analytics/useSectionMetrics'
import { useAdSlotConfig } from '@/application/ads/AdSlotProvider'
import { useVizozodData, VIZOZOD_SOURCES } from '@/application/vizozod/useVizozodData'
import { PullToRefresh } from '@/presentation/components/PullToRefresh'
import { ScreenContent } from '@/presentation/components/ScreenContent'
import { ScreenErrorBoundary } from '@/presentation/navigation/ScreenErrorBoundary'
import { colors } from '@/presentation/theme/colors'
import { getNavbarBottomHeight, LAYOUT_HEIGHTS, SPACING } from '@/presentation/theme/layoutTokens'
import { SwipeDownIndicator } from './SwipeDownIndicator'
import { useSwipeHint } from './useSwipeHint'
import { useVizozodFeed } from './useVizozodFeed'
import { VizozodAd } from './VizozodAd'
import { VizozodBottomBanner } from './VizozodBottomBanner'
import { VizozodCard } from './VizozodCard'
import { VizozodPager } from './VizozodPager'

const MIN_PAGE_HEIGHT = 100

/** The newest notes of the whole newspaper, one a page, to swipe through. */
export default function VizozodScreen() {
  const isFocused = useIsFocused()
  const { processedNotes, isLoading, error, refreshAllData } = useVizozodData(VIZOZOD_SOURCES)
  const feed = useVizozodFeed(processedNotes)
  const hint = useSwipeHint()
  // Up to Android 14 the window's height ends above the phone's own buttons, so what there is to fill is measured.
  const [room, setRoom] = useState(0)
  const expected = usePageHeight()
  const pageHeight = Math.max(MIN_PAGE_HEIGHT, room || expected)
  const isSmall = pageHeight < 600

  // The feed has a banner of its own.
  useAdSlotConfig({ screen: 'home', seccion: 'vizozod', enabled: false })

  useNavigationTracking({ screenName: 'VizozodScreen', enableCoordinateTracking: true })
  useSectionMetrics({ sectionId: 'vizozod', sectionName: 'Vizozod' })

  const resume = useEffectEvent(() => feed.resume())
  useEffect(() => {
    if (isFocused) resume()
  }, [isFocused])

  const refresh = async () => {
    await refreshAllData()
    feed.restart()
  }

  return (
    <ScreenErrorBoundary screenName="VizozodScreen">
      <View onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)} style={styles.screen}>
        <ScreenContent
          loading={isLoading}
          error={error}
          onRetry={refresh}
          failure="No se pudieron cargar las noticias."
          staleBanner={false}
          timeoutSeconds={8}
        >
          {feed.items.length > 0 && (
            <VizozodPager
              key={feed.round}
              items={feed.items}
              pageHeight={pageHeight}
              renderPage={(item, place) =>
                'type' in item ? (
                  <VizozodAd ad={item} />
                ) : (
                  <VizozodCard note={item} cardHeight={pageHeight} shouldPlay={isFocused && place === feed.place} />
                )
              }
              onMove={hint.hide}
              onRest={feed.setPlace}
              onEndNear={feed.showMore}
              refreshControl={<PullToRefresh onRefresh={refresh} />}
            />
          )}
        </ScreenContent>
        <View pointerEvents="box-none" style={styles.overEdge}>
          {hint.isShown && feed.items.length > 0 && (
            // On a small page a long headline reaches down to the ad: there the hint stands above it.
            <View pointerEvents="none" style={[styles.hint, isSmall && [styles.raised, { bottom: pageHeight * 0.65 }]]}>
              <SwipeDownIndicator size={isSmall ? 0 : undefined} />
            </View>
          )}
          <VizozodBottomBanner seccion="vizozod" />
        </View>
      </View>
    </ScreenErrorBoundary>
  )
}

/** What the bars leave of the window. */
function usePageHeight() {
  const { height } = useWindowDimensions()
  const { top, bottom } = useSafeAreaInsets()
  return Math.max(MIN_PAGE_HEIGHT, height - top - bottom - LAYOUT_HEIGHTS.header - getNavbarBottomHeight(height))
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.azulTrevandal },
  overEdge: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  hint: { alignItems: 'center', paddingBottom: SPACING.lg },
  raised: { position: 'absolute', left: 0, right: 0, paddingBottom: 0 },
})
