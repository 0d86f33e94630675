import { appState } from '@/platform/appState'
import { readHeap } from '@/platform/heap'
import { mean, Monitor } from './Monitor'
import { runtimeDiagnostics } from './runtimeDiagnostics'

interface MemorySample {
  timestamp: number
  jsHeapUsedMB: number | null
  jsHeapTotalMB: number | null
}

export type OomRisk = 'none' | 'low' | 'medium' | 'high'

const PERIOD_MS = 10_000
const MAX_SAMPLES = 120
const BYTES = 1_048_576
const HIGH_HEAP_MB = 300
const MEDIUM_HEAP_MB = 210
const FAST_GROWTH = 5
const SLOW_GROWTH = 2.5
const TREND_MB = 5

const inMB = (bytes: number | null) => (bytes === null ? null : bytes / BYTES)

type Measured = MemorySample & { jsHeapUsedMB: number }
const isMeasured = (sample: MemorySample): sample is Measured => sample.jsHeapUsedMB !== null

/** Watches how the script engine's memory grows. */
export class MemoryMonitorService extends Monitor {
  private peak = 0
  private samples: MemorySample[] = []

  protected watch() {
    this.takeSample()
    const timer = setInterval(() => {
      if (appState.current() === 'active') this.takeSample()
    }, PERIOD_MS)
    return () => clearInterval(timer)
  }

  protected forget() {
    this.samples = []
    this.peak = 0
  }

  takeSample() {
    const { used, total } = readHeap()
    const jsHeapUsedMB = inMB(used)
    this.samples = [...this.samples, { timestamp: Date.now(), jsHeapUsedMB, jsHeapTotalMB: inMB(total) }].slice(
      -MAX_SAMPLES,
    )
    this.peak = Math.max(this.peak, jsHeapUsedMB ?? 0)
    const oomRisk = this.evaluateOomRisk()
    if (oomRisk !== 'high' && oomRisk !== 'medium') return
    const severity = oomRisk === 'high' ? 'critical' : 'warn'
    const growthRate = this.calculateGrowthRate()
    runtimeDiagnostics.record('memory', severity, { jsHeapUsedMB, peakMB: this.peak, growthRate, oomRisk })
  }

  /** In MB a minute. */
  calculateGrowthRate() {
    if (this.samples.length < 6) return 0
    const recent = this.samples.slice(-6).filter(isMeasured)
    const [first, last] = [recent[0], recent.at(-1)]
    if (!first || !last) return 0
    const minutes = (last.timestamp - first.timestamp) / 60_000
    return minutes > 0 ? (last.jsHeapUsedMB - first.jsHeapUsedMB) / minutes : 0
  }

  evaluateOomRisk(): OomRisk {
    const heap = this.samples.at(-1)?.jsHeapUsedMB
    if (this.samples.length < 3 || heap === null || heap === undefined) return 'none'
    const growth = this.calculateGrowthRate()
    if (heap > HIGH_HEAP_MB && growth > FAST_GROWTH) return 'high'
    if (heap > MEDIUM_HEAP_MB || growth > FAST_GROWTH) return 'medium'
    return growth > SLOW_GROWTH ? 'low' : 'none'
  }

  detectTrend(): 'growing' | 'declining' | 'stable' {
    const heaps = this.samples
      .slice(-12)
      .filter(isMeasured)
      .map((sample) => sample.jsHeapUsedMB)
    if (this.samples.length < 6 || heaps.length < 4) return 'stable'
    const half = Math.floor(heaps.length / 2)
    const change = mean(heaps.slice(half)) - mean(heaps.slice(0, half))
    return change > TREND_MB ? 'growing' : change < -TREND_MB ? 'declining' : 'stable'
  }

  getReport() {
    const heaps = this.samples.filter(isMeasured).map((sample) => sample.jsHeapUsedMB)
    return {
      currentSample: this.samples.at(-1) ?? null,
      peakJsHeapMB: this.peak,
      avgJsHeapMB: heaps.length ? mean(heaps) : 0,
      trend: this.detectTrend(),
      growthRateMBPerMinute: this.calculateGrowthRate(),
      oomRisk: this.evaluateOomRisk(),
      totalSamples: this.samples.length,
      uptimeMs: this.uptimeMs,
      samples: [...this.samples],
    }
  }
}

export const memoryMonitor = new MemoryMonitorService()
