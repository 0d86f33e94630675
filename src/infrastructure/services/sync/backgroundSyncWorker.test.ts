import { network } from '@/platform/network'
import { runBackgroundSync, type EnhancedSyncMutation } from './backgroundSyncWorker'
import { networkStateService } from './NetworkStateService'
import { BASIC_SYNC_QUEUE_KEY, ENHANCED_SYNC_QUEUE_KEY } from './syncQueue'

jest.mock('@/platform/network', () => ({
  network: { fetch: jest.fn(async () => ({ isConnected: true, type: 'wifi', details: null })), subscribe: jest.fn() },
}))
const mockStore = new Map<string, string>()
jest.mock('@/platform/keyValue', () => ({
  keyValue: {
    getItem: async (key: string) => mockStore.get(key) ?? null,
    setItem: async (key: string, value: string) => void mockStore.set(key, value),
  },
}))

const entry = (id: string, more: Partial<EnhancedSyncMutation> = {}) => ({
  id,
  type: 'like',
  timestamp: Number(id),
  retryCount: 0,
  maxRetries: 3,
  ...more,
})
const keep = (key: string, entries: object[]) => mockStore.set(key, JSON.stringify(entries))
const kept = (key: string) => (JSON.parse(mockStore.get(key) ?? '[]') as EnhancedSyncMutation[]).map(({ id }) => id)

beforeEach(() => jest.useFakeTimers({ now: 1_000_000 }))

it('works off what it knows, and gives up on the rest after its tries', async () => {
  keep(BASIC_SYNC_QUEUE_KEY, [entry('1'), entry('2', { type: 'unknown' }), null as never])
  expect(await runBackgroundSync('basic')).toMatchObject({ processedCount: 1, failedCount: 1, hadWork: true })
  await runBackgroundSync('basic')
  expect(kept(BASIC_SYNC_QUEUE_KEY)).toEqual(['2'])
  await runBackgroundSync('basic')
  expect(kept(BASIC_SYNC_QUEUE_KEY)).toEqual([])

  mockStore.set(BASIC_SYNC_QUEUE_KEY, '{"broken')
  expect(await runBackgroundSync('basic')).toMatchObject({ failed: true, reason: 'worker-error' })
  expect(mockStore.get(BASIC_SYNC_QUEUE_KEY)).toBe('{"broken')
})

it('takes as much as the connection bears, the urgent first, and keeps what arrives meanwhile', async () => {
  await networkStateService.refresh()
  const queue = Array.from({ length: 9 }, (_, i) => entry(String(i), { priority: 'low' }))
  keep(ENHANCED_SYNC_QUEUE_KEY, [...queue, entry('urgent', { priority: 'critical', timestamp: 99 })])
  const run = runBackgroundSync('enhanced')
  await jest.advanceTimersByTimeAsync(700)
  keep(ENHANCED_SYNC_QUEUE_KEY, [...JSON.parse(mockStore.get(ENHANCED_SYNC_QUEUE_KEY)!), entry('new')])
  await jest.advanceTimersByTimeAsync(4000)
  expect(await run).toMatchObject({ processedCount: 7, skippedCount: 3, failed: false })
  expect(kept(ENHANCED_SYNC_QUEUE_KEY)).toEqual(['6', '7', '8', 'new'])

  jest
    .mocked(network.fetch)
    .mockResolvedValue({ isConnected: true, isInternetReachable: true, type: 'cellular', details: null })
  await networkStateService.refresh()
  expect(await runBackgroundSync('enhanced')).toMatchObject({ reason: 'no-eligible-work', hadWork: false })
})
