import { LinearGradient } from 'expo-linear-gradient'
import { useMemo } from 'react'
import { Pressable, Text, View } from 'react-native'
import useEffectiveDeviceSize from '@/application/layout/useEffectiveDeviceSize'
import { selectFontSizeMultiplier, useFontSizeStore } from '@/application/nota/useFontSizeStore'
import { usePodcastAudio } from '@/application/podcasts/usePodcastAudio'
import { useEpisodeStore } from '@/application/podcasts/useEpisodeStore'
import type { PodcastEpisode, PodcastShow } from '@/domain/entities/podcast'
import MetadataInfo from '@/presentation/atoms/MetadataInfo'
import OptimizedImage from '@/presentation/atoms/OptimizedImage'
import { CarouselTrack } from '@/presentation/components/carousels/CarouselTrack'
import { useCarousel } from '@/presentation/components/carousels/useCarousel'
import { heading } from '@/presentation/components/heading'
import { colors } from '@/presentation/theme/colors'
import { createTitleStyles } from '@/presentation/theme/titleStyles'
import { createPodcastCarrouselStyles } from './podcastCarrouselStyles'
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

export { PodcastCarrousel as default }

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
  const multiplier = useFontSizeStore(selectFontSizeMultiplier)
  const { styles, pitch } = createPodcastCarrouselStyles(width, height, multiplier)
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
        renderItem={(position) => <Card card={cards[position]!} styles={styles} />}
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
  styles: ReturnType<typeof createPodcastCarrouselStyles>['styles']
}

function Card({ card, styles }: CardProps) {
  const { playEpisode } = usePodcastAudio()
  const { titulo, imagen } = card
  const isEpisode = card.type === 'episode'
  const showTitle = isEpisode ? card.showTitle : titulo
  const play = () => {
    const episodes = useEpisodeStore.getState().getEpisodesByShow(showTitle)
    const chosen = isEpisode ? card : episodes[0]
    if (chosen) playEpisode(chosen, episodes)
  }
  const minutes = minutesOf(isEpisode ? card.duracion : 0)

  return (
    <Pressable
      role="button"
      aria-label={
        isEpisode ? `Reproducir episodio: ${titulo}, ${showTitle}` : `Reproducir lo más reciente de ${titulo}`
      }
      onPress={play}
      style={({ pressed }) => [styles.card, styles.item, pressed && styles.pressed]}
    >
      <LinearGradient {...getPodcastGradient(showTitle)} style={styles.fill}>
        {!!imagen && <OptimizedImage source={imagen} recyclingKey={imagen} style={styles.image} />}
        <View style={styles.body}>
          <View style={styles.row}>
            <Text numberOfLines={1} style={styles.show}>
              {toTitleCase(showTitle) || 'Podcast'}
            </Text>
            {!isEpisode && <Text style={styles.badge}>SHOW</Text>}
          </View>
          <Text numberOfLines={isEpisode ? 5 : 3} style={styles.title}>
            {titulo}
          </Text>
          <View style={[styles.row, styles.clip]}>
            {!!minutes && <Text style={styles.small}>{minutes}</Text>}
            <View>
              {!!minutes && <Text style={styles.bar}>|</Text>}
              <MetadataInfo
                displayDate={isoDateOf(timeOf(card))}
                hide
                style={styles.date}
                styleText={styles.small}
                relojColorOverride={colors.white}
              />
            </View>
          </View>
          {!isEpisode && (
            <Text style={styles.small}>{card.episodios === 1 ? '1 episodio' : `${card.episodios} episodios`}</Text>
          )}
        </View>
      </LinearGradient>
    </Pressable>
  )
}
