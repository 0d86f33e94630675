import { useNavigation } from '@react-navigation/native'
import { useMemo } from 'react'
import { Text, View } from 'react-native'
import type { RootRouteParams } from '@/domain/entities/routes'
import { useHeaderNoteConfig } from '@/application/layout/headerNote'
import { useSearchQueryly } from '@/application/busqueda/useSearchQueryly'
import { handleNavigate } from '@/presentation/navigation/HandleNavigate'
import LoadingScreen from '@/presentation/atoms/LoadingScreen'
import NetworkErrorScreen from '@/presentation/atoms/NetworkErrorScreen'
import { SearchResultsList } from '@/presentation/busqueda/SearchResultsList'
import { heading } from '@/presentation/components/heading'
import { isNetworkError } from '@/shared/utils/networkErrors'
import { parseQuerylyItem } from '@/shared/utils/parsers/parseQuerylyItem'
import { createTagsScreenStyles } from './tagsScreenStyles'

const styles = createTagsScreenStyles()

/** What the website has about a topic. */
export default function TagsScreen({ route }: { route: { params?: RootRouteParams['TagScreen'] } }) {
  const text = (route.params?.tag ?? '').replaceAll('-', ' ')
  const navigation = useNavigation()
  const goHome = () => handleNavigate('Home', navigation)
  const { results, loading, error, retry } = useSearchQueryly(text)
  const rows = useMemo(() => results.flatMap((item) => parseQuerylyItem(item) ?? []), [results])

  useHeaderNoteConfig({ onBack: () => (navigation.canGoBack() ? navigation.goBack() : goHome()) })

  if (loading) return <LoadingScreen timeoutSeconds={15} onGoHome={goHome} />
  if (isNetworkError(error)) {
    return (
      <NetworkErrorScreen
        title="Sin conexión a internet"
        subtitle={`No se pudieron cargar los resultados para "${text}". Verifica tu conexión a internet e intenta de nuevo.`}
        onRetry={retry}
      />
    )
  }

  const header = (
    <Text {...heading(1)} style={styles.header}>
      Resultados para: &quot;{text}&quot;
    </Text>
  )
  if (rows.length && !error) {
    return <SearchResultsList results={rows} onEndReachedThreshold={0.5} ListHeaderComponent={header} />
  }
  return (
    <View style={styles.screen}>
      {header}
      <Text role="alert" style={error ? styles.error : styles.empty}>
        {error ? `Error: ${error}` : 'No se encontraron resultados.'}
      </Text>
    </View>
  )
}
