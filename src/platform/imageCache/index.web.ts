import type { ImageCache } from './types'

/** The browser looks after its own. */
export const imageCache: ImageCache = { clearMemory: async () => {}, clearDisk: async () => {} }
