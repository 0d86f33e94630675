import { useEffect, useRef, useState } from 'react'
import {
  ActivityIndicator,
  Animated,
  Pressable,
  StyleSheet,
  useWindowDimensions,
  View,
  type GestureResponderEvent,
} from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useActiveAudioDomainStore } from '@/application/audio/useActiveAudioDomainStore'
import { isOn, useAudio } from '@/application/audio/useAudio'
import { useAudioPlayerModalStore } from '@/application/audio/useAudioPlayerModalStore'
import { HOME_QUEUE } from '@/application/audio/queuePaths'
import { useAudioTracksStore } from '@/application/audio/useAudioTracksStore'
import { useFloatingButton } from '@/application/layout/useFloatingButton'
import { useIsMenuOpen } from '@/application/layout/useIsMenuOpen'
import { PauseIcon, PlayIcon } from '@/presentation/icons/playerIcons'
import { Layer } from '@/presentation/overlays/Layer'
import { colors } from '@/presentation/theme/colors'
import { AUDIO_CONFIG } from '@/shared/config/audio'
import { CircularProgress } from './CircularProgress'
import { MeatballButton } from './MeatballButton'

const FAB_SIZE = 64
const FAB_ICON_SIZE = 30
const FAB_RING_SIZE = 70
const FAB_RING_STROKE = 6
const FAB_MARGIN = 16
const SPRING_CONFIG = { damping: 20, stiffness: 200, mass: 0.5 }

/** Starts and stops an article's sound, and can be dragged out of the way. Podcasts have the full player alone. */
export function AudioFAB() {
  const canBeHeard = useActiveAudioDomainStore(({ activeDomain }) => activeDomain === 'nota')
  const hasTracks = useAudioTracksStore(
    (audio) => Boolean(audio.getActiveQueue()?.tracks.length) && !hasFetchError(audio),
  )
  const loaded = useAudio(({ currentTrack }) => currentTrack?.domain)
  const isPlayerOpen = useAudioPlayerModalStore((state) => state.isVisible)
  const isMenuOpen = useIsMenuOpen()

  const isWanted = canBeHeard && (loaded ? loaded === 'nota' : hasTracks)
  const { y } = useFabPlace()
  useEffect(() => {
    useFloatingButton.setState({ place: isWanted ? { top: y, bottom: y + FAB_SIZE } : null })
  }, [isWanted, y])

  return (
    <Layer name="player" visible={isWanted && !isPlayerOpen && !isMenuOpen}>
      <Draggable>
        <PlayButton />
      </Draggable>
    </Layer>
  )
}

type AudioTracks = ReturnType<typeof useAudioTracksStore.getState>

const hasFetchError = ({ activeSectionPath, audioFetchError, hasSectionFetchError }: AudioTracks) =>
  activeSectionPath === HOME_QUEUE ? audioFetchError : hasSectionFetchError(activeSectionPath ?? '')

/** Where the reader left it. */
function useFabPlace() {
  const { width, height } = useWindowDimensions()
  const { top, bottom } = useSafeAreaInsets()
  const { dock, relativeY } = useAudioTracksStore((state) => state.uiPrefs.fabPosition)
  const heightFor = (y: number) => Math.max(top + FAB_MARGIN, Math.min(y, height - bottom - FAB_SIZE - FAB_MARGIN))
  const x = dock === 'left' ? FAB_MARGIN : width - FAB_SIZE - FAB_MARGIN
  return { x, y: heightFor(relativeY * height), heightFor }
}

function Draggable({ children }: { children: React.ReactNode }) {
  const { width, height } = useWindowDimensions()
  const { x, y, heightFor } = useFabPlace()
  const [place] = useState(() => new Animated.ValueXY({ x, y }))
  const finger = useRef({ x: 0, y: 0 })
  const [drops, setDrops] = useState(0)

  // Also after a drop that changed nothing, or it would stay where the finger left it.
  useEffect(() => {
    Animated.spring(place, { toValue: { x, y }, ...SPRING_CONFIG, useNativeDriver: true }).start()
  }, [place, x, y, drops])

  const moved = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => ({
    x: x + pageX - finger.current.x,
    y: y + pageY - finger.current.y,
  })
  const drop = (event: GestureResponderEvent) => {
    const end = moved(event)
    useAudioTracksStore.getState().setFABPosition({
      dock: end.x < width / 2 ? 'left' : 'right',
      relativeY: heightFor(end.y) / height,
    })
    setDrops(drops + 1)
  }

  return (
    <Animated.View
      onStartShouldSetResponderCapture={({ nativeEvent: { pageX, pageY } }) => {
        finger.current = { x: pageX, y: pageY }
        return false
      }}
      onMoveShouldSetResponderCapture={({ nativeEvent: { pageX, pageY } }) =>
        Math.hypot(pageX - finger.current.x, pageY - finger.current.y) > AUDIO_CONFIG.FAB.DRAG_THRESHOLD_PX
      }
      onResponderMove={(event) => place.setValue(moved(event))}
      onResponderRelease={drop}
      onResponderTerminate={drop}
      onResponderTerminationRequest={() => false}
      style={[styles.place, { transform: place.getTranslateTransform() }]}
    >
      {children}
    </Animated.View>
  )
}

function PlayButton() {
  const loaded = useAudio(({ currentTrack }) => currentTrack)
  const isLoading = useAudio((player) => player.isLoading)
  const isActive = useAudio(isOn)
  const hasSuggestion = useAudio((player) => player.suggestedContext !== null)

  const action = isActive ? 'Pausar' : 'Reproducir'
  const suggested = hasSuggestion ? 'Reproducir audio sugerido' : 'Reproducir audio'
  const hint = loaded ? `${action} ${loaded.title || 'audio'}` : suggested

  const handlePlayPause = () => {
    const { play, pause, loadTrack } = useAudio.getState()
    if (isActive) return pause()
    const { currentIndex, getTrackAtIndex } = useAudioTracksStore.getState()
    const track = loaded ?? getTrackAtIndex(currentIndex)
    if (track) loadTrack(track)
    play()
  }

  return (
    <>
      <Pressable
        role="button"
        aria-label={`${action} audio`}
        accessibilityHint={hint}
        onPress={handlePlayPause}
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      >
        {isLoading && <ActivityIndicator color={colors.white} />}
        {isActive && !isLoading && <PauseIcon width={FAB_ICON_SIZE} height={FAB_ICON_SIZE} color={colors.white} />}
        {!isActive && <PlayIcon width={FAB_ICON_SIZE} height={FAB_ICON_SIZE} color={colors.white} />}
      </Pressable>
      <View style={styles.ring}>
        <Ring />
      </View>
      {loaded && (
        <View style={styles.meatballs}>
          <MeatballButton size={22} onPress={() => useAudioPlayerModalStore.getState().open()} />
        </View>
      )}
    </>
  )
}

function Ring() {
  const progress = useAudio((player) => player.progress)
  if (!progress) return null
  return (
    <CircularProgress
      size={FAB_RING_SIZE}
      strokeWidth={FAB_RING_STROKE}
      progress={progress}
      color={colors.verdeProgreso}
    />
  )
}

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 0, left: 0, width: FAB_SIZE, height: FAB_SIZE },
  ring: { position: 'absolute', top: -3, left: -3, pointerEvents: 'none' },
  button: {
    width: FAB_SIZE,
    height: FAB_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: FAB_SIZE / 2,
    backgroundColor: colors.primary,
    boxShadow: '0 4px 8px rgba(0, 0, 0, 0.3)',
  },
  pressed: { opacity: 0.8 },
  meatballs: { position: 'absolute', top: -12, right: -10 },
})
