import { Text, useWindowDimensions, View } from 'react-native'
import type { NotaSummary } from '@/domain/entities/nota'
import { FONT_SIZE, scaleFont } from '@/presentation/theme/layoutTokens'
import { useLook } from '@/presentation/theme/look'
import { NewsListCard } from './cards/NewsListCard'
import { BlockBoundary } from './BlockBoundary'
import { heading } from './heading'
import { sheets } from './notesListStyles'

export interface NotesListProps {
  notes?: NotaSummary[]
  /** Another look than that of the place. */
  variant?: string
  header?: string
  showHeader?: boolean
}

/** A few notes one below the other, under a title. */
export function NotesList({ notes, variant, header, showHeader = true }: NotesListProps) {
  const { width } = useWindowDimensions()
  const styles = sheets.in(useLook(variant))
  if (!notes?.length) return <Text style={styles.empty}>No se encontraron notas.</Text>
  return (
    <View style={styles.list}>
      {showHeader && (
        <Text {...heading(2)} style={[styles.title, { fontSize: scaleFont(FONT_SIZE.xxl, width) }]}>
          {header || 'Más noticias'}
        </Text>
      )}
      {notes.map((note) => (
        <BlockBoundary key={note.id} name="NewsListCard">
          <NewsListCard note={note} variant={variant} />
        </BlockBoundary>
      ))}
    </View>
  )
}

export default NotesList
