import { Pressable, StyleSheet, Text, View } from 'react-native'
import { selectFontSizeMultiplier, useFontSizeStore } from '@/application/nota/useFontSizeStore'
import { usePodcastAudio } from '@/application/podcasts/usePodcastAudio'
import type { PodcastEpisode } from '@/domain/entities/podcast'
import OptimizedImage from '@/presentation/atoms/OptimizedImage'
import { PlayIcon } from '@/presentation/icons/playerIcons'
import { colors } from '@/presentation/theme/colors'
import { BORDER_WIDTH, FONT_FAMILY, FONT_SIZE, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'
import { scaleTextStyle } from '@/presentation/theme/textScale'
import { getPodcastBaseColor } from './podcastColors'
import { minutesOf } from './podcastTexts'

const LAYOUT_CONSTANTS = { IMAGE_WIDTH: 100, CONTENT_GAP: 12 }

interface PodcastEpisodeListCardProps {
  episode: PodcastEpisode
  /** Without it, a press plays this episode alone. */
  onEpisodePress?: (episode: PodcastEpisode) => void
}

export function PodcastEpisodeListCard({ episode, onEpisodePress }: PodcastEpisodeListCardProps) {
  const { playEpisode } = usePodcastAudio()
  const textScale = useFontSizeStore(selectFontSizeMultiplier)
  const { titulo, imagen, duracion, showTitle } = episode
  const color = getPodcastBaseColor(showTitle)
  return (
    <Pressable
      role="button"
      aria-label={`Reproducir episodio: ${titulo}`}
      onPress={() => (onEpisodePress ? onEpisodePress(episode) : playEpisode(episode, [episode]))}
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
    gap: LAYOUT_CONSTANTS.CONTENT_GAP,
    paddingVertical: SPACING.lg,
    borderBottomWidth: BORDER_WIDTH.hairline,
    borderBottomColor: colors.borderLine,
  },
  picture: { width: LAYOUT_CONSTANTS.IMAGE_WIDTH, height: LAYOUT_CONSTANTS.IMAGE_WIDTH, borderRadius: RADIUS.sm },
  text: { flex: 1, justifyContent: 'space-between', gap: SPACING.xs },
  title: { fontFamily: FONT_FAMILY.medium, fontSize: FONT_SIZE.lg, color: colors.black },
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  minutes: { fontFamily: FONT_FAMILY.medium, fontSize: FONT_SIZE.md, color: colors.gris60 },
  play: { width: 30, height: 30, alignItems: 'center', justifyContent: 'center', borderRadius: 15 },
})
