export interface Toast {
  /** A short text near the bottom of the screen, which goes by itself. A new one takes the place of the last. */
  show(message: string): void
}
