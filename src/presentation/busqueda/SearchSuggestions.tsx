import { ActivityIndicator, ScrollView, Text, useWindowDimensions } from 'react-native'
import { useHomeCollectionData } from '@/application/hooks/useHomeCollectionData'
import { useKestramoStore } from '@/application/stores/useKestramoStore'
import { Title } from '@/presentation/atoms/Title'
import { NotesCarrouselSimplified } from '@/presentation/components/carousels/NotesCarrouselSimplified'
import { VoicesCarrousel } from '@/presentation/components/carousels/VoicesCarrousel'
import { COLLECTIONS_HOME_ID } from '@/shared/config/collections'
import { createSearchScreenStyles } from './searchScreenStyles'

interface SearchSuggestionsProps {
  isSearching: boolean
  hasFoundNothing: boolean
}

/** Notes of the day for a reader who has no results to read. */
export function SearchSuggestions({ isSearching, hasFoundNothing }: SearchSuggestionsProps) {
  const { buscadorNotas, voices } = useHomeCollectionData(COLLECTIONS_HOME_ID, {
    enableCarousel: true,
    enableListNotas: true,
  })
  const styles = createSearchScreenStyles(useWindowDimensions().width)
  const variant = useKestramoStore((state) => state.isInKestramo) ? 'Kestramo' : 'default'

  return (
    <ScrollView style={styles.screen} showsVerticalScrollIndicator={false} keyboardShouldPersistTaps="handled">
      {isSearching && <ActivityIndicator size="small" style={styles.searching} />}
      {hasFoundNothing && (
        <Text role="alert" style={styles.empty}>
          No se encontraron resultados.
        </Text>
      )}
      <Title style={styles.title}>Lo más hablado de hoy</Title>
      <NotesCarrouselSimplified originalData={buscadorNotas} infinite variant={variant} context="carousel" />
      <VoicesCarrousel data={voices} header="Las voces de hoy" />
    </ScrollView>
  )
}
