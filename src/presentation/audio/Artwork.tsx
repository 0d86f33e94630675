import { StyleSheet, Text, useWindowDimensions, View } from 'react-native'
import { useAudio } from '@/application/audio/useAudio'
import type { AudioTrack } from '@/domain/entities/audio'
import { Repeating } from '@/platform/animation'
import type { Step } from '@/platform/animation/types'
import OptimizedImage from '@/presentation/atoms/OptimizedImage'
import { MusicIcon, NewspaperIcon } from '@/presentation/icons/playerIcons'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, PODCAST_PLAYER_LAYOUT, SCREEN_HEIGHT_BREAKPOINTS } from '@/presentation/theme/layoutTokens'
import { CircularProgress } from './CircularProgress'

const TURN: Step[] = [[360, 10_000, 'linear']]

/** The track's picture in a ring that shows how far it is. A podcast's turns while it plays. */
export function Artwork({ track }: { track: AudioTrack | null }) {
  const { height } = useWindowDimensions()
  const isPlaying = useAudio((player) => player.isPlaying)
  const isPodcast = track?.domain === 'podcast'
  const { albumArtCompact, albumArtStandard } = PODCAST_PLAYER_LAYOUT
  const size = height < SCREEN_HEIGHT_BREAKPOINTS.compact ? albumArtCompact : albumArtStandard
  const round = { width: size, height: size, borderRadius: size / 2 }

  return (
    <View style={styles.frame}>
      <Ring size={size + 24} />
      <View style={styles.center}>
        <Repeating
          property="rotate"
          from={0}
          steps={TURN}
          isPaused={!isPodcast || !isPlaying}
          style={[styles.picture, round]}
        >
          {track?.artwork ? (
            <OptimizedImage
              source={track.artwork}
              recyclingKey={track.artwork}
              accessibilityLabel={isPodcast ? 'Imagen del episodio' : 'Imagen de la nota'}
              style={round}
            />
          ) : (
            <Placeholder isPodcast={isPodcast} title={track?.title} />
          )}
        </Repeating>
      </View>
    </View>
  )
}

function Ring({ size }: { size: number }) {
  const progress = useAudio((player) => player.progress)
  return <CircularProgress size={size} strokeWidth={5} progress={progress} color={colors.white} />
}

function Placeholder({ isPodcast, title }: { isPodcast: boolean; title?: string }) {
  const Icon = isPodcast ? MusicIcon : NewspaperIcon
  return (
    <View
      accessible
      role="img"
      aria-label={isPodcast ? 'Imagen por defecto del podcast' : 'Imagen por defecto de nota'}
      style={styles.placeholder}
    >
      <Icon width={80} height={80} color={colors.white} strokeWidth={1} />
      <Text style={styles.letter}>{(title?.trim()[0] ?? (isPodcast ? 'P' : 'N')).toUpperCase()}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { alignSelf: 'center' },
  center: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  picture: { overflow: 'hidden', backgroundColor: colors.overlayWhite20 },
  placeholder: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  letter: {
    position: 'absolute',
    right: '22%',
    bottom: '14%',
    fontFamily: FONT_FAMILY.display,
    fontSize: 28,
    color: colors.white,
  },
})
