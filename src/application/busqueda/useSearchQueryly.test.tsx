import { act, renderHook } from '@testing-library/react-native'
import { QueryClientProvider } from '@tanstack/react-query'
import { queryClient } from '../contenido/queryClient'
import { useSearchQueryly } from './useSearchQueryly'

const request = jest.spyOn(globalThis, 'fetch')

const found = (title: string) => Response.json({ items: [{ title }] })
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))
const searchedFor = () => request.mock.calls.map(([address]) => new URL(address as string).searchParams.get('query'))

const open = (query: string) =>
  renderHook((text: string) => useSearchQueryly(text), {
    initialProps: query,
    wrapper: ({ children }) => <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>,
  })
afterEach(() => queryClient.clear())

beforeEach(() => {
  jest.useFakeTimers()
  request
    .mockReset()
    .mockImplementation(async (address) => found(new URL(address as string).searchParams.get('query')!))
})

it('waits until the reader has typed, longer for a word than for two letters', async () => {
  const { result, rerender } = open('tr')
  expect(result.current.loading).toBe(true)
  await wait(99)
  rerender('tren')
  await wait(299)
  expect(request).not.toHaveBeenCalled()
  await wait(1)
  expect(searchedFor()).toEqual(['tren'])
  await wait(1)
  expect(result.current).toMatchObject({ results: [{ title: 'tren' }], loading: false, error: null })

  rerender('  ')
  expect(result.current).toMatchObject({ results: [], loading: false })
})

it('ignores the answer to a search that another one has overtaken', async () => {
  let answer = (_: Response) => {}
  request.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)))
  const { result, rerender } = open('tren')
  await wait(300)
  rerender('lluvia')
  await wait(300)
  answer(found('tren'))
  await wait(0)
  expect(result.current.results).toEqual([{ title: 'lluvia' }])
})

it('asks again only for what it found more than five minutes ago', async () => {
  const { result, rerender } = open('tren')
  await wait(300)
  rerender('lluvia')
  await wait(300)
  rerender('tren')
  expect(result.current).toMatchObject({ results: [{ title: 'tren' }], loading: false })

  await wait(300)
  await wait(6 * 60_000)
  rerender('lluvia')
  expect(result.current.loading).toBe(true)
  await wait(300)
  expect(searchedFor()).toEqual(['tren', 'lluvia', 'lluvia'])
})

it('does not make the reader wait for a second time-out', async () => {
  request.mockRejectedValue(new Error('Request timeout after 15000ms'))
  const { result } = open('tren')
  await wait(300)
  await wait(1)
  expect(result.current).toMatchObject({ loading: false, error: 'Request timeout after 15000ms' })
})

it('gives up after three attempts, until the reader asks again', async () => {
  request.mockImplementation(async () => new Response('', { status: 503, statusText: 'Service Unavailable' }))
  const { result } = open('tren')
  await wait(300)
  await wait(1000 + 1999)
  expect(result.current).toMatchObject({ loading: true, error: null })
  await wait(1)
  await wait(1)
  expect(result.current).toMatchObject({ loading: false, error: 'HTTP 503' })
  expect(request).toHaveBeenCalledTimes(3)

  request.mockImplementation(() => new Promise((resolve) => setTimeout(() => resolve(found('tren')), 100)))
  act(() => void result.current.retry())
  await wait(1)
  expect(result.current).toMatchObject({ loading: true, error: null })
  await wait(300)
  expect(result.current.results).toEqual([{ title: 'tren' }])
})
