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

/** The track's picture in a ring that shows how far it is. A podcast's turns while it plays. */
export function Artwork({ track }: { track: AudioTrack | null }) {
  const styles = usePodcastPlayerStyles()
  const isPlaying = useAudio((player) => player.isPlaying)
  const isPodcast = track?.domain === 'podcast'

  return (
    <View style={styles.albumArtFrame}>
      <Ring size={styles.albumArtSize + 24} />
      <View style={styles.albumArtCenter}>
        <Repeating property="rotate" from={0} steps={TURN} isPaused={!isPodcast || !isPlaying} style={styles.albumArt}>
          {track?.artwork ? (
            <OptimizedImage
              source={track.artwork}
              recyclingKey={track.artwork}
              accessibilityLabel={isPodcast ? 'Imagen del episodio' : 'Imagen de la nota'}
              style={styles.albumArt}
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
  const styles = usePodcastPlayerStyles()
  const Icon = isPodcast ? MusicIcon : NewspaperIcon
  return (
    <View
      accessible
      role="img"
      aria-label={isPodcast ? 'Imagen por defecto del podcast' : 'Imagen por defecto de nota'}
      style={styles.placeholder}
    >
      <Icon width={80} height={80} color={colors.white} strokeWidth={1} />
      <Text style={styles.placeholderLetter}>{(title?.trim()[0] ?? (isPodcast ? 'P' : 'N')).toUpperCase()}</Text>
    </View>
  )
}
