import { useMemo } from 'react'
import { Text, View } from 'react-native'
import type { RootRouteParams } from '@/domain/entities/routes'
import { useHeaderNoteConfig } from '@/application/layout/headerNote'
import { useSearchQueryly } from '@/application/busqueda/useSearchQueryly'
import { useGoBack } from '@/presentation/navigation/useGoBack'
import { SearchResultsList } from '@/presentation/busqueda/SearchResultsList'
import { heading } from '@/presentation/components/heading'
import { ScreenContent } from '@/presentation/components/ScreenContent'
import { parseQuerylyItem } from '@/shared/utils/parsers/parseQuerylyItem'
import { createTagsScreenStyles } from './tagsScreenStyles'

const styles = createTagsScreenStyles()

/** What the website has about a topic. */
export default function TagsScreen({ route }: { route: { params?: RootRouteParams['TagScreen'] } }) {
  const text = (route.params?.tag ?? '').replaceAll('-', ' ')
  const goBack = useGoBack()
  const { results, loading, error, retry } = useSearchQueryly(text)
  const rows = useMemo(() => results.flatMap((item) => parseQuerylyItem(item) ?? []), [results])

  useHeaderNoteConfig({ onBack: goBack })

  const header = (
    <Text {...heading(1)} style={styles.header}>
      Resultados para: &quot;{text}&quot;
    </Text>
  )
  return (
    <ScreenContent
      loading={loading}
      error={error}
      onRetry={retry}
      failure={`No se pudieron cargar los resultados para "${text}".`}
      staleBanner={false}
      empty={
        <View style={styles.screen}>
          {header}
          <Text role="alert" style={styles.empty}>
            No se encontraron resultados.
          </Text>
        </View>
      }
    >
      {!loading && !error && rows.length > 0 && (
        <SearchResultsList results={rows} onEndReachedThreshold={0.5} ListHeaderComponent={header} />
      )}
    </ScreenContent>
  )
}
