import { useNavigation } from '@react-navigation/native'
import { FlashList, type ViewToken } from '@shopify/flash-list'
import type { ReactElement } from 'react'
import { ActivityIndicator, StyleSheet, Text, View, type RefreshControlProps } from 'react-native'
import type { SearchResultItem } from '@/domain/entities/busqueda'
import { useResultsPrefetch } from '@/application/busqueda/useResultsPrefetch'
import { openUrl } from '@/platform/openUrl'
import { PortadaBox } from '@/presentation/ads/PortadaBox'
import { handleNavigate } from '@/presentation/navigation/HandleNavigate'
import { getNoteTargetScreen } from '@/presentation/navigation/noteTarget'
import { BlockBoundary } from '@/presentation/components/BlockBoundary'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, SPACING } from '@/presentation/theme/layoutTokens'
import { log } from '@/shared/lib/log'
import { extractUrlPath } from '@/shared/utils/notaUrlPath'
import { NewsItemCard } from './NewsItemCard'

interface SearchResultsListProps {
  results: SearchResultItem[]
  onEndReached?: () => void
  /** In lengths of the screen. */
  onEndReachedThreshold?: number
  ListHeaderComponent?: ReactElement
  ListFooterComponent?: ReactElement
  refreshControl?: ReactElement<RefreshControlProps>
}

/** In points beyond the screen's edges: each row that is drawn asks for its article. */
const DRAW_DISTANCE = 500
const ROWS_AROUND = 8
const AROUND_BUDGET_MS = 600
const LAST_ROWS = 29
const LAST_BUDGET_MS = 800

/** What a search found, with the articles behind it on their way. */
export function SearchResultsList({
  results,
  onEndReached,
  onEndReachedThreshold,
  ListHeaderComponent,
  ListFooterComponent,
  refreshControl,
}: SearchResultsListProps) {
  const navigation = useNavigation()
  const { isReady, prefetchRows } = useResultsPrefetch(results)

  const open = (url: string) => {
    const urlPath = extractUrlPath(url)
    if (urlPath) {
      handleNavigate(getNoteTargetScreen(null, urlPath), navigation, { urlPath, source: 'SearchResultsList' })
    } else if (url) {
      openUrl.open(url).catch((error: unknown) => log.warn('Failed to open search result URL:', error))
    }
  }

  const prefetchAround = (visible: ViewToken<SearchResultItem>[]) => {
    const rows = visible.flatMap(({ index }) => index ?? [])
    if (rows.length) {
      void prefetchRows(Math.min(...rows) - ROWS_AROUND, Math.max(...rows) + ROWS_AROUND, AROUND_BUDGET_MS)
    }
  }

  const prefetchLast = () => {
    void prefetchRows(results.length - LAST_ROWS, results.length - 1, LAST_BUDGET_MS)
    onEndReached?.()
  }

  if (!isReady) {
    return (
      <View style={styles.loading}>
        <ActivityIndicator size="large" color={colors.azulTrevandal} />
        <Text style={styles.loadingText}>Cargando detalles…</Text>
      </View>
    )
  }
  return (
    <FlashList
      data={results}
      keyExtractor={({ url }, index) => url || String(index)}
      renderItem={({ item: { title, image, pubdate, url } }) => (
        <BlockBoundary name="NewsItemCard">
          <NewsItemCard title={title} imageUrl={image} pubdate={pubdate} href={url} onPress={() => open(url)} />
        </BlockBoundary>
      )}
      drawDistance={DRAW_DISTANCE}
      maxItemsInRecyclePool={8}
      keyboardShouldPersistTaps="always"
      onViewableItemsChanged={({ viewableItems }) => prefetchAround(viewableItems)}
      viewabilityConfig={VISIBLE}
      onEndReached={prefetchLast}
      onEndReachedThreshold={onEndReachedThreshold}
      ListHeaderComponent={
        <>
          {ListHeaderComponent}
          <PortadaBox location="home" seccion="home" />
        </>
      }
      ListFooterComponent={ListFooterComponent}
      refreshControl={refreshControl}
    />
  )
}

const VISIBLE = { itemVisiblePercentThreshold: 35, minimumViewTime: 100 }

const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SPACING.sm, backgroundColor: colors.white },
  loadingText: { color: colors.textSecondary, fontFamily: FONT_FAMILY.regular, fontSize: FONT_SIZE.md },
})
