import { memo } from 'react'
import { Text, useWindowDimensions, View } from 'react-native'
import type { NotaSummary } from '@/domain/entities/nota'
import MetadataInfo from '@/presentation/atoms/MetadataInfo'
import { getNoteTargetScreen } from '@/presentation/navigation/noteTarget'
import OptimizedImage from '@/presentation/atoms/OptimizedImage'
import { PortadaVideoPlayer } from '@/presentation/video/PortadaVideoPlayer'
import { heading } from '../heading'
import { SMALL_PRINT } from './headline'
import { createNewsListCardStyles } from './newsListCardStyles'
import { NotaLink } from './NotaLink'
import { noteIdOf } from './useNotaLink'

export interface NewsListCardProps {
  note: NotaSummary
  /** "Kestramo" for the premium section's look. */
  variant?: string
}

/** A note in a list: its picture, and beside it section, headline, author and time. */
export const NewsListCard = memo(function NewsListCard({ note, variant = 'default' }: NewsListCardProps) {
  const { width } = useWindowDimensions()
  const sheets = createNewsListCardStyles(width)
  const styles = variant === 'Kestramo' ? sheets.kestramoStyles : sheets.styles
  const { id, section, opinionColumna, url, headline, credits, displayDate, thumbnailUrl, portadaVideoUrl } = note

  return (
    <NotaLink
      screen={getNoteTargetScreen({ section, opinionColumna, url })}
      params={{ id: noteIdOf(id), variant, source: 'NewsListCard' }}
      url={url}
      style={({ pressed }) => [styles.row, pressed && { opacity: 0.8 }]}
    >
      {portadaVideoUrl ? (
        <PortadaVideoPlayer url={portadaVideoUrl} thumbnailUrl={thumbnailUrl} style={styles.picture} />
      ) : thumbnailUrl ? (
        <OptimizedImage source={thumbnailUrl} recyclingKey={id} style={styles.picture} />
      ) : (
        <View style={styles.picture} />
      )}
      <View style={styles.texts}>
        <Text style={styles.section}>{section}</Text>
        <Text {...heading(3)} numberOfLines={7} style={styles.headline}>
          {headline}
        </Text>
        <MetadataInfo
          credits={credits}
          displayDate={displayDate}
          variant={variant}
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
