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
import { isOn, pause, play, useAudio } from '@/application/audio/playback'
import { useAudioPlayerModalStore } from '@/application/audio/useAudioPlayerModalStore'
import { useAudioTracksStore } from '@/application/audio/useAudioTracksStore'
import { PauseIcon, PlayIcon } from '@/presentation/icons/playerIcons'
import { Layer } from '@/presentation/overlays/Layer'
import { colors } from '@/presentation/theme/colors'
import { CircularProgress } from './CircularProgress'

const SIZE = 64
const RING = { size: 70, strokeWidth: 6 }
const MARGIN = 16
/** Less than this is a tap with an unsteady finger. */
const DRAG = 10

interface FloatingPlayerProps {
  visible: boolean
  /** The path of the articles that the screen offers. */
  queue: string
}

/** Starts and stops the article's sound, and can be dragged out of the way. */
export function FloatingPlayer({ visible, queue }: FloatingPlayerProps) {
  return (
    <Layer name="player" visible={visible}>
      <Draggable>
        <PlayButton queue={queue} />
      </Draggable>
    </Layer>
  )
}

function Draggable({ children }: { children: React.ReactNode }) {
  const { width, height } = useWindowDimensions()
  const { top, bottom } = useSafeAreaInsets()
  const { dock, relativeY } = useAudioTracksStore((state) => state.fabPosition)
  const heightFor = (y: number) => Math.max(top + MARGIN, Math.min(y, height - bottom - SIZE - MARGIN))
  const x = dock === 'left' ? MARGIN : width - SIZE - MARGIN
  const y = heightFor(relativeY * height)

  const [place] = useState(() => new Animated.ValueXY({ x, y }))
  const finger = useRef({ x: 0, y: 0 })
  const [drops, setDrops] = useState(0)

  // Also after a drop that changed nothing, or it would stay where the finger left it.
  useEffect(() => {
    Animated.spring(place, { toValue: { x, y }, damping: 20, stiffness: 200, mass: 0.5, useNativeDriver: true }).start()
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
        Math.hypot(pageX - finger.current.x, pageY - finger.current.y) > DRAG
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

function PlayButton({ queue }: { queue: string }) {
  const first = useAudioTracksStore(({ queues }) => queues[queue]?.[0])
  const loaded = useAudio(({ currentTrack }) => currentTrack)
  const status = useAudio((player) => player.status)
  const isActive = useAudio(isOn)
  const title = loaded?.title || 'audio'

  return (
    <>
      <Pressable
        role="button"
        aria-label={isActive ? 'Pausar audio' : 'Reproducir audio'}
        accessibilityHint={loaded ? `${isActive ? 'Pausar' : 'Reproducir'} ${title}` : 'Reproducir audio sugerido'}
        onPress={() => (isActive ? pause() : play(loaded ?? first))}
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      >
        {status === 'loading' && <ActivityIndicator color={colors.white} />}
        {status === 'playing' && <PauseIcon width={30} height={30} color={colors.white} />}
        {!isActive && <PlayIcon width={30} height={30} color={colors.white} />}
      </Pressable>
      <View style={styles.ring}>
        <Ring />
      </View>
      {loaded && <MeatballButton onPress={() => useAudioPlayerModalStore.getState().open()} />}
    </>
  )
}

function Ring() {
  const progress = useAudio(({ currentTime, duration }) => (duration ? currentTime / duration : 0))
  return progress > 0 && <CircularProgress {...RING} progress={progress} color={colors.verdeProgreso} />
}

function MeatballButton({ onPress }: { onPress: () => void }) {
  return (
    <Pressable
      role="button"
      aria-label="Abrir reproductor completo"
      accessibilityHint="Toca para abrir el reproductor de audio en pantalla completa"
      hitSlop={8}
      onPress={onPress}
      style={({ pressed }) => [styles.meatballs, pressed && styles.pressed]}
    >
      {[0, 1, 2].map((dot) => (
        <View key={dot} style={styles.dot} />
      ))}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 0, left: 0, width: SIZE, height: SIZE },
  ring: { position: 'absolute', top: -3, left: -3, pointerEvents: 'none' },
  button: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
    backgroundColor: colors.primary,
    boxShadow: '0 4px 8px rgba(0, 0, 0, 0.3)',
  },
  pressed: { opacity: 0.8 },
  meatballs: {
    position: 'absolute',
    top: -12,
    right: -10,
    width: 36,
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 3,
    borderRadius: 18,
    backgroundColor: colors.overlayDark,
  },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: colors.white },
})
