import { useNavigation } from '@react-navigation/native'
import { Text, useWindowDimensions, View } from 'react-native'
import { selectFontSizeMultiplier, useFontSizeStore } from '@/application/nota/useFontSizeStore'
import type { PodcastShow } from '@/domain/entities/podcast'
import OptimizedImage from '@/presentation/atoms/OptimizedImage'
import { PressableLink } from '@/presentation/atoms/PressableLink'
import { heading } from '@/presentation/components/heading'
import { getPathFromState } from '@/presentation/navigation/addresses'
import type { NavigationHandle } from '@/presentation/navigation/HandleNavigate'
import { createPodcastShowsHomeStyles } from './podcastShowsHomeStyles'
import { toTitleCase } from './podcastTexts'

/** Every show, two in a row. */
export function PodcastShowsHome({ shows }: { shows: PodcastShow[] }) {
  const navigation = useNavigation<NavigationHandle>()
  const { width, height } = useWindowDimensions()
  const styles = createPodcastShowsHomeStyles(width, height, useFontSizeStore(selectFontSizeMultiplier))
  if (!shows.length) return null
  return (
    <View style={styles.container}>
      <Text {...heading(2)} style={styles.heading}>
        Nuestros programas
      </Text>
      <View style={styles.grid}>
        {shows.map((show) => (
          <PressableLink
            key={show._id}
            href={getPathFromState({ routes: [{ name: 'PodcastShowPerfil', params: { showId: show._id } }] })}
            onPress={() => navigation.navigate('PodcastShowPerfil', { show, showId: show._id })}
            style={({ pressed }) => [styles.show, pressed && styles.pressed]}
          >
            <OptimizedImage source={show.imagen || undefined} recyclingKey={show._id} style={styles.cover} />
            <Text style={styles.title}>{toTitleCase(show.titulo) || 'Podcast'}</Text>
            {!!show.genero && <Text style={styles.genre}>{show.genero}</Text>}
          </PressableLink>
        ))}
      </View>
    </View>
  )
}
