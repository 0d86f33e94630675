import { useMemo, type ReactNode } from 'react'
import { ActivityIndicator, ScrollView, Text, useWindowDimensions } from 'react-native'
import { useSearchQueryly } from '@/application/busqueda/useSearchQueryly'
import { SearchResultsList } from '@/presentation/busqueda/SearchResultsList'
import { heading } from '@/presentation/components/heading'
import { PullToRefresh } from '@/presentation/components/PullToRefresh'
import { ScreenContent } from '@/presentation/components/ScreenContent'
import { createTitleStyles } from '@/presentation/theme/titleStyles'
import { parseQuerylyItem } from '@/shared/utils/parsers/parseQuerylyItem'
import { createSectionFallbackStyles } from './sectionFallbackStyles'

interface SectionFallbackProps {
  /** A section's slug, or in search mode the text to search for. */
  section: string
  isSearch?: boolean
  /** Looks whether the section has notes by now. */
  onRefresh?: () => Promise<unknown>
}

const styles = createSectionFallbackStyles()

/** What site search finds for a section that has no notes of its own. */
export function SectionFallback({ section, isSearch = false, onRefresh }: SectionFallbackProps) {
  const { width } = useWindowDimensions()
  const text = isSearch ? section : section.replaceAll('-', ' ')
  const { results, loading, error, retry } = useSearchQueryly(text)
  const rows = useMemo(() => results.flatMap((item) => parseQuerylyItem(item) ?? []), [results])

  const header = (
    <Text {...heading(1)} style={createTitleStyles(width).sectionTitle}>
      {isSearch ? `Resultados para: "${text}"` : text.toUpperCase()}
    </Text>
  )
  const refreshControl = onRefresh && <PullToRefresh onRefresh={onRefresh} title="Actualizando noticias..." />
  const withHeader = (content: ReactNode) => (
    <ScrollView style={styles.screen} refreshControl={refreshControl}>
      {header}
      {content}
    </ScrollView>
  )

  return (
    <ScreenContent
      loading={false}
      error={error}
      onRetry={retry}
      failure={`No se pudieron cargar los resultados para "${text}".`}
      staleBanner={false}
      empty={withHeader(
        <Text role="alert" style={styles.message}>
          No se encontraron resultados.
        </Text>,
      )}
    >
      {loading
        ? withHeader(<ActivityIndicator size="large" style={styles.loading} />)
        : !error &&
          rows.length > 0 && (
            <SearchResultsList
              results={rows}
              onEndReachedThreshold={0.5}
              ListHeaderComponent={header}
              refreshControl={refreshControl}
            />
          )}
    </ScreenContent>
  )
}
