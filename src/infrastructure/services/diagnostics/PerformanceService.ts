import { Phase0Flags } from '@/shared/config/featureFlags'

interface PerformanceMetric {
  name: string
  duration: number
  timestamp: number
}

/** How long the start and the loading of screens took. Measuring must never be what breaks the app. */
export class PerformanceService {
  private static instance?: PerformanceService

  static getInstance() {
    return (this.instance ??= new PerformanceService())
  }

  private initialized = false
  private readonly startTimes = new Map<string, number>()
  private readonly metrics: PerformanceMetric[] = []

  initialize() {
    if (this.initialized || !Phase0Flags.PERF_MARKERS) return
    this.markAppStart()
    this.initialized = true
  }

  markAppStart = () => this.begin('app_start')

  markTTI = () => this.end('app_start', 'app_startup')

  markScreenLoad = (screen: string) => this.begin(`screen_${screen}`)

  markScreenReady = (screen: string) => this.end(`screen_${screen}`, `screen_${screen}_load`)

  getMetrics = () => [...this.metrics]

  private begin(marker: string) {
    if (Phase0Flags.PERF_MARKERS) this.startTimes.set(marker, Date.now())
  }

  private end(marker: string, name: string) {
    const startedAt = this.startTimes.get(marker)
    if (startedAt === undefined) return
    const now = Date.now()
    this.metrics.push({ name, duration: now - startedAt, timestamp: now })
  }
}

export const performanceService = PerformanceService.getInstance()
