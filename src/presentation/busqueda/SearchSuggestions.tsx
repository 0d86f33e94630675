import { ActivityIndicator, ScrollView, Text, useWindowDimensions } from 'react-native'
import { useHomeCollectionData } from '@/application/portada/useHomeCollectionData'
import { PortadaBox } from '@/presentation/ads/PortadaBox'
import { NotesCarrouselSimplified } from './NotesCarrouselSimplified'
import { VoicesCarrousel } from './VoicesCarrousel'
import { heading } from '@/presentation/components/heading'
import { createTitleStyles } from '@/presentation/theme/titleStyles'
import { COLLECTIONS_HOME_ID } from '@/shared/config/collections'
import { createSearchScreenStyles } from './searchScreenStyles'

interface SearchSuggestionsProps {
  isSearching: boolean
  hasFoundNothing: boolean
}

const styles = createSearchScreenStyles()

/** Notes of the day for a reader who has no results to read. */
export function SearchSuggestions({ isSearching, hasFoundNothing }: SearchSuggestionsProps) {
  const { buscadorNotas, voices, allDataLoaded } = useHomeCollectionData(COLLECTIONS_HOME_ID, {
    enableCarousel: true,
    enableListNotas: true,
  })
  const { width } = useWindowDimensions()

  return (
    <ScrollView style={styles.screen} showsVerticalScrollIndicator={false} keyboardShouldPersistTaps="handled">
      {isSearching && <ActivityIndicator size="small" style={styles.searching} />}
      {hasFoundNothing && (
        <Text role="alert" style={styles.empty}>
          No se encontraron resultados.
        </Text>
      )}
      <Text {...heading(2)} style={createTitleStyles(width).sectionTitle}>
        Lo más hablado de hoy
      </Text>
      <NotesCarrouselSimplified originalData={buscadorNotas} infinite context="carousel" />
      {/* What stands below the notes waits for them, or it would move down under the reader's eyes. */}
      {(buscadorNotas.length > 0 || allDataLoaded) && (
        <>
          <PortadaBox location="home" seccion="home" />
          <VoicesCarrousel data={voices} header="Las voces de hoy" />
        </>
      )}
    </ScrollView>
  )
}
