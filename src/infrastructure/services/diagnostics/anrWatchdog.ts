import { appState } from '@/platform/appState'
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
export class ANRWatchdogService {
  private timer?: ReturnType<typeof setInterval>
  private stopListening?: () => void
  private isActive = true
  private startTime = 0
  private lastHeartbeat = 0
  private stalls: StallRecord[] = []

  start() {
    if (this.timer) return
    this.reset()
    this.stopListening = appState.subscribe((state) => {
      this.isActive = state === 'active'
      // Time in the background is no stall.
      if (this.isActive) this.lastHeartbeat = Date.now()
    })
    this.timer = setInterval(() => this.checkHeartbeat(), PERIOD_MS)
  }

  stop() {
    clearInterval(this.timer)
    this.timer = undefined
    this.stopListening?.()
  }

  reset() {
    this.stalls = []
    this.startTime = this.lastHeartbeat = Date.now()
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
    const { stalls } = this
    const uptimeMs = this.timer ? Date.now() - this.startTime : 0
    const total = stalls.reduce((sum, { stalledMs }) => sum + stalledMs, 0)
    const anrCount = stalls.filter(({ isANR }) => isANR).length
    return {
      totalStalls: stalls.length,
      anrCount,
      warningCount: stalls.length - anrCount,
      maxStallMs: Math.max(0, ...stalls.map(({ stalledMs }) => stalledMs)),
      avgStallMs: stalls.length ? total / stalls.length : 0,
      stalledPercentage: uptimeMs ? (total / uptimeMs) * 100 : 0,
      stalls: [...stalls],
      uptimeMs,
    }
  }
}

export const anrWatchdog = new ANRWatchdogService()
