import { create } from 'zustand'
import type { NetworkReading } from '@/platform/network/types'

/** One reading of the device's connection. */
export interface NetworkStatus {
  isConnected: boolean
  /** "wifi", "cellular", "unknown" … */
  connectionType: string
  /** null while nobody knows. */
  isInternetReachable: boolean | null
  /** The device's own words. */
  details: NetworkReading | null
  isWifi: boolean
  isCellular: boolean
  isExpensive: boolean
}

/** Held until the device has answered: connected, so that nothing waits without need. */
export const UNKNOWN_NETWORK: NetworkStatus = {
  isConnected: true,
  connectionType: 'unknown',
  isInternetReachable: null,
  details: null,
  isWifi: false,
  isCellular: false,
  isExpensive: false,
}

const HISTORY_LENGTH = 20
const STABLE_WINDOW_MS = 10 * 60_000
const STABLE_CHANGES = 5

export interface NetworkState extends NetworkStatus {
  lastConnectedAt: number | null
  lastDisconnectedAt: number | null
  connectionHistory: { timestamp: number; isConnected: boolean; connectionType: string }[]
  /** Few changes in the ten minutes before the last one. */
  isConnectionStable: boolean
  connectionChanges: number
  updateNetworkStatus: (status: NetworkStatus) => void
  recordConnectionChange: (isConnected: boolean, connectionType: string) => void
  getConnectionStability: () => { isStable: boolean; changeCount: number }
  clearHistory: () => void
}

/** The connection, for code outside the screens. */
export const useNetworkStore = create<NetworkState>((set, get) => ({
  ...UNKNOWN_NETWORK,
  lastConnectedAt: null,
  lastDisconnectedAt: null,
  connectionHistory: [],
  isConnectionStable: true,
  connectionChanges: 0,

  updateNetworkStatus(status) {
    const { isConnected, recordConnectionChange } = get()
    if (status.isConnected !== isConnected) recordConnectionChange(status.isConnected, status.connectionType)
    set({ ...status, [status.isConnected ? 'lastConnectedAt' : 'lastDisconnectedAt']: Date.now() })
  },

  recordConnectionChange(isConnected, connectionType) {
    const now = Date.now()
    const connectionHistory = [
      ...get().connectionHistory.slice(1 - HISTORY_LENGTH),
      { timestamp: now, isConnected, connectionType },
    ]
    const recent = connectionHistory.filter(({ timestamp }) => now - timestamp < STABLE_WINDOW_MS)
    set({
      connectionHistory,
      connectionChanges: get().connectionChanges + 1,
      isConnectionStable: recent.length <= STABLE_CHANGES,
    })
  },

  getConnectionStability() {
    const { isConnectionStable, connectionChanges } = get()
    return { isStable: isConnectionStable, changeCount: connectionChanges }
  },

  clearHistory: () =>
    set({
      connectionHistory: [],
      connectionChanges: 0,
      isConnectionStable: true,
      lastConnectedAt: null,
      lastDisconnectedAt: null,
    }),
}))
