import { Text, View } from 'react-native'
import { useAudio } from '@/application/audio/useAudio'
import type { AudioTrack } from '@/domain/entities/audio'
import { Repeating } from '@/platform/animation'
import type { Step } from '@/platform/animation/types'
import OptimizedImage from '@/presentation/atoms/OptimizedImage'
import { MusicIcon, NewspaperIcon } from '@/presentation/icons/playerIcons'
import { colors } from '@/presentation/theme/colors'
import { CircularProgress } from './CircularProgress'
import { usePodcastPlayerStyles } from './podcastPlayerStyles'

const TURN: Step[] = [[360, 10_000, 'linear']]

const RING_SPACE = 24
const SMALLEST = 40

interface ArtworkProps {
  track: AudioTrack | null
  /** The height that is left for it and its ring. */
  room: number
}

/** The track's picture in a ring that shows how far it is. A podcast's turns while it plays. */
export function Artwork({ track, room }: ArtworkProps) {
  const styles = usePodcastPlayerStyles()
  const size = Math.max(SMALLEST, Math.min(styles.albumArtSize, room - RING_SPACE))
  const picture = [styles.albumArt, { width: size, height: size, borderRadius: size / 2 }]
  const isPlaying = useAudio((player) => player.isPlaying)
  const isPodcast = track?.domain === 'podcast'

  return (
    <View style={styles.albumArtFrame}>
      <Ring size={size + RING_SPACE} />
      <View style={styles.albumArtCenter}>
        <Repeating property="rotate" from={0} steps={TURN} isPaused={!isPodcast || !isPlaying} style={picture}>
          {track?.artwork ? (
            <OptimizedImage
              source={track.artwork}
              recyclingKey={track.artwork}
              accessibilityLabel={isPodcast ? 'Imagen del episodio' : 'Imagen de la nota'}
              style={picture}
            />
          ) : (
            <Placeholder isPodcast={isPodcast} title={track?.title} size={size} />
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

function Placeholder({ isPodcast, title, size }: { isPodcast: boolean; title?: string; size: number }) {
  const styles = usePodcastPlayerStyles()
  const Icon = isPodcast ? MusicIcon : NewspaperIcon
  const iconSize = Math.min(80, size * 0.57)
  return (
    <View
      accessible
      role="img"
      aria-label={isPodcast ? 'Imagen por defecto del podcast' : 'Imagen por defecto de nota'}
      style={styles.placeholder}
    >
      <Icon width={iconSize} height={iconSize} color={colors.white} strokeWidth={1} />
      <Text style={[styles.placeholderLetter, { fontSize: Math.min(28, size / 5) }]}>
        {(title?.trim()[0] ?? (isPodcast ? 'P' : 'N')).toUpperCase()}
      </Text>
    </View>
  )
}
