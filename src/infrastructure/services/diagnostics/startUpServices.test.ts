import { appState } from '@/platform/appState'
import { imageCache } from '@/platform/imageCache'
import { StartupTimelineService } from '../analytics/startupTimeline'
import { ImageCacheService } from './ImageCacheService'
import { PerformanceService } from './PerformanceService'
import { RuntimeDiagnosticsService, runtimeDiagnostics } from './runtimeDiagnostics'

jest.mock('@/platform/appState', () => ({ appState: { current: () => 'active', subscribe: jest.fn(() => () => {}) } }))
jest.mock('@/platform/imageCache', () => ({ imageCache: { clearMemory: jest.fn(async () => {}) } }))

beforeEach(() => jest.useFakeTimers({ now: Date.parse('2026-03-04T15:00:00Z') }))

it('finds the longest phase of the start, and keeps only a start that took too long', () => {
  const timeline = new StartupTimelineService()
  expect(timeline.getReport()).toMatchObject({ totalStartupMs: 0, spans: [], bottleneck: null })
  jest.advanceTimersByTime(500)
  timeline.markPhase('navigation_ready')
  jest.advanceTimersByTime(4600)
  timeline.complete()
  timeline.markPhase('ads_init_end')
  timeline.complete()
  expect(timeline.getReport()).toMatchObject({
    totalStartupMs: 5100,
    isComplete: true,
    slowPhases: [{ name: 'navigation_ready → startup_complete', durationMs: 4600 }],
    bottleneck: { startMs: 500 },
  })
  expect(runtimeDiagnostics.getEvents('startup')).toMatchObject([{ id: 'diag_1', severity: 'critical' }])
})

it('never holds more than its buffer', () => {
  const diagnostics = new RuntimeDiagnosticsService()
  const onFlush = jest.fn()
  diagnostics.configure({ onFlush })
  diagnostics.record('fps', 'warn', {})
  for (let i = 0; i < 201; i++) diagnostics.record('fps', 'critical', {})
  expect(onFlush).toHaveBeenCalledTimes(1)
  expect(diagnostics.getEvents().map(({ id }) => id)).toEqual(['diag_201'])
})

it('measures only what has begun', () => {
  const service = new PerformanceService()
  service.markTTI()
  service.initialize()
  jest.advanceTimersByTime(100)
  service.markTTI()
  service.markScreenReady('Nota')
  expect(service.getMetrics()).toMatchObject([{ name: 'app_startup', duration: 100 }])
})

it('clears the pictures when the app goes to the background, once a minute at most', async () => {
  new ImageCacheService().initialize()
  const change = jest.mocked(appState.subscribe).mock.calls[0]![0]
  const go = async (state: 'background' | 'active', after: number) => {
    jest.advanceTimersByTime(after)
    change(state)
    await Promise.resolve()
    await Promise.resolve()
    return jest.mocked(imageCache.clearMemory).mock.calls.length
  }
  expect(await go('active', 0)).toBe(0)
  expect(await go('background', 0)).toBe(1)
  expect(await go('background', 59_000)).toBe(1)
  expect(await go('background', 1000)).toBe(2)
})
