import { useMemo } from 'react'
import { ActivityIndicator, ScrollView, Text, useWindowDimensions } from 'react-native'
import { useSearchQueryly } from '@/application/busqueda/useSearchQueryly'
import { SearchResultsList } from '@/presentation/busqueda/SearchResultsList'
import { heading } from '@/presentation/components/heading'
import { createTitleStyles } from '@/presentation/theme/titleStyles'
import { parseQuerylyItem } from '@/shared/utils/parsers/parseQuerylyItem'
import { createSectionFallbackStyles } from './sectionFallbackStyles'

interface SectionFallbackProps {
  /** A section's slug, or in search mode the text to search for. */
  section: string
  isSearch?: boolean
}

const styles = createSectionFallbackStyles()

/** What site search finds for a section that has no notes of its own. */
export function SectionFallback({ section, isSearch = false }: SectionFallbackProps) {
  const { width } = useWindowDimensions()
  const text = isSearch ? section : section.replaceAll('-', ' ')
  const { results, loading, error } = useSearchQueryly(text)
  const rows = useMemo(() => results.flatMap((item) => parseQuerylyItem(item) ?? []), [results])

  const header = (
    <Text {...heading(1)} style={createTitleStyles(width).sectionTitle}>
      {isSearch ? `Resultados para: "${text}"` : text.toUpperCase()}
    </Text>
  )

  if (rows.length && !loading && !error) {
    return <SearchResultsList results={rows} onEndReachedThreshold={0.5} ListHeaderComponent={header} />
  }
  return (
    <ScrollView style={styles.screen}>
      {header}
      {loading ? (
        <ActivityIndicator size="large" style={styles.loading} />
      ) : (
        <Text role="alert" style={styles.message}>
          {error ? `Error: ${error}` : 'No se encontraron resultados.'}
        </Text>
      )}
    </ScrollView>
  )
}
