import { useWindowDimensions, View } from 'react-native'
import type { NotaSummary } from '@/domain/entities/nota'
import { selectFontSizeMultiplier, useFontSizeStore } from '@/application/nota/useFontSizeStore'
import { BlockBoundary } from '@/presentation/components/BlockBoundary'
import { FotoCard } from './FotoCard'
import { createFotosListStyles } from './fotosStyles'

/** The photo galleries as large pictures. */
export function FotosList({ notes }: { notes: NotaSummary[] }) {
  const { width } = useWindowDimensions()
  const styles = createFotosListStyles(width, useFontSizeStore(selectFontSizeMultiplier))
  return (
    <View
      role="list"
      aria-label={`Lista de ${notes.length} fotogalerías`}
      accessibilityHint="Desliza para ver más fotogalerías"
      style={styles.list}
    >
      {notes.map((note) => (
        <BlockBoundary key={note.id} name="FotoCard">
          <View role="listitem">
            <FotoCard note={note} styles={styles} />
          </View>
        </BlockBoundary>
      ))}
    </View>
  )
}
