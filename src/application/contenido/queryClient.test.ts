import { queryClient } from './queryClient'

jest.mock('@/platform/keyValue', () => ({}))

it.each([
  [{ message: 'Section fetch failed: 404', status: 404 }, 1],
  [{ message: 'Request timeout after 10000ms' }, 1],
  [{ message: 'Section fetch failed: 503', status: 503 }, 4],
  [{ message: 'Network request failed' }, 4],
])('%j: %d attempts within seven seconds', async (failure, attempts) => {
  jest.useFakeTimers()
  const request = jest.fn().mockRejectedValue(Object.assign(new Error(failure.message), failure))
  const outcome = queryClient.fetchQuery({ queryKey: ['prueba', failure], queryFn: request }).catch(() => 'failed')
  await jest.advanceTimersByTimeAsync(7000)
  await expect(outcome).resolves.toBe('failed')
  expect(request).toHaveBeenCalledTimes(attempts)
})
