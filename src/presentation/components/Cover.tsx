import type { ImageProps } from 'expo-image'
import { View } from 'react-native'
import OptimizedImage from '@/presentation/atoms/OptimizedImage'
import { PortadaVideoPlayer, type PortadaVideoPlayerProps } from '@/presentation/video/PortadaVideoPlayer'

interface CoverProps
  extends Omit<ImageProps, 'style'>, Pick<PortadaVideoPlayerProps, 'style' | 'shouldPlay' | 'accessibilityLabel'> {
  videoUrl?: string
  /** The picture, which is also the video's still. */
  source?: ImageProps['source']
}

const addressOf = (source: ImageProps['source']) => {
  if (typeof source === 'string') return source
  return source && typeof source === 'object' && 'uri' in source ? source.uri : undefined
}

/** What a note shows of itself: its cover video where it has one, else its picture, else an empty place. */
export function Cover({ videoUrl, shouldPlay, source, accessibilityLabel, style, ...picture }: CoverProps) {
  const address = addressOf(source)
  if (videoUrl) {
    const player = { url: videoUrl, shouldPlay, thumbnailUrl: address, accessibilityLabel, style }
    return <PortadaVideoPlayer {...player} priority={picture.priority} />
  }
  if (!source) return <View style={style} />
  return (
    <OptimizedImage
      recyclingKey={address}
      {...picture}
      source={source}
      accessibilityLabel={accessibilityLabel}
      style={style as ImageProps['style']}
    />
  )
}
