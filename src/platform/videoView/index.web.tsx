import { View } from 'react-native'
import type { LoopingVideoComponent } from './types'

/** The page's own element is all it takes. */
export const LoopingVideo: LoopingVideoComponent = ({ url, style, onFirstFrame }) => (
  <View style={style}>
    <video
      src={url}
      muted
      loop
      autoPlay
      playsInline
      disablePictureInPicture
      onPlaying={onFirstFrame}
      style={{ width: '100%', height: '100%', objectFit: 'cover' }}
    />
  </View>
)
