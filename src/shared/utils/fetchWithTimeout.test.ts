import { createServer } from 'node:http'
import { once } from 'node:events'
import type { AddressInfo } from 'node:net'
import { fetchWithTimeout } from './fetchWithTimeout'

jest.mock('@/platform/answerBody', () => jest.requireActual('@/platform/answerBody/index.web'))

/** Settles when the client has let go of an answer that never ends. */
let released: Promise<unknown>

const server = createServer((request, response) => {
  if (request.url === '/silent') return
  response.writeHead(200, { 'content-length': 6 })
  response.write('lis')
  if (request.url === '/dropped') return setTimeout(() => response.destroy(), 50)
  if (request.url === '/stopped') {
    released = once(response, 'close')
    return
  }
  setTimeout(() => response.end('tos'), request.url === '/slow' ? 1200 : 0)
})
let origin: string

beforeAll(async () => {
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve))
  origin = `http://127.0.0.1:${(server.address() as AddressInfo).port}`
})
afterAll(() => {
  server.closeAllConnections()
  server.close()
})
afterEach(() => {
  jest.restoreAllMocks()
  jest.useRealTimers()
})

it('ends a request whose head does not arrive', async () => {
  await expect(fetchWithTimeout(`${origin}/silent`, { timeout: 50 })).rejects.toThrow('Request timeout after 50ms')
})

it('lets a slow body finish after the time-out', async () => {
  const response = await fetchWithTimeout(`${origin}/slow`, { timeout: 1000 })
  await expect(response.text()).resolves.toBe('listos')
})

it.each([
  ['json', 'GET', 40_000],
  ['text', 'POST', 20_000],
  ['arrayBuffer', 'GET', 40_000],
] as const)('gives up a body whose rest never comes, read as %s', async (read, method, ms) => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] })
  const response = await fetchWithTimeout(`${origin}/stopped`, { method })
  const body = response[read]()
  jest.advanceTimersByTime(ms)
  await expect(body).rejects.toThrow(`Request timeout after ${ms}ms`)
  await released
})

it('leaves a body alone that still arrives, however long it takes', async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] })
  const pieces = ['lis', 'tos', ' ya']
  const body = new ReadableStream({
    async pull(stream) {
      await new Promise((resolve) => setTimeout(resolve, 30_000))
      const piece = pieces.shift()
      if (piece) stream.enqueue(new TextEncoder().encode(piece))
      else stream.close()
    },
  })
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response(body))
  const text = (await fetchWithTimeout(origin)).text()
  await jest.advanceTimersByTimeAsync(120_000)
  await expect(text).resolves.toBe('listos ya')
})

it('tells a line that breaks in the middle of an answer as a lost connection', async () => {
  const response = await fetchWithTimeout(`${origin}/dropped`)
  await expect(response.json()).rejects.toThrow('Network request failed')
})

it('refuses an answer that declares more than the cap', async () => {
  await expect(fetchWithTimeout(origin, { maxContentLengthBytes: 5 })).rejects.toMatchObject({
    name: 'FetchResponseTooLargeError',
    message: 'Response too large: 6 bytes exceeds 5 bytes',
  })
  await expect(fetchWithTimeout(origin, { maxContentLengthBytes: 6 })).resolves.toMatchObject({ status: 200 })
})

it('says that a time-out was one, however the platform names a cancelled request', async () => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(
    (_url, init) =>
      new Promise((_resolve, reject) => {
        const canceled = new Error('fetch failed: Fetch request has been canceled')
        init!.signal!.addEventListener('abort', () => reject(canceled))
      }),
  )
  await expect(fetchWithTimeout(origin, { timeout: 10 })).rejects.toThrow('Request timeout after 10ms')
})

it('gives a browser without connection the words of the phone', async () => {
  jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Failed to fetch'))
  await expect(fetchWithTimeout(origin)).rejects.toThrow('Network request failed')
})
