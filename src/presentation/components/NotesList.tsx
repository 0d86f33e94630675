import { Text, useWindowDimensions, View } from 'react-native'
import type { NotaSummary } from '@/domain/entities/nota'
import { FONT_SIZE, scaleFont } from '@/presentation/theme/layoutTokens'
import { NewsListCard } from './cards/NewsListCard'
import { heading } from './heading'
import lightStyles, { kestramoStyles } from './notesListStyles'

export interface NotesListProps {
  notes?: NotaSummary[]
  /** "Kestramo" for the premium section's look. */
  variant?: string
  header?: string
  showHeader?: boolean
}

/** A few notes one below the other, under a title. */
export function NotesList({ notes, variant = 'default', header, showHeader = true }: NotesListProps) {
  const { width } = useWindowDimensions()
  const styles = variant === 'Kestramo' ? kestramoStyles : lightStyles
  if (!notes?.length) return <Text style={styles.empty}>No se encontraron notas.</Text>
  return (
    <View style={styles.list}>
      {showHeader && (
        <Text {...heading(2)} style={[styles.title, { fontSize: scaleFont(FONT_SIZE.xxl, width) }]}>
          {header || 'Más noticias'}
        </Text>
      )}
      {notes.map((note) => (
        <NewsListCard key={note.id} note={note} variant={variant} />
      ))}
    </View>
  )
}

export default NotesList
