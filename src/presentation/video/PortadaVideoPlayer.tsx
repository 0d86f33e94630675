import type { ImageProps } from 'expo-image'
import { useEffect, useRef, useState, useSyncExternalStore } from 'react'
import { Dimensions, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { watchCoverVideo, type Sight } from '@/application/video/watchCoverVideo'
import { appState } from '@/platform/appState'
import { whileInView } from '@/platform/inView'
import { LoopingVideo } from '@/platform/videoView'
import OptimizedImage from '@/presentation/atoms/OptimizedImage'
import { IMAGE_RATIOS } from '@/presentation/theme/layoutTokens'
import { useVideoPlayback } from './VideoPlaybackProvider'

export interface PortadaVideoPlayerProps {
  url: string
  style?: StyleProp<ViewStyle>
  shouldPlay?: boolean
  accessibilityLabel?: string
  /** Its still. */
  thumbnailUrl?: string
  /** How soon the still is needed. */
  priority?: ImageProps['priority']
}

const isAppActive = () => appState.current() === 'active'

/** A note's cover video: its still, which moves while the reader looks at it. */
export function PortadaVideoPlayer({
  url,
  style,
  shouldPlay = true,
  accessibilityLabel,
  thumbnailUrl,
  priority,
}: PortadaVideoPlayerProps) {
  const { isScreenActive } = useVideoPlayback()
  const isInFront = useSyncExternalStore(appState.subscribe, isAppActive)
  const mayPlay = shouldPlay && isScreenActive && isInFront
  const box = useRef<View>(null)
  const [isPlaying, setIsPlaying] = useState(false)

  useEffect(() => {
    if (!mayPlay) return
    return whileInView(box.current, () => watchCoverVideo(() => lookAt(box.current), setIsPlaying))
  }, [mayPlay])

  return (
    <View
      ref={box}
      collapsable={false}
      // Beside a headline that says it all it has no name, and is passed by.
      {...(accessibilityLabel && { accessible: true, role: 'img', 'aria-label': accessibilityLabel })}
      style={[style ?? portadaVideoStyles.box, portadaVideoStyles.clip]}
    >
      {!!thumbnailUrl && (
        <OptimizedImage
          source={thumbnailUrl}
          recyclingKey={thumbnailUrl}
          priority={priority}
          style={portadaVideoStyles.fill}
        />
      )}
      {isPlaying && <Moving key={url} url={url} />}
    </View>
  )
}

/** Shows nothing before its first frame, and nothing at all when it fails: then the still is seen. */
function Moving({ url }: { url: string }) {
  const [hasFrame, setHasFrame] = useState(false)
  return (
    <LoopingVideo
      url={url}
      onFirstFrame={() => setHasFrame(true)}
      style={[portadaVideoStyles.fill, { opacity: hasFrame ? 1 : 0 }]}
    />
  )
}

const lookAt = (view: View | null) =>
  new Promise<Sight>((resolve) => {
    view?.measureInWindow((left, top, width, height) => {
      const window = Dimensions.get('window')
      const across = Math.min(left + width, window.width) - Math.max(left, 0)
      const down = Math.min(top + height, window.height) - Math.max(top, 0)
      const area = width * height
      resolve({ left, top, visibleRatio: area > 0 ? (Math.max(0, across) * Math.max(0, down)) / area : 0 })
    })
  })

const portadaVideoStyles = StyleSheet.create({
  box: { width: '100%', aspectRatio: IMAGE_RATIOS.hero },
  clip: { overflow: 'hidden' },
  fill: StyleSheet.absoluteFill,
})
