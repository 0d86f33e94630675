import { LinearGradient } from 'expo-linear-gradient'
import { useState, type ComponentType } from 'react'
import { ActivityIndicator, Pressable, ScrollView, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { isOn, useAudio } from '@/application/audio/useAudio'
import type { AudioTrack } from '@/domain/entities/audio'
import { share } from '@/platform/share'
import { Layer } from '@/presentation/overlays/Layer'
import { heading } from '@/presentation/components/heading'
import type { IconProps } from '@/presentation/icons/LineIcon'
import {
  ChevronDownIcon,
  FastForwardIcon,
  ListIcon,
  NextIcon,
  PauseIcon,
  PlayIcon,
  PreviousIcon,
  RepeatIcon,
  RewindIcon,
  ShuffleIcon,
} from '@/presentation/icons/playerIcons'
import { ShareIcon } from '@/presentation/icons/ShareIcon'
import { NavbarBottom } from '@/presentation/layout/bottombar/NavbarBottom'
import { ScreenErrorBoundary } from '@/presentation/navigation/SimpleScreenErrorBoundary'
import { getPodcastGradient } from '@/presentation/podcasts/podcastColors'
import { colors } from '@/presentation/theme/colors'
import { AUDIO_CONFIG } from '@/shared/config/audio'
import { Artwork } from './Artwork'
import { AudioTopBanner } from './AudioTopBanner'
import { PlayerList } from './PlayerList'
import { PLAYER_TOP_SPACE, usePodcastPlayerStyles } from './podcastPlayerStyles'
import { SeekBar } from './SeekBar'
import { useGoOn, usePlayerQueue } from './usePlayerQueue'

const RATES: readonly number[] = AUDIO_CONFIG.PLAYBACK_RATES

interface AudioPlayerContentProps {
  onClose: () => void
  /** Over the app, it covers the ad and the bar that a screen has around it. */
  isModal?: boolean
}

/** Everything there is to do with the track that is loaded. */
export function AudioPlayerContent({ onClose, isModal = false }: AudioPlayerContentProps) {
  return (
    <>
      {isModal && <AudioTopBanner />}
      <ScreenErrorBoundary screenName="AudioPlayerContent">
        <Player onClose={onClose} />
      </ScreenErrorBoundary>
      {isModal && <NavbarBottom onPress={onClose} />}
    </>
  )
}

function Player({ onClose }: { onClose: () => void }) {
  const { top } = useSafeAreaInsets()
  const styles = usePodcastPlayerStyles()
  const { track, tracks, position, start, move } = usePlayerQueue()
  const [isListOpen, setIsListOpen] = useState(false)
  const [height, setHeight] = useState(Infinity)
  const [textsHeight, setTextsHeight] = useState(0)
  useGoOn(() => move(1))

  const isPodcast = track?.domain === 'podcast'
  const hasMore = tracks.length > 1
  const { title, subtitle } = wordsOf(track)

  return (
    <LinearGradient {...getPodcastGradient(track?.showTitle)} style={styles.player}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        bounces={false}
        overScrollMode="never"
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={styles.scroll}
        contentContainerStyle={[styles.content, { paddingTop: top }]}
      >
        <View style={styles.header}>
          <Control label="Cerrar reproductor" icon={ChevronDownIcon} size={28} onPress={onClose} />
          {hasMore && (
            <Control
              label={isPodcast ? 'Lista de episodios' : 'Lista de audios'}
              icon={ListIcon}
              onPress={() => setIsListOpen(true)}
            />
          )}
        </View>

        <View style={styles.about}>
          {/* On a low screen it makes way for a long title. */}
          <Artwork track={track} room={height - top - PLAYER_TOP_SPACE - textsHeight} />
          <View style={styles.texts} onLayout={({ nativeEvent }) => setTextsHeight(nativeEvent.layout.height)}>
            <Text {...heading(1)} numberOfLines={4} aria-label={`Título: ${title}`} style={styles.title}>
              {title}
            </Text>
            <Text
              numberOfLines={1}
              aria-label={`${isPodcast ? 'Programa' : 'Sección'}: ${subtitle}`}
              style={styles.subtitle}
            >
              {subtitle}
            </Text>
            {hasMore && (
              <Text aria-live="polite" style={styles.position}>
                {`${position + 1}/${tracks.length}`}
              </Text>
            )}
          </View>
        </View>
      </ScrollView>

      {/* Always within reach, however long the title is. */}
      <View style={styles.foot}>
        <Failure />
        <SeekBar />

        <View style={styles.controls}>
          <Control
            label={isPodcast ? 'Episodio anterior' : 'Audio anterior'}
            icon={PreviousIcon}
            disabled={!hasMore}
            onPress={() => move(-1)}
          />
          <Control
            label="Retroceder 10 segundos"
            icon={RewindIcon}
            onPress={() => useAudio.getState().skipBackward()}
          />
          <PlayPause />
          <Control
            label="Adelantar 10 segundos"
            icon={FastForwardIcon}
            onPress={() => useAudio.getState().skipForward()}
          />
          <Control
            label={isPodcast ? 'Siguiente episodio' : 'Siguiente audio'}
            icon={NextIcon}
            disabled={!hasMore}
            onPress={() => move(1)}
          />
        </View>
        <Habits onShare={() => shareTrack(track)} />
      </View>

      <Layer name="player" label="Lista" animation="slide" visible={isListOpen} onClose={() => setIsListOpen(false)}>
        <PlayerList
          tracks={tracks}
          current={position}
          isPodcast={isPodcast}
          onClose={() => setIsListOpen(false)}
          onSelect={(chosen) => {
            start(chosen)
            setIsListOpen(false)
          }}
        />
      </Layer>
    </LinearGradient>
  )
}

const wordsOf = (track: AudioTrack | null) =>
  track?.domain === 'podcast'
    ? { title: track.title || 'Sin título', subtitle: track.showTitle || 'Podcast' }
    : { title: track?.title || 'Audio de Nota', subtitle: track?.section || 'Nota' }

/** Without a sheet to share with, the text itself is copied. The reader may change their mind at any time. */
function shareTrack(track: AudioTrack | null) {
  const { title, subtitle } = wordsOf(track)
  const isPodcast = track?.domain === 'podcast'
  const source = isPodcast || track?.section ? ` — ${subtitle}` : ''
  const message = `${isPodcast ? '🎧' : '🔊'} ${title}${source}`
  share.share({ title, message, url: message }).catch(() => {})
}

function Failure() {
  const styles = usePodcastPlayerStyles()
  const hasFailed = useAudio(({ status }) => status === 'error')
  return (
    <View aria-live="polite">{hasFailed && <Text style={styles.position}>No se pudo reproducir el audio.</Text>}</View>
  )
}

function PlayPause() {
  const styles = usePodcastPlayerStyles()
  const isLoading = useAudio((player) => player.isLoading)
  const isActive = useAudio(isOn)
  const Icon = isActive ? PauseIcon : PlayIcon
  return (
    <Pressable
      role="button"
      aria-label={isActive ? 'Pausar' : 'Reproducir'}
      onPress={() => useAudio.getState()[isActive ? 'pause' : 'play']()}
      style={({ pressed }) => [styles.play, pressed && styles.pressed]}
    >
      {isLoading ? (
        <ActivityIndicator size="large" color={colors.white} />
      ) : (
        <Icon width={40} height={40} color={colors.white} />
      )}
    </Pressable>
  )
}

/** How the reader likes to listen. Shuffle and repeat hold for articles and podcasts alike. */
function Habits({ onShare }: { onShare: () => void }) {
  const styles = usePodcastPlayerStyles()
  const isShuffled = useAudio((player) => player.isShuffled)
  const isRepeating = useAudio((player) => player.isRepeating)
  const rate = useAudio((player) => player.rate)
  return (
    <View style={styles.controls}>
      <Control
        label={isShuffled ? 'Desactivar aleatorio' : 'Activar aleatorio'}
        icon={ShuffleIcon}
        isOn={isShuffled}
        onPress={() => useAudio.getState().toggleShuffle()}
      />
      <Pressable
        role="button"
        aria-label={`Velocidad: ${rate}x`}
        onPress={() => useAudio.getState().setRate(RATES[RATES.indexOf(rate) + 1] ?? RATES[0]!)}
        style={({ pressed }) => [styles.control, pressed && styles.pressed]}
      >
        <Text style={styles.speed}>{`${rate}x`}</Text>
      </Pressable>
      <Control
        label={isRepeating ? 'Desactivar repetir' : 'Activar repetir'}
        icon={RepeatIcon}
        isOn={isRepeating}
        onPress={() => useAudio.getState().toggleRepeat()}
      />
      <Control label="Compartir" icon={ShareIcon} onPress={onShare} />
    </View>
  )
}

interface ControlProps {
  label: string
  icon: ComponentType<IconProps>
  size?: number
  disabled?: boolean
  /** Of a switch. */
  isOn?: boolean
  onPress: () => void
}

function Control({ label, icon: Icon, size = 26, disabled = false, isOn: isSwitchedOn, onPress }: ControlProps) {
  const styles = usePodcastPlayerStyles()
  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-pressed={isSwitchedOn}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [
        styles.control,
        pressed && styles.pressed,
        disabled && styles.disabled,
        isSwitchedOn && styles.on,
      ]}
    >
      <Icon width={size} height={size} color={colors.white} />
    </Pressable>
  )
}
