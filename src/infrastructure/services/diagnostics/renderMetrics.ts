import { mean } from './Monitor'
import { runtimeDiagnostics } from './runtimeDiagnostics'

export interface RenderRecord {
  id: string
  /** "mount" or a kind of update. */
  phase: string
  actualDuration: number
  baseDuration: number
  startTime: number
  commitTime: number
  timestamp: number
}

const SLOW_MS = 16.67
const VERY_SLOW_MS = 33.34
export const MAX_RENDER_RECORDS = 100

const records = new Map<string, RenderRecord[]>()

export function recordRender(record: RenderRecord) {
  const { id: componentId, phase, actualDuration, baseDuration } = record
  records.set(componentId, [...getComponentMetrics(componentId), record].slice(-MAX_RENDER_RECORDS))
  const severity = actualDuration > VERY_SLOW_MS ? 'critical' : actualDuration > SLOW_MS ? 'warn' : 'info'
  runtimeDiagnostics.record('render', severity, { componentId, phase, actualDuration, baseDuration })
}

export const getComponentMetrics = (id: string) => records.get(id) ?? []

export const clearRenderMetrics = () => records.clear()

export function getComponentSummary(componentId: string) {
  const list = getComponentMetrics(componentId)
  if (!list.length) return null
  const durations = list.map((record) => record.actualDuration).sort((a, b) => a - b)
  const mountCount = list.filter(({ phase }) => phase === 'mount').length
  return {
    componentId,
    mountCount,
    updateCount: list.length - mountCount,
    avgActualDuration: mean(durations),
    maxActualDuration: durations.at(-1)!,
    p95ActualDuration: durations[Math.floor(durations.length * 0.95)]!,
    avgBaseDuration: mean(list.map((record) => record.baseDuration)),
    totalRenders: list.length,
    slowRenders: durations.filter((duration) => duration > SLOW_MS).length,
    verySlowRenders: durations.filter((duration) => duration > VERY_SLOW_MS).length,
  }
}

export const getAllSummaries = () =>
  [...records.keys()]
    .flatMap((id) => getComponentSummary(id) ?? [])
    .sort((a, b) => b.p95ActualDuration - a.p95ActualDuration)
