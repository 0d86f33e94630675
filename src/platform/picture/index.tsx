import { Image } from 'expo-image'
import type { PictureComponent } from './types'

export const Picture: PictureComponent = (props) => (
  <Image cachePolicy="memory-disk" contentFit="cover" transition={150} {...props} />
)
