/*
 * Draws one row of a notes list as a single pressable surface. The window's width and the look
 * together select the styles, while the note's section, opinionColumna and url decide which screen
 * a press opens. NotaLink takes that target and supplies the press and the address, so nothing
 * here navigates by itself. Being wrapped in memo, a row renders again only for a new note object
 * or variant, or when one of its hooks reports a change.
 */
import { memo } from 'react'
import { Text, useWindowDimensions, View } from 'react-native'
import type { NotaSummary } from '@/domain/entities/nota'
import MetadataInfo from '@/presentation/atoms/MetadataInfo'
import { getNoteTargetScreen } from '@/presentation/navigation/noteTarget'
import { useLook } from '@/presentation/theme/look'
import { Cover } from '../Cover'
import { heading } from '../heading'
import { SMALL_PRINT } from './headline'
import { createNewsListCardStyles } from './newsListCardStyles'
import { NotaLink } from './NotaLink'
import { noteIdOf } from './useNotaLink'

export interface NewsListCardProps {
  note: NotaSummary
  /** Another look than that of the place. */
  variant?: string
}

/** A note in a list: its picture, and beside it section, headline, author and time. */
export const NewsListCard = memo(function NewsListCard({ note, variant }: NewsListCardProps) {
  const { width } = useWindowDimensions()
  // What is handed on to the article and to MetadataInfo is look.variant, not the prop, so a row
  // without a variant still passes on the look it was drawn in.
  const look = useLook(variant)
  const styles = createNewsListCardStyles(width).in(look)
  // The id may carry a list's ending; noteIdOf cuts it at the first "-" before it reaches the
  // params, so "A-1" opens "A".
  const { id, section, opinionColumna, url, headline, credits, displayDate, thumbnailUrl, portadaVideoUrl } = note

  return (
    <NotaLink
      screen={getNoteTargetScreen({ section, opinionColumna, url })}
      params={{ id: noteIdOf(id), variant: look.variant, source: 'NewsListCard' }}
      url={url}
      style={({ pressed }) => [styles.row, pressed && { opacity: 0.8 }]}
    >
      <Cover videoUrl={portadaVideoUrl} source={thumbnailUrl} style={styles.picture} />
      <View style={styles.texts}>
        <Text style={styles.section}>{section}</Text>
        <Text {...heading(3)} numberOfLines={7} style={styles.headline}>
          {headline}
        </Text>
        <MetadataInfo
          credits={credits}
          displayDate={displayDate}
          variant={look.variant}
          context="list"
          containerLines={3}
          fontSizeMultiplier={SMALL_PRINT}
          style={styles.metadata}
          styleText={styles.metadataText}
          relojColorOverride={styles.metadataText.color}
        />
      </View>
    </NotaLink>
  )
})

export default NewsListCard
