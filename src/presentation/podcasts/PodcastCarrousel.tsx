import { LinearGradient } from 'expo-linear-gradient'
import { useMemo } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import useEffectiveDeviceSize from '@/application/layout/useEffectiveDeviceSize'
import { playEpisode } from '@/application/podcasts/playEpisode'
import { useEpisodeStore } from '@/application/podcasts/useEpisodeStore'
import type { PodcastEpisode, PodcastShow } from '@/domain/entities/podcast'
import MetadataInfo from '@/presentation/atoms/MetadataInfo'
import OptimizedImage from '@/presentation/atoms/OptimizedImage'
import { CarouselTrack } from '@/presentation/components/carousels/CarouselTrack'
import { useCarousel } from '@/presentation/components/carousels/useCarousel'
import { heading } from '@/presentation/components/heading'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, LETTER_SPACING, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'
import { createTitleStyles } from '@/presentation/theme/titleStyles'
import { useType } from '@/presentation/theme/useType'
import { getResponsivePodcastCarouselSizes } from '@/shared/utils/dimensions/layoutSizes'
import { getPodcastGradient } from './podcastColors'
import { isoDateOf, minutesOf, toTitleCase } from './podcastTexts'

type PodcastCard =
  | (PodcastEpisode & { type: 'episode' })
  /** One that has not said when it changed last is new. */
  | (PodcastShow & { type: 'show'; fechaPublicacion: string })

interface PodcastCarrouselProps {
  data: PodcastEpisode[]
  shows?: PodcastShow[]
  /** After the last card comes the first again. */
  infinite?: boolean
  header?: string
  showHeader?: boolean
  /** Puts the shows that these episodes belong to among them, the newest first. */
  mixContent?: boolean
}

/** One large card at a time. */
export function PodcastCarrousel({
  data,
  shows,
  infinite = true,
  header = 'Últimos Episodios',
  showHeader = true,
  mixContent = false,
}: PodcastCarrouselProps) {
  const { width, height } = useEffectiveDeviceSize()
  const { cardW, cardH, gapPx } = getResponsivePodcastCarouselSizes(width, height)
  const pitch = cardW + 2 * gapPx
  const cards = useMemo(() => cardsOf(data, mixContent ? shows : undefined), [data, shows, mixContent])
  const carousel = useCarousel({ count: cards.length, pitch, endless: infinite, peeking: 1, resetOn: cards })
  if (!cards.length) return null
  return (
    <View>
      {showHeader && (
        <Text {...heading(2)} style={createTitleStyles(width).sectionTitle}>
          {header}
        </Text>
      )}
      <CarouselTrack
        carousel={carousel}
        aria-label={header}
        sideSpace={Math.max(0, (width - pitch) / 2)}
        keyOf={(position) => cards[position]!._id}
        style={styles.track}
        renderItem={(position) => (
          <Card card={cards[position]!} size={{ width: cardW, height: cardH, marginHorizontal: gapPx }} />
        )}
      />
    </View>
  )
}

function cardsOf(episodes: PodcastEpisode[], shows: PodcastShow[] = []): PodcastCard[] {
  const now = new Date().toISOString()
  const titles = new Set(episodes.map(({ showTitle }) => showTitle))
  const cards = [
    ...episodes.map((episode) => ({ ...episode, type: 'episode' as const })),
    ...shows
      .filter(({ titulo }) => titles.has(titulo))
      .map((show) => ({ ...show, type: 'show' as const, fechaPublicacion: show.lastEditedDate || now })),
  ]
  return shows.length ? cards.sort((a, b) => timeOf(b) - timeOf(a)) : cards
}

const timeOf = (card: PodcastCard) =>
  card.type === 'episode' ? card.publishDate.timestamp : Date.parse(card.fechaPublicacion) || 0

interface CardProps {
  card: PodcastCard
  size: { width: number; height: number; marginHorizontal: number }
}

function Card({ card, size }: CardProps) {
  const type = useType()
  const { titulo, imagen } = card
  const isEpisode = card.type === 'episode'
  const showTitle = isEpisode ? card.showTitle : titulo
  const play = () => {
    const episodes = useEpisodeStore.getState().getEpisodesByShow(showTitle)
    const chosen = isEpisode ? card : episodes[0]
    if (chosen) playEpisode(chosen, episodes)
  }
  const minutes = minutesOf(isEpisode ? card.duracion : 0)
  const small = [styles.small, type(FONT_SIZE.sm)]

  return (
    <Pressable
      role="button"
      aria-label={
        isEpisode ? `Reproducir episodio: ${titulo}, ${showTitle}` : `Reproducir lo más reciente de ${titulo}`
      }
      onPress={play}
      style={({ pressed }) => [styles.card, size, pressed && styles.pressed]}
    >
      <LinearGradient {...getPodcastGradient(showTitle)} style={styles.fill}>
        {!!imagen && <OptimizedImage source={imagen} recyclingKey={imagen} style={styles.picture} />}
        <View style={styles.body}>
          <View style={styles.row}>
            <Text numberOfLines={1} style={[small, styles.show]}>
              {toTitleCase(showTitle) || 'Podcast'}
            </Text>
            {!isEpisode && <Text style={styles.badge}>SHOW</Text>}
          </View>
          <Text numberOfLines={isEpisode ? 5 : 3} style={[styles.title, type(FONT_SIZE.xlAlt)]}>
            {titulo}
          </Text>
          <View style={[styles.row, styles.clip]}>
            {!!minutes && <Text style={small}>{minutes}</Text>}
            <View>
              {!!minutes && <Text style={[small, styles.bar]}>|</Text>}
              <MetadataInfo
                displayDate={isoDateOf(timeOf(card))}
                hide
                style={styles.date}
                styleText={small}
                relojColorOverride={colors.white}
              />
            </View>
          </View>
          {!isEpisode && (
            <Text style={small}>{card.episodios === 1 ? '1 episodio' : `${card.episodios} episodios`}</Text>
          )}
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
