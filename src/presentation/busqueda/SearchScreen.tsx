import { useEffect, useMemo } from 'react'
import { ActivityIndicator, View } from 'react-native'
import type { RootRouteParams } from '@/domain/entities/routes'
import { useSearchQueryContext } from '@/application/busqueda/SearchQueryProvider'
import { useSearchQueryly } from '@/application/busqueda/useSearchQueryly'
import { ScreenContent } from '@/presentation/components/ScreenContent'
import { ScreenErrorBoundary } from '@/presentation/navigation/SimpleScreenErrorBoundary'
import { toSearchScreenResult } from '@/shared/utils/parsers/parseQuerylyItem'
import { SearchResultsList } from './SearchResultsList'
import { createSearchScreenStyles } from './searchScreenStyles'
import { SearchSuggestions } from './SearchSuggestions'

const styles = createSearchScreenStyles()

/** The results of what the reader typed into the bar above; until there are any, the day's most read. */
export default function SearchScreen({ route }: { route: { params?: RootRouteParams['SearchScreen'] } }) {
  const { query, setQuery } = useSearchQueryContext()
  const { results, loading, error, retry } = useSearchQueryly(query)
  const rows = useMemo(() => results.flatMap((item) => toSearchScreenResult(item) ?? []), [results])
  const initialQuery = route.params?.initialQuery?.trim()

  useEffect(() => {
    // A link brings its search along.
    if (initialQuery) setQuery(initialQuery)
  }, [initialQuery, setQuery])

  return (
    <ScreenContent
      loading={false}
      error={error}
      onRetry={retry}
      errorTitle="No se pudo completar la búsqueda"
      staleBanner={false}
    >
      {error === null && (
        <ScreenErrorBoundary screenName="SearchScreen">
          {rows.length ? (
            <View aria-busy={loading} style={[styles.screen, loading && styles.outdated]}>
              <SearchResultsList
                results={rows}
                ListFooterComponent={loading ? <ActivityIndicator size="small" /> : undefined}
              />
            </View>
          ) : (
            <SearchSuggestions isSearching={loading} hasFoundNothing={query.trim() !== '' && !loading} />
          )}
        </ScreenErrorBoundary>
      )}
    </ScreenContent>
  )
}
