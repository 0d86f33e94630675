import { LinearGradient } from 'expo-linear-gradient'
import { useState } from 'react'
import { Pressable, StyleSheet, Text, useWindowDimensions } from 'react-native'
import { useShallow } from 'zustand/react/shallow'
import { playEpisode } from '@/application/podcasts/playEpisode'
import { useEpisodeStore } from '@/application/podcasts/useEpisodeStore'
import type { PodcastShow } from '@/domain/entities/podcast'
import { Avatar } from '@/presentation/atoms/Avatar'
import { Title } from '@/presentation/atoms/Title'
import { PLACEHOLDER_IMAGE } from '@/presentation/components/cards/placeholderImage'
import { heading } from '@/presentation/components/heading'
import { PlayIcon } from '@/presentation/icons/playerIcons'
import { colors } from '@/presentation/theme/colors'
import { BORDER_WIDTH, FONT_FAMILY, FONT_SIZE, SPACING } from '@/presentation/theme/layoutTokens'
import { useType } from '@/presentation/theme/useType'
import { getPodcastGradient } from './podcastColors'
import { toTitleCase } from './podcastTexts'

/** Longer descriptions open on demand. */
const SHORT = 200

/** Who the show is, and a button that plays its latest episode. */
export function HeroPodcastShow({ show }: { show: PodcastShow }) {
  const { titulo, imagen, genero, descripcion } = show
  const episodes = useEpisodeStore(useShallow(({ getEpisodesByShow }) => getEpisodesByShow(titulo)))
  const { height } = useWindowDimensions()
  const type = useType()
  const [isOpen, setIsOpen] = useState(false)
  const isLong = descripcion.length > SHORT
  const [latest] = episodes
  const label = [styles.label, type(FONT_SIZE.md)]

  return (
    <LinearGradient
      {...getPodcastGradient(titulo)}
      style={[styles.card, { minHeight: isOpen ? undefined : height / 2 }]}
    >
      <Avatar source={imagen || PLACEHOLDER_IMAGE} size={120} style={styles.avatar} />
      <Text {...heading(1)} style={styles.title}>
        <Title style={[styles.title, type(FONT_SIZE.xxxl, 1.2)]}>{titulo}</Title>
      </Text>
      {!!genero && <Text style={[styles.text, type(FONT_SIZE.sm)]}>{toTitleCase(genero)}</Text>}
      {!!descripcion && (
        <Text numberOfLines={isLong && !isOpen ? 4 : undefined} style={[styles.text, type(FONT_SIZE.md, 1.5)]}>
          {descripcion}
        </Text>
      )}
      {isLong && (
        <Pressable role="button" aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={styles.pill}>
          <Text style={label}>{isOpen ? 'Ver menos' : 'Ver más'}</Text>
        </Pressable>
      )}
      <Pressable
        role="button"
        disabled={!latest}
        onPress={() => latest && playEpisode(latest, episodes)}
        style={({ pressed }) => [styles.pill, styles.play, (pressed || !latest) && { opacity: 0.6 }]}
      >
        <PlayIcon color={colors.white} />
        <Text style={label}>{latest ? 'Escuchar recientes' : 'Sin episodios'}</Text>
      </Pressable>
    </LinearGradient>
  )
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.sm,
    paddingVertical: SPACING.xxl,
    paddingHorizontal: SPACING.lg,
    backgroundColor: colors.black,
  },
  avatar: { borderWidth: BORDER_WIDTH.thick, borderColor: colors.white, boxShadow: '0 2px 6px rgba(0, 0, 0, 0.3)' },
  title: { color: colors.white, textAlign: 'center' },
  text: { maxWidth: 640, fontFamily: FONT_FAMILY.regular, color: colors.white, textAlign: 'center' },
  pill: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.xs,
    paddingHorizontal: SPACING.lg,
    borderRadius: 24,
  },
  play: { borderWidth: BORDER_WIDTH.thin, borderColor: colors.blanco80, backgroundColor: colors.overlayWhite20 },
  label: { fontFamily: FONT_FAMILY.bold, color: colors.white },
})
