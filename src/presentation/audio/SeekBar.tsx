import { useRef, useState } from 'react'
import { StyleSheet, Text, useWindowDimensions, View, type GestureResponderEvent } from 'react-native'
import { useAudio } from '@/application/audio/useAudio'
import { colors } from '@/presentation/theme/colors'
import { usePodcastPlayerStyles } from './podcastPlayerStyles'

const THUMB = 16

/** "75:03" for an hour and a quarter. */
const clock = (seconds: number) => `${Math.floor(seconds / 60)}:${String(Math.floor(seconds % 60)).padStart(2, '0')}`

/** What a screen reader's gestures and the keyboard's arrows do. */
const STEPS: Record<string, 'skipForward' | 'skipBackward' | undefined> = {
  increment: 'skipForward',
  ArrowRight: 'skipForward',
  decrement: 'skipBackward',
  ArrowLeft: 'skipBackward',
}
const step = (cause: string) => {
  const skip = STEPS[cause]
  if (skip) useAudio.getState()[skip]()
}

/** How far the track is, and the way to another place in it. */
export function SeekBar() {
  const currentTime = useAudio((player) => player.currentTime)
  const duration = useAudio((player) => player.duration)
  const { width: windowWidth } = useWindowDimensions()
  const width = useRef(0)
  /** The finger's place as a share of the track, until it is lifted. It may be gone before that is drawn. */
  const finger = useRef<number | null>(null)
  const [dragged, setDragged] = useState<number | null>(null)

  const heard = useAudio((player) => Math.min(1, player.progress))
  const progress = dragged ?? heard
  const drag = (place: number | null) => {
    finger.current = place
    setDragged(place)
  }
  const follow = ({ nativeEvent }: GestureResponderEvent) => {
    const left = (windowWidth - width.current) / 2
    drag(Math.max(0, Math.min(1, (nativeEvent.pageX - left) / width.current)))
  }
  const release = () => {
    if (finger.current !== null) useAudio.getState().seek(finger.current * duration)
    drag(null)
  }
  const percent = Math.round(progress * 100)
  const { times, time } = usePodcastPlayerStyles()

  return (
    <View style={styles.frame}>
      <View
        accessible
        role="slider"
        aria-label={`Progreso: ${percent}%`}
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={percent}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName)}
        {...onKeys(step)}
        onLayout={({ nativeEvent }) => (width.current = nativeEvent.layout.width)}
        onStartShouldSetResponder={() => true}
        onMoveShouldSetResponder={() => true}
        onResponderTerminationRequest={() => false}
        onResponderMove={follow}
        onResponderRelease={release}
        onResponderTerminate={() => drag(null)}
        style={styles.strip}
      >
        <View style={styles.track}>
          <View style={[styles.fill, { width: `${progress * 100}%` }]} />
        </View>
        <View style={[styles.thumb, { left: `${progress * 100}%` }]} />
      </View>
      <View style={times}>
        <Text style={time}>{clock(dragged === null ? currentTime : dragged * duration)}</Text>
        <Text style={time}>{clock(duration)}</Text>
      </View>
    </View>
  )
}

/** Only a browser has keys and a place in their order. */
const onKeys = (press: (key: string) => void) =>
  ({ tabIndex: 0, onKeyDown: ({ key }: { key: string }) => press(key) }) as object

const styles = StyleSheet.create({
  frame: { width: '100%', paddingHorizontal: 20 },
  strip: {
    height: 48,
    justifyContent: 'center',
    // A browser would take a finger that strays for its own scrolling, and end the touch.
    ...({ touchAction: 'none' } as object),
  },
  track: { height: 4, borderRadius: 2, backgroundColor: colors.overlayWhite20, overflow: 'hidden' },
  fill: { height: 4, backgroundColor: colors.white },
  thumb: {
    position: 'absolute',
    width: THUMB,
    height: THUMB,
    marginLeft: -THUMB / 2,
    borderRadius: THUMB / 2,
    backgroundColor: colors.white,
  },
})
