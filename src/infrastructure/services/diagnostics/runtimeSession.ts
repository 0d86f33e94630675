import { appState } from '@/platform/appState'
import { startupTimeline } from '../analytics/startupTimeline'
import { anrWatchdog } from './anrWatchdog'
import { deviceTierClassifier } from './deviceTierClassifier'
import { fpsMonitor } from './fpsMonitor'
import { memoryMonitor } from './memoryMonitor'
import { getAllSummaries } from './renderMetrics'
import { runtimeDiagnostics } from './runtimeDiagnostics'

/** Starts every monitor; gives the function that stops them. */
export function startRuntimeDiagnostics() {
  void deviceTierClassifier.classify()
  anrWatchdog.start()
  fpsMonitor.start()
  memoryMonitor.start()
  // No frames are drawn in the background, and none are missing there.
  const stopListening = appState.subscribe((state) => (state === 'active' ? fpsMonitor.start() : fpsMonitor.stop()))
  return () => {
    stopListening()
    anrWatchdog.stop()
    fpsMonitor.stop()
    memoryMonitor.stop()
    runtimeDiagnostics.flush()
  }
}

/** Everything that the diagnostics hold at this moment. */
export function createSnapshot() {
  const events = runtimeDiagnostics.getEvents()
  return {
    timestamp: Date.now(),
    device: deviceTierClassifier.getCachedClassification(),
    fps: fpsMonitor.getReport(),
    memory: memoryMonitor.getReport(),
    anr: anrWatchdog.getReport(),
    startup: startupTimeline.getReport(),
    renderSummaries: getAllSummaries(),
    eventCount: events.length,
    criticalCount: events.filter(({ severity }) => severity === 'critical').length,
  }
}

export type DiagnosticsSnapshot = ReturnType<typeof createSnapshot>
