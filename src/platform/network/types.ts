export interface NetworkReading {
  /** null while nobody knows. */
  isConnected: boolean | null
  isInternetReachable: boolean | null
  /** "wifi", "cellular", "ethernet", "none", "unknown" … */
  type: string
  details: { isConnectionExpensive?: boolean; cellularGeneration?: string | null } | null
}

export interface Network {
  fetch(): Promise<NetworkReading>
  /** The listener hears the present reading first, then every change. Gives the function that ends it. */
  subscribe(listener: (reading: NetworkReading) => void): () => void
}
