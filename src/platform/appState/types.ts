/** "active" while the reader sees the app. */
export type AppStateName = 'active' | 'inactive' | 'background' | 'unknown' | 'extension'

export interface AppState {
  current(): AppStateName
  /** Tells every change. Gives the function that ends it. */
  subscribe(listener: (state: AppStateName) => void): () => void
}
