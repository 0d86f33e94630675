import { useNavigation } from '@react-navigation/native'
import { FlashList } from '@shopify/flash-list'
import { useQueryClient } from '@tanstack/react-query'
import type { ReactElement } from 'react'
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native'
import { hasNotaDetailCached, prefetchNotaQuery } from '@/application/nota/useNotaQuery'
import type { SearchResultItem } from '@/domain/entities/busqueda'
import { openUrl } from '@/platform/openUrl'
import { PortadaBox } from '@/presentation/ads/PortadaBox'
import { NewsItemCard } from '@/presentation/busqueda/NewsItemCard'
import { handleNavigate } from '@/presentation/navigation/HandleNavigate'
import { getNoteTargetScreen } from '@/presentation/navigation/noteTarget'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, LINE_HEIGHT, SPACING } from '@/presentation/theme/layoutTokens'
import { useDeviceCategory } from '@/presentation/theme/useDeviceCategory'
import { log } from '@/shared/lib/log'
import { extractUrlPath } from '@/shared/utils/notaUrlPath'

interface MundialNoticiasListProps {
  results: SearchResultItem[]
  loading: boolean
  error: string | null
  /** Scrolls with the news, and stays whatever becomes of them. */
  ListHeaderComponent: ReactElement
}

const AD = 'mundial-ad-portada'
const NEWS_BEFORE_AD = 3

type Entry = SearchResultItem | typeof AD

const withAd = (results: SearchResultItem[]): Entry[] =>
  results.length > NEWS_BEFORE_AD
    ? [...results.slice(0, NEWS_BEFORE_AD), AD, ...results.slice(NEWS_BEFORE_AD)]
    : results

/** The newspaper's articles on the World Cup, below what the caller puts first. */
export function MundialNoticiasList({ results, loading, error, ListHeaderComponent }: MundialNoticiasListProps) {
  const { isTablet } = useDeviceCategory()
  const open = useOpenNews()

  return (
    <FlashList
      data={withAd(results)}
      keyExtractor={(entry) => (entry === AD ? AD : entry.url)}
      getItemType={(entry) => (entry === AD ? 'ad' : 'news')}
      renderItem={({ item }) =>
        item === AD ? (
          <View style={styles.ad}>
            <PortadaBox location="home" seccion="home" />
          </View>
        ) : (
          <View style={isTablet ? styles.tabletNews : styles.news}>
            <NewsItemCard
              title={item.title}
              imageUrl={item.image}
              pubdate={item.pubdate}
              href={item.url}
              onPress={() => open(item.url)}
            />
          </View>
        )
      }
      keyboardShouldPersistTaps="always"
      contentContainerStyle={isTablet ? styles.tabletContent : styles.content}
      ListHeaderComponent={ListHeaderComponent}
      ListEmptyComponent={<NoNews loading={loading} error={error} />}
    />
  )
}

function NoNews({ loading, error }: { loading: boolean; error: string | null }) {
  if (loading) return <ActivityIndicator color={colors.azulTrevandal} style={styles.spinner} />
  return (
    <Text role={error ? 'alert' : undefined} style={[styles.message, error !== null && styles.error]}>
      {error
        ? 'No pudimos cargar noticias del Mundial. Intenta de nuevo más tarde.'
        : 'Aún no hay noticias del Mundial.'}
    </Text>
  )
}

function useOpenNews() {
  const navigation = useNavigation()
  const client = useQueryClient()

  return (url: string) => {
    const urlPath = extractUrlPath(url)
    if (!urlPath) {
      openUrl.open(url).catch((error: unknown) => log.warn('Failed to open Mundial news URL:', error))
      return
    }
    // An ad may come before the article; meanwhile it is on its way.
    if (!hasNotaDetailCached(client, { urlPath })) {
      prefetchNotaQuery(client, { urlPath }).catch((error: unknown) =>
        log.warn('[MundialNoticiasList] prefetch before navigation failed', { urlPath, error }),
      )
    }
    handleNavigate(getNoteTargetScreen(null, urlPath), navigation, { urlPath, source: 'MundialNoticiasList' })
  }
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: SPACING.md, paddingBottom: SPACING.xxl },
  tabletContent: { paddingHorizontal: SPACING.lg, paddingBottom: SPACING.xxl },
  // A card brings its own margins.
  news: { marginHorizontal: -SPACING.md },
  tabletNews: { marginHorizontal: -SPACING.lg },
  ad: { width: '100%', backgroundColor: colors.gris05 },
  spinner: { marginVertical: SPACING.xxxl },
  error: { color: colors.dangerDark },
  message: {
    margin: SPACING.xl,
    color: colors.gris60,
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.sm,
    lineHeight: LINE_HEIGHT.relaxed,
    textAlign: 'center',
  },
})
