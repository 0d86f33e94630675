import { LinearGradient } from 'expo-linear-gradient'
import { useState } from 'react'
import { Pressable, Text, useWindowDimensions } from 'react-native'
import { useShallow } from 'zustand/react/shallow'
import { selectFontSizeMultiplier, useFontSizeStore } from '@/application/nota/useFontSizeStore'
import { usePodcastAudio } from '@/application/podcasts/usePodcastAudio'
import { useEpisodeStore } from '@/application/podcasts/useEpisodeStore'
import type { PodcastShow } from '@/domain/entities/podcast'
import { Avatar } from '@/presentation/atoms/Avatar'
import { Title } from '@/presentation/atoms/Title'
import { PLACEHOLDER_IMAGE } from '@/presentation/components/cards/placeholderImage'
import { heading } from '@/presentation/components/heading'
import { PlayIcon } from '@/presentation/icons/playerIcons'
import { colors } from '@/presentation/theme/colors'
import { createHeroPodcastShowStyles } from './heroPodcastShowStyles'
import { getPodcastGradient } from './podcastColors'
import { toTitleCase } from './podcastTexts'

/** Longer descriptions open on demand. */
const SHORT = 200

/** Who the show is, and a button that plays its latest episode. */
export function HeroPodcastShow({ show }: { show: PodcastShow }) {
  const { titulo, imagen, genero, descripcion } = show
  const { playEpisode } = usePodcastAudio()
  const episodes = useEpisodeStore(useShallow(({ getEpisodesByShow }) => getEpisodesByShow(titulo)))
  const { width, height } = useWindowDimensions()
  const styles = createHeroPodcastShowStyles(width, height, useFontSizeStore(selectFontSizeMultiplier))
  const [isOpen, setIsOpen] = useState(false)
  const isLong = descripcion.length > SHORT
  const [latest] = episodes

  return (
    <LinearGradient {...getPodcastGradient(titulo)} style={[styles.card, isOpen && styles.open]}>
      <Avatar source={imagen || PLACEHOLDER_IMAGE} size={120} style={styles.avatar} />
      <Text {...heading(1)} style={styles.title}>
        <Title style={styles.title}>{titulo}</Title>
      </Text>
      {!!genero && <Text style={styles.genre}>{toTitleCase(genero)}</Text>}
      {!!descripcion && (
        <Text numberOfLines={isLong && !isOpen ? 4 : undefined} style={styles.description}>
          {descripcion}
        </Text>
      )}
      {isLong && (
        <Pressable role="button" aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={styles.pill}>
          <Text style={styles.label}>{isOpen ? 'Ver menos' : 'Ver más'}</Text>
        </Pressable>
      )}
      <Pressable
        role="button"
        disabled={!latest}
        onPress={() => latest && playEpisode(latest, episodes)}
        style={({ pressed }) => [styles.pill, styles.play, (pressed || !latest) && styles.dimmed]}
      >
        <PlayIcon color={colors.white} />
        <Text style={styles.label}>{latest ? 'Escuchar recientes' : 'Sin episodios'}</Text>
      </Pressable>
    </LinearGradient>
  )
}
