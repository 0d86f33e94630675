import type { ImageCache } from './types'

/** The browser looks after its own. */
export const imageCache: ImageCache = {
  fetchAhead(address) {
    new Image().src = address
  },
  clearMemory: async () => {},
  clearDisk: async () => {},
}
