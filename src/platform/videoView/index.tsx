import { useVideoPlayer, VideoView } from 'expo-video'
import { useEffect } from 'react'
import type { LoopingVideoComponent } from './types'

export const LoopingVideo: LoopingVideoComponent = ({ url, style, onFirstFrame }) => {
  const player = useVideoPlayer({ uri: url, useCaching: true }, (created) => {
    created.loop = true
    created.muted = true
  })
  useEffect(() => player.play(), [player])
  return (
    <VideoView
      player={player}
      contentFit="cover"
      nativeControls={false}
      fullscreenOptions={{ enable: false }}
      allowsPictureInPicture={false}
      // The other kind of surface neither scrolls nor clips with its card.
      surfaceType="textureView"
      useExoShutter={false}
      onFirstFrameRender={onFirstFrame}
      style={style}
    />
  )
}
