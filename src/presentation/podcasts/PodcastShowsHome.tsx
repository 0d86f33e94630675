import { useNavigation } from '@react-navigation/native'
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native'
import type { PodcastShow } from '@/domain/entities/podcast'
import OptimizedImage from '@/presentation/atoms/OptimizedImage'
import { PressableLink } from '@/presentation/atoms/PressableLink'
import { heading } from '@/presentation/components/heading'
import { getPathFromState } from '@/presentation/navigation/addresses'
import type { NavigationHandle } from '@/presentation/navigation/HandleNavigate'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, RADIUS, SCREEN_SPACING, SPACING } from '@/presentation/theme/layoutTokens'
import { useType } from '@/presentation/theme/useType'
import { toTitleCase } from './podcastTexts'

/** Every show, two in a row. */
export function PodcastShowsHome({ shows }: { shows: PodcastShow[] }) {
  const navigation = useNavigation<NavigationHandle>()
  const { width, height } = useWindowDimensions()
  const type = useType()
  if (!shows.length) return null
  return (
    <View style={{ paddingHorizontal: width * SCREEN_SPACING.sectionHorizontalPaddingRatio }}>
      <Text {...heading(2)} style={[styles.heading, type(FONT_SIZE.xlAlt)]}>
        Nuestros programas
      </Text>
      <View style={styles.grid}>
        {shows.map((show) => (
          <PressableLink
            key={show._id}
            href={getPathFromState({ routes: [{ name: 'PodcastShowPerfil', params: { showId: show._id } }] })}
            onPress={() => navigation.navigate('PodcastShowPerfil', { show, showId: show._id })}
            style={({ pressed }) => [styles.show, pressed && { opacity: 0.7 }]}
          >
            <OptimizedImage
              source={show.imagen || undefined}
              recyclingKey={show._id}
              style={[styles.cover, { height: height * 0.18 }]}
            />
            <Text style={[styles.title, type(FONT_SIZE.sm)]}>{toTitleCase(show.titulo) || 'Podcast'}</Text>
            {!!show.genero && <Text style={[styles.genre, type(FONT_SIZE.caption)]}>{show.genero}</Text>}
          </PressableLink>
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  heading: { marginVertical: SPACING.lg, fontFamily: FONT_FAMILY.bold, color: colors.black },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: SPACING.lg },
  show: { width: '47%', gap: SPACING.xxs },
  cover: { width: '100%', borderRadius: RADIUS.sm, backgroundColor: colors.grisbase },
  title: { fontFamily: FONT_FAMILY.medium, color: colors.black },
  genre: { fontFamily: FONT_FAMILY.regular, color: colors.gris60 },
})
