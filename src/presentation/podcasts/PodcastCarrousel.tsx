import { LinearGradient } from 'expo-linear-gradient'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import useEffectiveDeviceSize from '@/application/layout/useEffectiveDeviceSize'
import { playEpisode } from '@/application/podcasts/playEpisode'
import type { PodcastEpisode, PodcastShow } from '@/domain/entities/podcast'
import MetadataInfo from '@/presentation/atoms/MetadataInfo'
import OptimizedImage from '@/presentation/atoms/OptimizedImage'
import { CarouselTrack } from '@/presentation/components/carousels/CarouselTrack'
import { useCarousel } from '@/presentation/components/carousels/useCarousel'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, LETTER_SPACING, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'
import { useType } from '@/presentation/theme/useType'
import { getResponsivePodcastCarouselSizes } from '@/shared/utils/dimensions/layoutSizes'
import { getPodcastGradient } from './podcastColors'
import { isoDateOf, minutesOf, toTitleCase } from './podcastTexts'

/** An episode, or without one the show itself. */
export interface PodcastCard {
  show: PodcastShow
  episode?: PodcastEpisode
}

/** One large card at a time, without an end to either side. */
export function PodcastCarrousel({ cards }: { cards: PodcastCard[] }) {
  const { width, height } = useEffectiveDeviceSize()
  const { cardW, cardH, gapPx } = getResponsivePodcastCarouselSizes(width, height)
  const pitch = cardW + 2 * gapPx
  const carousel = useCarousel({ count: cards.length, pitch, peeking: 1, resetOn: cards })
  if (!cards.length) return null
  return (
    <CarouselTrack
      carousel={carousel}
      aria-label="Últimos episodios"
      sideSpace={Math.max(0, (width - pitch) / 2)}
      keyOf={(position) => cards[position]!.episode?._id ?? cards[position]!.show._id}
      style={styles.track}
      renderItem={(position) => (
        <Card card={cards[position]!} size={{ width: cardW, height: cardH, marginHorizontal: gapPx }} />
      )}
    />
  )
}

interface CardProps {
  card: PodcastCard
  size: { width: number; height: number; marginHorizontal: number }
}

function Card({ card: { show, episode }, size }: CardProps) {
  const type = useType()
  const { titulo, imagen } = episode ?? show
  const fecha = episode ? episode.publishDate.timestamp : Date.parse(show.lastEditedDate) || 0
  const latest = show.recientes[0]
  const open = () => {
    const chosen = episode ?? latest
    if (chosen) playEpisode(chosen, show.recientes)
  }
  const minutes = minutesOf(episode?.duracion ?? 0)
  const small = [styles.small, type(FONT_SIZE.sm)]

  return (
    <Pressable
      role="button"
      aria-label={
        episode ? `Reproducir episodio: ${titulo}, ${show.titulo}` : `Reproducir lo más reciente de ${titulo}`
      }
      onPress={open}
      disabled={!episode && !latest}
      style={({ pressed }) => [styles.card, size, pressed && styles.pressed]}
    >
      <LinearGradient {...getPodcastGradient(show.titulo)} style={styles.fill}>
        {!!imagen && <OptimizedImage source={imagen} recyclingKey={imagen} style={styles.picture} />}
        <View style={styles.body}>
          <View style={styles.row}>
            <Text numberOfLines={1} style={[small, styles.show]}>
              {toTitleCase(show.titulo) || 'Podcast'}
            </Text>
            {!episode && <Text style={styles.badge}>SHOW</Text>}
          </View>
          <Text numberOfLines={episode ? 5 : 3} style={[styles.title, type(FONT_SIZE.xlAlt)]}>
            {titulo}
          </Text>
          <View style={[styles.row, styles.clip]}>
            {!!minutes && <Text style={small}>{minutes}</Text>}
            <View>
              {!!minutes && <Text style={[small, styles.bar]}>|</Text>}
              <MetadataInfo
                displayDate={isoDateOf(fecha)}
                hide
                style={styles.date}
                styleText={small}
                relojColorOverride={colors.white}
              />
            </View>
          </View>
          {!episode && <Text style={small}>{show.episodios === 1 ? '1 episodio' : `${show.episodios} episodios`}</Text>}
        </View>
      </LinearGradient>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  track: { paddingVertical: SPACING.md },
  card: {
    borderRadius: RADIUS.sm,
    overflow: 'hidden',
    backgroundColor: colors.black,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.2)',
  },
  pressed: { opacity: 0.9 },
  fill: { flex: 1 },
  picture: { flex: 1, width: '100%', minHeight: '40%' },
  body: { gap: SPACING.xs, padding: SPACING.md },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SPACING.xs },
  show: { flexShrink: 1 },
  small: { fontFamily: FONT_FAMILY.medium, color: colors.white },
  clip: { columnGap: SPACING.lg, overflow: 'hidden' },
  // In the room before the date: where the row wraps, that lies outside and is cut off.
  bar: { position: 'absolute', right: '100%', width: SPACING.lg, textAlign: 'center' },
  date: { minHeight: 0, marginTop: 0, marginBottom: 0 },
  badge: {
    paddingHorizontal: SPACING.xs,
    paddingVertical: 2,
    borderRadius: RADIUS.sm,
    overflow: 'hidden',
    backgroundColor: colors.overlayWhite20,
    fontFamily: FONT_FAMILY.bold,
    fontSize: FONT_SIZE.xxs,
    letterSpacing: LETTER_SPACING.uppercase,
    color: colors.white,
  },
  title: { flexShrink: 1, fontFamily: FONT_FAMILY.display, color: colors.white },
})
