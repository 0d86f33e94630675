/** The pictures that the image view keeps. */
export interface ImageCache {
  clearMemory(): Promise<unknown>
  clearDisk(): Promise<unknown>
}
