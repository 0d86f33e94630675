export interface OpenUrl {
  canOpen(url: string): Promise<boolean>
  /** Opens an address outside the app. Rejects when nothing can open it. */
  open(url: string): Promise<void>
  /** Opens the app's own page in the system's settings. */
  openSettings(): Promise<void>
}

/** Addresses that open the app. */
export interface Links {
  /** The one that started it, if any. */
  getInitialUrl(): Promise<string | null>
  /** From now on nothing started the app: whoever looks again begins at the front page. */
  forgetInitialUrl(): void
  /** Those that arrive while it runs. Gives the function that ends it. */
  subscribe(listener: (url: string) => void): () => void
  /** The app's own address for a path. */
  createUrl(path: string): string
}
