import AnalyticsServiceFactory, { OfflineQueueManager } from './AnalyticsService'

const request = jest.spyOn(globalThis, 'fetch')
const events = (count: number) => Array.from({ length: count }, (_, i) => ({ sessionId: 's', articleId: String(i) }))
const sizes = () => request.mock.calls.map(([, init]) => JSON.parse(String(init?.body)).events.length)

beforeEach(() => {
  request.mockReset().mockImplementation(async () => Response.json({}))
  AnalyticsServiceFactory.destroyInstance()
})
const createClient = () => AnalyticsServiceFactory.createService({ apiUrl: 'https://analitica.test', apiKey: 'k' })

it('sends ten records a request, and goes on after a batch that failed', async () => {
  const client = createClient()
  expect(createClient()).toBe(client)
  expect(await client.syncEvents(events(25))).toEqual({ success: true, processedEvents: 25 })
  expect(sizes()).toEqual([10, 10, 5])

  request.mockImplementationOnce(async () => Response.json({ warnings: ['tarde'] }))
  request.mockImplementationOnce(async () => new Response('', { status: 500 }))
  const { success, processedEvents, errors } = await client.syncEvents(events(30))
  expect({ success, processedEvents }).toEqual({ success: false, processedEvents: 20 })
  expect(errors).toEqual(['tarde', expect.stringMatching(/^Batch failed: .*HTTP 500/)])
})

it('gives up after three attempts, or when it is told to end', async () => {
  jest.useFakeTimers()
  request.mockImplementation(async () => new Response('', { status: 503 }))
  const given = createClient().retrySync(events(1))
  await jest.advanceTimersByTimeAsync(7000)
  expect(await given).toMatchObject({ errors: ['Max retry attempts exceeded'] })
  expect(request).toHaveBeenCalledTimes(3)

  const cancelled = createClient().retrySync(events(1))
  await jest.advanceTimersByTimeAsync(0)
  AnalyticsServiceFactory.destroyInstance()
  expect(await cancelled).toMatchObject({ success: false })
  expect(request).toHaveBeenCalledTimes(4)
  jest.useRealTimers()
})

it('keeps the newest hundred records of a time without a connection', () => {
  const queue = OfflineQueueManager.getInstance()
  queue.enqueue(events(80))
  queue.enqueue([{ sessionId: 's', timestamp: 5 }, ...events(29)])
  expect(queue.getQueueInfo()).toEqual({ count: 100, oldestTimestamp: 5 })
  expect(queue.dequeue()[0]).toMatchObject({ articleId: '10' })
  expect(queue.getQueueInfo()).toEqual({ count: 0 })
})
