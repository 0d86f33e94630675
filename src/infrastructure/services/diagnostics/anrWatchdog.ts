import { appState } from '@/platform/appState'
import { mean, Monitor } from './Monitor'
import { runtimeDiagnostics } from './runtimeDiagnostics'

interface StallRecord {
  startTimestamp: number
  detectedTimestamp: number
  stalledMs: number
  /** So long that the system would offer to close the app. */
  isANR: boolean
}

const PERIOD_MS = 1000
const STALL_MS = 3000
const ANR_MS = 5000
const MAX_STALLS = 50

/** Notices when the app did not answer for seconds: its own heartbeat then comes late. */
export class ANRWatchdogService extends Monitor {
  private isActive = true
  private lastHeartbeat = 0
  private stalls: StallRecord[] = []

  protected watch() {
    const stopListening = appState.subscribe((state) => {
      this.isActive = state === 'active'
      // Time in the background is no stall.
      if (this.isActive) this.lastHeartbeat = Date.now()
    })
    const timer = setInterval(() => this.checkHeartbeat(), PERIOD_MS)
    return () => {
      clearInterval(timer)
      stopListening()
    }
  }

  protected forget() {
    this.stalls = []
    this.lastHeartbeat = Date.now()
  }

  checkHeartbeat() {
    const now = Date.now()
    const startTimestamp = this.lastHeartbeat
    this.lastHeartbeat = now
    const stalledMs = now - startTimestamp - PERIOD_MS
    if (!this.isActive || stalledMs < STALL_MS) return
    const isANR = stalledMs >= ANR_MS
    this.stalls = [...this.stalls, { startTimestamp, detectedTimestamp: now, stalledMs, isANR }].slice(-MAX_STALLS)
    runtimeDiagnostics.record('anr', isANR ? 'critical' : 'warn', { stalledMs, isANR })
  }

  getReport() {
    const { stalls, uptimeMs } = this
    const times = stalls.map(({ stalledMs }) => stalledMs)
    const avgStallMs = times.length ? mean(times) : 0
    const anrCount = stalls.filter(({ isANR }) => isANR).length
    return {
      totalStalls: stalls.length,
      anrCount,
      warningCount: stalls.length - anrCount,
      maxStallMs: Math.max(0, ...times),
      avgStallMs,
      stalledPercentage: uptimeMs ? ((avgStallMs * times.length) / uptimeMs) * 100 : 0,
      stalls: [...stalls],
      uptimeMs,
    }
  }
}

export const anrWatchdog = new ANRWatchdogService()
