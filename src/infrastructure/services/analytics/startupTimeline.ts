import { runtimeDiagnostics } from '../diagnostics/runtimeDiagnostics'

interface StartupPhaseMark {
  name: string
  /** On the high-resolution clock. */
  timestamp: number
  /** Milliseconds since the app's code began to run. */
  elapsedFromStart: number
  wallClock: number
}

interface StartupSpan {
  name: string
  startMs: number
  endMs: number
  durationMs: number
  isSlow: boolean
}

export interface StartupReport {
  totalStartupMs: number
  phases: StartupPhaseMark[]
  spans: StartupSpan[]
  slowPhases: StartupSpan[]
  bottleneck: StartupSpan | null
  isComplete: boolean
}

const SLOW_SPAN_MS = 500
const CRITICAL_START_MS = 5000

/** When each phase of the start-up was reached. Marks that come after its end are dropped. */
export class StartupTimelineService {
  private phases: StartupPhaseMark[] = []
  private completed = false
  private readonly startTime = performance.now()

  constructor() {
    this.markPhase('app_js_start')
  }

  markPhase(name: string) {
    if (this.completed) return
    const timestamp = performance.now()
    const elapsedFromStart = this.phases.length ? timestamp - this.startTime : 0
    this.phases.push({ name, timestamp, elapsedFromStart, wallClock: Date.now() })
  }

  complete() {
    if (this.completed) return
    this.markPhase('startup_complete')
    this.completed = true
    const { totalStartupMs, phases, slowPhases, bottleneck } = this.getReport()
    const severity = totalStartupMs > CRITICAL_START_MS ? 'critical' : slowPhases.length ? 'warn' : 'info'
    runtimeDiagnostics.record('startup', severity, {
      totalStartupMs,
      phaseCount: phases.length,
      slowPhaseCount: slowPhases.length,
      bottleneck: bottleneck?.name ?? null,
      bottleneckMs: bottleneck?.durationMs ?? null,
    })
  }

  isCompleted = () => this.completed

  getReport(): StartupReport {
    const phases = [...this.phases]
    const spans = phases.slice(1).map((mark, i): StartupSpan => {
      const before = phases[i]!
      const durationMs = mark.elapsedFromStart - before.elapsedFromStart
      return {
        name: `${before.name} → ${mark.name}`,
        startMs: before.elapsedFromStart,
        endMs: mark.elapsedFromStart,
        durationMs,
        isSlow: durationMs > SLOW_SPAN_MS,
      }
    })
    return {
      totalStartupMs: phases.at(-1)?.elapsedFromStart ?? 0,
      phases,
      spans,
      slowPhases: spans.filter(({ isSlow }) => isSlow),
      bottleneck: spans.reduce<StartupSpan | null>(
        (longest, span) => (longest && longest.durationMs >= span.durationMs ? longest : span),
        null,
      ),
      isComplete: this.completed,
    }
  }
}

export const startupTimeline = new StartupTimelineService()
