import { Image } from 'expo-image'
import type { ImageCache } from './types'

export const imageCache: ImageCache = {
  clearMemory: () => Image.clearMemoryCache(),
  clearDisk: () => Image.clearDiskCache(),
}
