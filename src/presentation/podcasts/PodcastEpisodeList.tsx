import { StyleSheet, Text, View } from 'react-native'
import type { PodcastEpisode } from '@/domain/entities/podcast'
import { heading } from '@/presentation/components/heading'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, SPACING } from '@/presentation/theme/layoutTokens'
import { useType } from '@/presentation/theme/useType'
import { PodcastEpisodeListCard } from './PodcastEpisodeListCard'

interface PodcastEpisodeListProps {
  episodes: PodcastEpisode[]
  header?: string
  showHeader?: boolean
  onEpisodePress?: (episode: PodcastEpisode) => void
}

export function PodcastEpisodeList({ episodes, header, showHeader = true, onEpisodePress }: PodcastEpisodeListProps) {
  const type = useType()
  if (!episodes.length) return <Text style={[styles.empty, type(FONT_SIZE.md)]}>No se encontraron episodios.</Text>
  return (
    <View style={styles.list}>
      {showHeader && (
        <Text {...heading(2)} style={[styles.header, type(FONT_SIZE.xxl)]}>
          {header || 'Episodios recientes'}
        </Text>
      )}
      {episodes.map((episode) => (
        <PodcastEpisodeListCard key={episode._id} episode={episode} onEpisodePress={onEpisodePress} />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  list: { width: '100%', maxWidth: 720, alignSelf: 'center', padding: SPACING.md },
  header: { marginVertical: 30, fontFamily: FONT_FAMILY.display, color: colors.black },
  empty: { marginVertical: SPACING.xxl, fontFamily: FONT_FAMILY.regular, color: colors.gris60, textAlign: 'center' },
})
