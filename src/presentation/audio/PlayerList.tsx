import { FlatList, Pressable, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { AudioTrack } from '@/domain/entities/audio'
import { heading } from '@/presentation/components/heading'
import { CloseIcon } from '@/presentation/icons/CloseIcon'
import { PauseIcon, PlayIcon } from '@/presentation/icons/playerIcons'
import { minutesOf } from '@/presentation/podcasts/podcastTexts'
import { colors } from '@/presentation/theme/colors'
import { usePodcastPlayerStyles } from './podcastPlayerStyles'

interface PlayerListProps {
  tracks: AudioTrack[]
  /** The position of the track that is loaded. */
  current: number
  isPodcast: boolean
  onSelect: (track: AudioTrack) => void
  onClose: () => void
}

/** Everything that can be played from here. */
export function PlayerList({ tracks, current, isPodcast, onSelect, onClose }: PlayerListProps) {
  const { top } = useSafeAreaInsets()
  const styles = usePodcastPlayerStyles()

  return (
    <View style={[styles.panel, { paddingTop: top }]}>
      <View style={styles.panelHeader}>
        <Text {...heading(2)} style={styles.panelTitle}>
          {`${isPodcast ? 'Episodios' : 'Audios'} (${tracks.length})`}
        </Text>
        <Pressable
          role="button"
          aria-label={isPodcast ? 'Cerrar lista de episodios' : 'Cerrar lista de audios'}
          onPress={onClose}
          style={styles.panelClose}
        >
          <CloseIcon />
        </Pressable>
      </View>
      <FlatList
        data={tracks}
        keyExtractor={({ id }) => id}
        aria-label={isPodcast ? 'Lista de episodios disponibles' : 'Lista de audios disponibles'}
        renderItem={({ item, index }) => (
          <PlayerEpisodeRow track={item} isCurrent={index === current} onPress={() => onSelect(item)} />
        )}
      />
    </View>
  )
}

interface PlayerEpisodeRowProps {
  track: AudioTrack
  isCurrent: boolean
  onPress: () => void
}

function PlayerEpisodeRow({ track, isCurrent, onPress }: PlayerEpisodeRowProps) {
  const styles = usePodcastPlayerStyles()
  const Icon = isCurrent ? PauseIcon : PlayIcon
  return (
    <Pressable
      role="button"
      aria-selected={isCurrent}
      onPress={onPress}
      style={({ pressed }) => [styles.row, isCurrent && styles.currentRow, pressed && styles.pressed]}
    >
      <View style={styles.rowTexts}>
        <Text numberOfLines={2} style={[styles.rowTitle, isCurrent && styles.currentTitle]}>
          {track.title || 'Audio sin título'}
        </Text>
        <Text style={styles.rowSubtitle}>
          {track.domain === 'podcast' ? minutesOf(track.duration) : track.section || 'Nota'}
        </Text>
      </View>
      <Icon color={isCurrent ? colors.azulTrevandal : colors.gris50} />
    </Pressable>
  )
}
