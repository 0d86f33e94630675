import { Profiler, useState, type ProfilerOnRenderCallback, type PropsWithChildren } from 'react'
import {
  getComponentSummary,
  MAX_RENDER_RECORDS,
  recordRender,
  type RenderRecord,
} from '@/infrastructure/services/diagnostics/renderMetrics'

const toRecord = (
  ...[id, phase, actualDuration, baseDuration, startTime, commitTime]: Parameters<ProfilerOnRenderCallback>
): RenderRecord => ({
  id,
  phase,
  actualDuration,
  baseDuration,
  startTime,
  commitTime,
  timestamp: Date.now(),
})

const onRender: ProfilerOnRenderCallback = (...commit) => recordRender(toRecord(...commit))

/** Times each commit of what it holds. */
export function RenderTimeProfiler({
  id,
  devOnly = false,
  children,
}: PropsWithChildren<{ id: string; devOnly?: boolean }>) {
  if (devOnly) return children
  return (
    <Profiler id={id} onRender={onRender}>
      {children}
    </Profiler>
  )
}

/** The same for a caller that places the profiler itself. `metrics` holds its latest hundred commits. */
export function useRenderTimeProfiler(id: string) {
  const [metrics] = useState<RenderRecord[]>([])
  const record: ProfilerOnRenderCallback = (_id, ...commit) => {
    const own = toRecord(id, ...commit)
    recordRender(own)
    metrics.push(own)
    if (metrics.length > MAX_RENDER_RECORDS) metrics.shift()
  }
  return { onRender: record, getSummary: () => getComponentSummary(id), metrics }
}
