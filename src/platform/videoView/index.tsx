import { setVideoCacheSizeAsync, useVideoPlayer, VideoView } from 'expo-video'
import { Suspense, use, useEffect } from 'react'
import type { LoopingVideoComponent } from './types'

const CACHE_BYTES = 100 * 1024 * 1024

/** Without it the library fills a gigabyte. A limit that was refused still stands from an earlier start. */
const cacheLimit = setVideoCacheSizeAsync(CACHE_BYTES).catch(() => {})

/** The limit is refused while there is a player, so the first one waits for it. */
export const LoopingVideo: LoopingVideoComponent = (props) => (
  <Suspense>
    <Player {...props} />
  </Suspense>
)

const Player: LoopingVideoComponent = ({ url, style, onFirstFrame }) => {
  use(cacheLimit)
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
