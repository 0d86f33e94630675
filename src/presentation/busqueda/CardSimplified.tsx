import { memo } from 'react'
import { Text, useWindowDimensions, View } from 'react-native'
import type { NotaSummary } from '@/domain/entities/nota'
import { selectFontSizeMultiplier, useFontSizeStore } from '@/application/nota/useFontSizeStore'
import MetadataInfo from '@/presentation/atoms/MetadataInfo'
import { getNoteTargetScreen } from '@/presentation/navigation/noteTarget'
import { useLook } from '@/presentation/theme/look'
import { Cover } from '../components/Cover'
import { heading } from '../components/heading'
import { createCardSimplifiedStyles, HEADLINE_LINES } from './cardSimplifiedStyles'
import { NotaLink } from '../components/cards/NotaLink'
import { noteIdOf } from '../components/cards/useNotaLink'

export interface CardSimplifiedProps {
  note: NotaSummary
  variant?: 'default' | 'Kestramo'
  cardWidth?: number
  cardHeight?: number
  context?: string
}

/** A note as the search screen suggests it: picture, section, headline and time. */
const CardSimplified = memo(function CardSimplified({
  note,
  variant,
  cardWidth,
  cardHeight,
  context = 'list',
}: CardSimplifiedProps) {
  const { width, height } = useWindowDimensions()
  const multiplier = useFontSizeStore(selectFontSizeMultiplier)
  const look = useLook(variant)
  const styles = createCardSimplifiedStyles(width, height, multiplier).in(look)

  return (
    <NotaLink
      screen={getNoteTargetScreen(note)}
      params={{ id: noteIdOf(note.id), variant: look.variant, source: 'CardSimplified' }}
      url={note.url}
      style={({ pressed }) => [
        styles.card,
        !!cardWidth && !!cardHeight && { width: cardWidth },
        pressed && { opacity: 0.8 },
      ]}
    >
      {!!(note.portadaVideoUrl || note.thumbnailUrl) && (
        <Cover videoUrl={note.portadaVideoUrl} source={note.thumbnailUrl} style={styles.picture} />
      )}
      <View style={styles.texts}>
        <Text style={styles.section}>{note.section || 'GENERAL'}</Text>
        <Text {...heading(3)} numberOfLines={HEADLINE_LINES} style={styles.headline}>
          {note.headline}
        </Text>
        <MetadataInfo
          displayDate={note.displayDate}
          variant={look.variant}
          context={context}
          containerLines={1}
          styleText={styles.metadata}
          relojColorOverride={look.isDark ? look.accent : undefined}
        />
      </View>
    </NotaLink>
  )
})

export default CardSimplified
