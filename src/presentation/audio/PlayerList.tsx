import { FlatList, Pressable, StyleSheet, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { AudioTrack } from '@/domain/entities/audio'
import { heading } from '@/presentation/components/heading'
import { CloseIcon } from '@/presentation/icons/CloseIcon'
import { PauseIcon, PlayIcon } from '@/presentation/icons/playerIcons'
import { minutesOf } from '@/presentation/podcasts/podcastTexts'
import { colors } from '@/presentation/theme/colors'
import { BORDER_WIDTH, FONT_FAMILY, FONT_SIZE, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'
import { useType } from '@/presentation/theme/useType'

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
  const type = useType()

  return (
    <View style={[styles.panel, { paddingTop: top }]}>
      <View style={styles.header}>
        <Text {...heading(2)} style={[styles.heading, type(FONT_SIZE.lg)]}>
          {`${isPodcast ? 'Episodios' : 'Audios'} (${tracks.length})`}
        </Text>
        <Pressable
          role="button"
          aria-label={isPodcast ? 'Cerrar lista de episodios' : 'Cerrar lista de audios'}
          onPress={onClose}
          style={styles.close}
        >
          <CloseIcon />
        </Pressable>
      </View>
      <FlatList
        data={tracks}
        keyExtractor={({ id }) => id}
        aria-label={isPodcast ? 'Lista de episodios disponibles' : 'Lista de audios disponibles'}
        renderItem={({ item, index }) => {
          const isCurrent = index === current
          const Icon = isCurrent ? PauseIcon : PlayIcon
          return (
            <Pressable
              role="button"
              aria-selected={isCurrent}
              onPress={() => onSelect(item)}
              style={({ pressed }) => [styles.row, isCurrent && styles.current, pressed && { opacity: 0.6 }]}
            >
              <View style={styles.text}>
                <Text
                  numberOfLines={2}
                  style={[styles.title, type(FONT_SIZE.md), isCurrent && { color: colors.azulTrevandal }]}
                >
                  {item.title || 'Audio sin título'}
                </Text>
                <Text style={[styles.detail, type(FONT_SIZE.sm)]}>
                  {isPodcast ? minutesOf(item.duration) : item.section || 'Nota'}
                </Text>
              </View>
              <Icon color={isCurrent ? colors.azulTrevandal : colors.gris50} />
            </Pressable>
          )
        }}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  panel: {
    flex: 1,
    borderTopLeftRadius: RADIUS.pill,
    borderTopRightRadius: RADIUS.pill,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: SPACING.lg,
    borderBottomWidth: BORDER_WIDTH.thin,
    borderBottomColor: colors.borderSutil,
  },
  heading: { flex: 1, fontFamily: FONT_FAMILY.bold, color: colors.textPrimary },
  close: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center' },
  row: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.sm,
    paddingVertical: SPACING.sm,
    paddingHorizontal: SPACING.lg,
    borderBottomWidth: BORDER_WIDTH.thin,
    borderBottomColor: colors.gris05,
  },
  current: { backgroundColor: colors.lightBlue },
  text: { flex: 1, gap: SPACING.xxs },
  title: { fontFamily: FONT_FAMILY.medium, color: colors.textPrimary },
  detail: { fontFamily: FONT_FAMILY.regular, color: colors.gris60 },
})
