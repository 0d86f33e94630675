import { Pressable, StyleSheet, Text, View } from 'react-native'
import { selectFontSizeMultiplier, useFontSizeStore } from '@/application/nota/useFontSizeStore'
import { playEpisode } from '@/application/podcasts/playEpisode'
import type { PodcastEpisode, PodcastShow } from '@/domain/entities/podcast'
import OptimizedImage from '@/presentation/atoms/OptimizedImage'
import { PlayIcon } from '@/presentation/icons/playerIcons'
import { colors } from '@/presentation/theme/colors'
import { BORDER_WIDTH, FONT_FAMILY, FONT_SIZE, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'
import { scaleTextStyle } from '@/presentation/theme/textScale'
import { getPodcastBaseColor } from './podcastColors'
import { minutesOf } from './podcastTexts'

/** Plays the episode when it is pressed. */
export function PodcastEpisodeListCard({ episode, show }: { episode: PodcastEpisode; show: PodcastShow }) {
  const textScale = useFontSizeStore(selectFontSizeMultiplier)
  const { titulo, imagen, duracion } = episode
  const color = getPodcastBaseColor(show.titulo)
  return (
    <Pressable
      role="button"
      aria-label={`Reproducir episodio: ${titulo}`}
      onPress={() => playEpisode(episode, show.recientes)}
      style={({ pressed }) => [styles.card, pressed && { opacity: 0.7 }]}
    >
      <OptimizedImage
        source={imagen || undefined}
        recyclingKey={imagen}
        style={[styles.picture, { backgroundColor: color }]}
      />
      <View style={styles.text}>
        <Text numberOfLines={5} style={scaleTextStyle(styles.title, textScale)}>
          {titulo}
        </Text>
        <View style={styles.bar}>
          <Text style={scaleTextStyle(styles.minutes, textScale)}>{minutesOf(duracion)}</Text>
          <View style={[styles.play, { backgroundColor: color }]}>
            <PlayIcon width={18} height={18} color={colors.white} />
          </View>
        </View>
      </View>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: SPACING.sm,
    paddingVertical: SPACING.lg,
    borderBottomWidth: BORDER_WIDTH.hairline,
    borderBottomColor: colors.borderLine,
  },
  picture: { width: 100, height: 100, borderRadius: RADIUS.sm },
  text: { flex: 1, justifyContent: 'space-between', gap: SPACING.xs },
  title: { fontFamily: FONT_FAMILY.medium, fontSize: FONT_SIZE.lg, color: colors.black },
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  minutes: { fontFamily: FONT_FAMILY.medium, fontSize: FONT_SIZE.md, color: colors.gris60 },
  play: { width: 30, height: 30, alignItems: 'center', justifyContent: 'center', borderRadius: 15 },
})
