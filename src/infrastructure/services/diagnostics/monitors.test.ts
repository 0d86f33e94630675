import { readHeap } from '@/platform/heap'
import { ANRWatchdogService } from './anrWatchdog'
import { DeviceTierClassifierService } from './deviceTierClassifier'
import { FPSMonitorService } from './fpsMonitor'
import { MemoryMonitorService } from './memoryMonitor'
import { getAllSummaries, recordRender } from './renderMetrics'

jest.mock('@/platform/appState', () => ({ appState: { current: () => 'active', subscribe: () => () => {} } }))
jest.mock('@/platform/device', () => ({ device: { totalMemory: null, apiLevel: null } }))
jest.mock('@/platform/heap', () => ({ readHeap: jest.fn(() => ({ used: null, total: null })) }))

beforeEach(() => jest.useFakeTimers({ now: 1_000_000 }))

it('takes a late heartbeat for a stall, and five seconds for an app that does not answer', () => {
  const watchdog = new ANRWatchdogService()
  watchdog.start()
  for (const gap of [3999, 4000, 6000]) {
    jest.setSystemTime(Date.now() + gap)
    watchdog.checkHeartbeat()
  }
  expect(watchdog.getReport()).toMatchObject({ totalStalls: 2, anrCount: 1, maxStallMs: 5000 })
  watchdog.stop()
  expect(watchdog.getReport().uptimeMs).toBe(0)
})

it('counts the frames that were left out', () => {
  let draw = () => {}
  globalThis.requestAnimationFrame = (step) => {
    draw = step as () => void
    return 1
  }
  globalThis.cancelAnimationFrame = () => {}
  const monitor = new FPSMonitorService()
  monitor.start()
  for (const duration of [25, 30, 40, 51, 101]) {
    jest.advanceTimersByTime(duration)
    draw()
  }
  expect(monitor.getReport()).toMatchObject({ totalFrameDrops: 8, jankEvents: 2, severeJankEvents: 1, samples: 0 })
  monitor.stop()
})

it.each([
  ['none', [350, 350]],
  ['medium', [350, 350, 350, 350, 350]],
  ['medium', [200, 206, 212, 218, 224, 230]],
  ['high', [280, 286, 292, 298, 304, 310]],
])('rates the risk %s of a heap of %j', (risk, heaps) => {
  const monitor = new MemoryMonitorService()
  for (const heap of heaps) {
    jest.mocked(readHeap).mockReturnValue({ used: heap * 1_048_576, total: null })
    monitor.takeSample()
    jest.advanceTimersByTime(10_000)
  }
  expect(monitor.evaluateOomRisk()).toBe(risk)
})

it.each([
  [4096, 30, 'mid'],
  [6144, 34, 'high'],
  [2048, 28, 'low'],
  [null, null, 'mid'],
])('sorts a device with %s MB and API level %s as %s', (memory, apiLevel, tier) => {
  const classifier = new DeviceTierClassifierService()
  expect(classifier.scoreToTier(classifier.calculateScore(memory, apiLevel))).toBe(tier)
})

it('sums up the renders of a component, the slowest component first', () => {
  const commit = { phase: 'update', baseDuration: 1, startTime: 0, commitTime: 0, timestamp: 0 }
  for (let i = 1; i <= 21; i++) recordRender({ ...commit, id: 'lista', actualDuration: i })
  recordRender({ ...commit, id: 'nota', actualDuration: 40, phase: 'mount' })
  expect(getAllSummaries()).toMatchObject([
    { componentId: 'nota', mountCount: 1, verySlowRenders: 1 },
    { componentId: 'lista', p95ActualDuration: 20, slowRenders: 5 },
  ])
})
