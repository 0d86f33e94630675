import { Image, type ImageProps } from 'expo-image'
import { memo } from 'react'

/** A picture that is kept on the device and fades in. */
const OptimizedImage = memo(function OptimizedImage(props: ImageProps) {
  return <Image cachePolicy="memory-disk" contentFit="cover" transition={150} {...props} />
})

export default OptimizedImage
