import { Image } from 'expo-image'
import type { ImageCache } from './types'

export const imageCache: ImageCache = {
  fetchAhead: (address) => void Image.prefetch(address, 'memory-disk').catch(() => {}),
  clearMemory: () => Image.clearMemoryCache(),
  clearDisk: () => Image.clearDiskCache(),
}
