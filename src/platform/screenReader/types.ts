import type { View } from 'react-native'

export interface ScreenReader {
  isEnabled(): Promise<boolean>
  /** Hears when the reader turns it on or off. Gives the function that ends it. */
  subscribe(listener: (isEnabled: boolean) => void): () => void
  announce(message: string): void
  focus(element: View): void
}
