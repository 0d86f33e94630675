import { network } from '@/platform/network'
import type { NetworkReading } from '@/platform/network/types'
import { log } from '@/shared/lib/log'

export type ConnectionStrength = 'excellent' | 'good' | 'moderate' | 'poor' | 'unknown'

interface ConnectionChange {
  timestamp: number
  type: 'connected' | 'disconnected'
  networkType: string
  /** Since the reading before, when that was more than a second ago. */
  duration?: number
}

export interface NetworkStateStatus {
  isConnected: boolean
  type: string
  isInternetReachable: boolean | null
  strength: ConnectionStrength
  isExpensive: boolean
  lastConnectedAt: number | null
  /** Newest first. */
  connectionHistory: ConnectionChange[]
}

type Listener = (status: NetworkStateStatus) => void

const MAX_HISTORY = 50
const STABILITY_WINDOW_MS = 300_000

const CELLULAR: Record<string, ConnectionStrength> = { '5g': 'excellent', '4g': 'good', '3g': 'moderate', '2g': 'poor' }

function strengthOf({ isConnected, type, details }: NetworkReading): ConnectionStrength {
  if (!isConnected) return 'unknown'
  if (type === 'cellular') return CELLULAR[details?.cellularGeneration?.toLowerCase() ?? ''] ?? 'moderate'
  return type === 'ethernet' ? 'excellent' : type === 'wifi' ? 'good' : 'unknown'
}

const INTERVALS_MS = { immediate: 1000, short: 5000, medium: 15_000, long: 60_000, never: 0 }

/** Follows the connection for the work that is done in the background. */
export class NetworkStateService {
  private status: NetworkStateStatus = {
    isConnected: false,
    type: 'unknown',
    isInternetReachable: null,
    strength: 'unknown',
    isExpensive: false,
    lastConnectedAt: null,
    connectionHistory: [],
  }
  private lastReadingAt = Date.now()
  private readonly listeners = new Set<Listener>()
  private stopListening?: () => void

  async initialize() {
    try {
      this.updateStatus(await network.fetch())
      this.stopListening = network.subscribe((reading) => this.updateStatus(reading))
    } catch (error) {
      log.error('❌ [NetworkStateService] Initialization failed:', error)
    }
  }

  updateStatus(reading: NetworkReading) {
    const { type, isInternetReachable, details } = reading
    const now = Date.now()
    const isConnected = reading.isConnected ?? false
    const duration = now - this.lastReadingAt
    const change: ConnectionChange = {
      timestamp: now,
      type: isConnected ? 'connected' : 'disconnected',
      networkType: type,
      ...(duration > 1000 && { duration }),
    }
    this.status = {
      isConnected,
      type,
      isInternetReachable,
      strength: strengthOf(reading),
      isExpensive: type === 'cellular' || (details?.isConnectionExpensive ?? false),
      lastConnectedAt: isConnected ? now : this.status.lastConnectedAt,
      connectionHistory: [change, ...this.status.connectionHistory].slice(0, MAX_HISTORY),
    }
    this.lastReadingAt = now
    for (const listener of this.listeners) this.tell(listener)
  }

  getStatus = (): NetworkStateStatus => ({ ...this.status })
  isOnline = () => this.status.isConnected
  isExpensiveConnection = () => this.status.isExpensive
  isHighQualityConnection = () => this.status.isConnected && ['good', 'excellent'].includes(this.status.strength)

  getRetryStrategy(): keyof typeof INTERVALS_MS {
    const { isConnected, isExpensive, strength } = this.status
    if (!isConnected) return 'never'
    if (isExpensive) return this.isHighQualityConnection() ? 'medium' : 'long'
    const strategies = { excellent: 'immediate', good: 'short', moderate: 'medium', poor: 'long', unknown: 'medium' }
    return strategies[strength] as keyof typeof INTERVALS_MS
  }

  getConnectionStability() {
    const since = Date.now() - STABILITY_WINDOW_MS
    const recent = this.status.connectionHistory.filter(({ timestamp }) => timestamp >= since)
    if (recent.length < 2) return 'unknown'
    return recent.filter(({ type }) => type === 'connected').length > 1 ? 'unstable' : 'stable'
  }

  getOptimalSyncInterval = () =>
    INTERVALS_MS[this.getRetryStrategy()] * (this.getConnectionStability() === 'unstable' ? 2 : 1)

  /** The listener hears the present status at once. Gives the function that ends it. */
  addListener(listener: Listener) {
    this.listeners.add(listener)
    this.tell(listener)
    return () => void this.listeners.delete(listener)
  }

  async refresh() {
    try {
      this.updateStatus(await network.fetch())
    } catch (error) {
      log.error('❌ [NetworkStateService] Refresh failed:', error)
    }
    return this.getStatus()
  }

  destroy() {
    this.stopListening?.()
    this.listeners.clear()
  }

  private tell(listener: Listener) {
    try {
      listener(this.status)
    } catch (error) {
      log.error('❌ [NetworkStateService] Listener error:', error)
    }
  }
}

export const networkStateService = new NetworkStateService()
void networkStateService.initialize()
