import { QueryClientProvider } from '@tanstack/react-query'
import { act, renderHook } from '@testing-library/react-native'
import { makeFixture } from '../../../test/makeFixture'
import { queryClient } from '@/application/contenido/queryClient'
import { mundialApiService as service } from '@/infrastructure/api/mundialApiService'
import { useMatchCenter } from './useMatchCenter'
import { useMundialLiveStore as store } from './useMundialLiveStore'

const getFixture = jest.spyOn(service, 'getFixture')
const getEvents = jest.spyOn(service, 'getFixtureEvents').mockResolvedValue([])
jest.spyOn(service, 'getFixtureLineups').mockResolvedValue([])
jest.spyOn(service, 'getFixtureStatistics').mockResolvedValue([])

const live = makeFixture({ id: 7, status: '2H', elapsed: 60, goals: [0, 0] })
const final = makeFixture({ id: 7, status: 'FT', elapsed: 90, goals: [1, 0], fulltime: [1, 0] })

const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000))

async function open(fixtureId = 7) {
  const { result, unmount } = renderHook(() => useMatchCenter(fixtureId), {
    wrapper: ({ children }) => <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>,
  })
  const first = result.current
  await pass(1)
  return { first, now: () => result.current, close: unmount }
}

beforeEach(() => {
  jest.useFakeTimers()
  getFixture.mockReset().mockResolvedValue(live)
  getEvents.mockClear()
  store.setState(store.getInitialState(), true)
})
afterEach(() => queryClient.clear())

it('follows a match to its end, and reads the reports again after a goal and after the final whistle', async () => {
  store.getState().setLiveFixtures([live])
  const { first, now } = await open()
  expect(first.fixture).toBe(live)

  getFixture.mockResolvedValue({ ...live, goals: { home: 1, away: 0 } })
  await pass(15)
  expect(now()).toMatchObject({ isLive: true, fixture: { goals: { home: 1 } } })
  expect(getEvents).toHaveBeenCalledTimes(2)

  getFixture.mockResolvedValue(final)
  await pass(15)
  expect(now()).toMatchObject({ isLive: false, fixture: { status: 'FT' } })
  const asked = [getFixture.mock.calls.length, getEvents.mock.calls.length]
  expect(asked[1]).toBeGreaterThan(2)
  await pass(300)
  expect([getFixture.mock.calls.length, getEvents.mock.calls.length]).toEqual(asked)
})

it('does not ask again for a match that is known to be over', async () => {
  store.getState().setAllFixtures([final])
  const { now } = await open()
  await pass(60)
  expect(now().fixture).toBe(final)
  expect(getFixture).not.toHaveBeenCalled()
})

it('asks again at the next visit for a match that came empty', async () => {
  getFixture.mockResolvedValue(null)
  const { close } = await open()
  close()
  getFixture.mockResolvedValue(final)
  const { now } = await open()
  expect(now().fixture).toEqual(final)
  expect(getEvents).toHaveBeenCalledTimes(2)
})

it('waits for a match that no list has, and asks for none without a number', async () => {
  getFixture.mockRejectedValue(new Error('HTTP 500'))
  const { now } = await open()
  await pass(10)
  expect(now()).toMatchObject({ fixture: null, isLoading: false, error: expect.anything() })
  getFixture.mockResolvedValue(final)
  await pass(30)
  expect(now().fixture).toEqual(final)

  getFixture.mockClear()
  await open(Number.NaN)
  expect(getFixture).not.toHaveBeenCalled()
})
