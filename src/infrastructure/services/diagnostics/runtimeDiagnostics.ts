export type DiagnosticCategory = 'render' | 'anr' | 'memory' | 'fps' | 'startup' | 'navigation' | 'bridge' | 'device'
export type DiagnosticSeverity = 'info' | 'warn' | 'critical'

export interface DiagnosticEvent {
  id: string
  category: DiagnosticCategory
  severity: DiagnosticSeverity
  timestamp: number
  data: Record<string, unknown>
}

interface RuntimeDiagnosticsConfig {
  enableInProduction: boolean
  /** Keeps entries of every severity instead of critical ones alone. */
  enableFullCollection: boolean
  /** The buffer is emptied as soon as it holds this many. */
  maxBufferSize: number
  onFlush?: (events: DiagnosticEvent[]) => void
}

/** What the start-up and the monitors found out about the running app, in memory only. */
export class RuntimeDiagnosticsService {
  private config: RuntimeDiagnosticsConfig = {
    enableInProduction: true,
    enableFullCollection: false,
    maxBufferSize: 200,
  }
  private events: DiagnosticEvent[] = []
  private idCounter = 0

  configure(config: Partial<RuntimeDiagnosticsConfig>) {
    this.config = { ...this.config, ...config }
  }

  record(category: DiagnosticCategory, severity: DiagnosticSeverity, data: Record<string, unknown>) {
    const { enableInProduction, enableFullCollection, maxBufferSize } = this.config
    if (!enableInProduction || (severity !== 'critical' && !enableFullCollection)) return
    this.events.push({ id: `diag_${++this.idCounter}`, category, severity, timestamp: Date.now(), data })
    if (this.events.length >= maxBufferSize) this.flush()
  }

  flush() {
    if (!this.events.length) return
    const events = this.events
    this.events = []
    this.config.onFlush?.(events)
  }

  getEvents = (category?: DiagnosticCategory) =>
    this.events.filter((event) => category === undefined || event.category === category)
}

export const runtimeDiagnostics = new RuntimeDiagnosticsService()
