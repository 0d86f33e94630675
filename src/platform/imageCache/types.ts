/** The pictures that the image view keeps. */
export interface ImageCache {
  /** Fetches a picture before it is drawn. */
  fetchAhead(address: string): void
  clearMemory(): Promise<unknown>
  clearDisk(): Promise<unknown>
}
