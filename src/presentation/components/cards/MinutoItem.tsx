import { memo } from 'react'
import { Text, useWindowDimensions, View } from 'react-native'
import type { NotaSummary } from '@/domain/entities/nota'
import { selectFontSizeMultiplier, useFontSizeStore } from '@/application/nota/useFontSizeStore'
import MetadataInfo from '@/presentation/atoms/MetadataInfo'
import { getNoteTargetScreen } from '@/presentation/navigation/noteTarget'
import OptimizedImage from '@/presentation/atoms/OptimizedImage'
import { heading } from '../heading'
import { SMALL_PRINT } from './headline'
import { createMinutoItemStyles } from './minutoItemStyles'
import { NotaLink } from './NotaLink'

/** A note of the running feed: when, and what. */
export const MinutoItem = memo(function MinutoItem({ item }: { item: NotaSummary }) {
  const { width } = useWindowDimensions()
  const multiplier = useFontSizeStore(selectFontSizeMultiplier)
  const styles = createMinutoItemStyles(width, multiplier)
  const { id, section, opinionColumna, url, thumbnailUrl, displayDate, headline } = item
  return (
    <NotaLink
      screen={getNoteTargetScreen({ section, opinionColumna, url })}
      params={{ id, source: 'MinutoItem' }}
      url={url}
      style={({ pressed }) => [styles.row, pressed && { opacity: 0.8 }]}
    >
      <OptimizedImage source={thumbnailUrl} recyclingKey={thumbnailUrl} style={styles.picture} />
      <View style={styles.texts}>
        <MetadataInfo
          section="rojoMinuto"
          displayDate={displayDate}
          containerLines={1}
          fontSizeMultiplier={SMALL_PRINT}
          style={styles.metadata}
          styleText={styles.time}
        />
        <Text {...heading(3)} style={styles.headline}>
          {headline}
        </Text>
      </View>
    </NotaLink>
  )
})
