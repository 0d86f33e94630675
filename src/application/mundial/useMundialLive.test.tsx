import { QueryClientProvider } from '@tanstack/react-query'
import { act, renderHook } from '@testing-library/react-native'
import { makeFixture } from '../../../test/makeFixture'
import { queryClient } from '@/application/contenido/queryClient'
import { mundialApiService as service } from '@/infrastructure/api/mundialApiService'
import { useMundialLive } from './useMundialLive'
import { useMundialLiveStore as store } from './useMundialLiveStore'

const live = jest.spyOn(service, 'getLiveFixtures')
const byIds = jest.spyOn(service, 'getFixturesByIds')
const byDate = jest.spyOn(service, 'getFixtures')
const all = jest.spyOn(service, 'getAllFixtures')

const at = (date: string) => Date.parse(date) / 1000
const opening = makeFixture({ id: 1, status: '2H', elapsed: 88, goals: [1, 0] })
const final = { ...opening, status: 'FT', elapsed: 90 }
const tonight = makeFixture({ id: 2, timestamp: at('2026-06-12T02:00:00Z') })
const later = makeFixture({ id: 3, timestamp: at('2026-06-14T17:00:00Z') })

const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000))
const ids = (fixtures: { id: number }[]) => fixtures.map(({ id }) => id)

async function follow() {
  renderHook(useMundialLive, {
    wrapper: ({ children }) => <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>,
  })
  await pass(1)
}

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-06-11T20:40:00Z') })
  store.setState(store.getInitialState(), true)
  live.mockReset().mockResolvedValue([opening])
  byIds.mockReset().mockResolvedValue([final])
  all.mockReset().mockResolvedValue([opening, tonight, later])
  // The service files the evening match under the next UTC date.
  byDate
    .mockReset()
    .mockImplementation(async (date) =>
      [opening, tonight, later].filter(({ timestamp }) => new Date(timestamp * 1000).toISOString().startsWith(date!)),
    )
})
afterEach(() => queryClient.clear())

it('knows what is played now, today until midnight in Mexico City, and on the next day with matches', async () => {
  await follow()
  const { liveFixtures, todayFixtures, nextFixtures } = store.getState()
  expect([liveFixtures, todayFixtures, nextFixtures].map(ids)).toEqual([[1], [1, 2], [3]])

  jest.setSystemTime(new Date('2026-06-14T06:01:00Z'))
  await pass(31)
  expect(ids(store.getState().todayFixtures)).toEqual([3])
})

it('goes on asking after a failure', async () => {
  await follow()
  live.mockRejectedValueOnce(new Error('Network request failed'))
  await pass(30)
  live.mockResolvedValue([{ ...opening, goals: { home: 2, away: 0 } }])
  await pass(30)
  expect(store.getState().liveFixtures[0]?.goals.home).toBe(2)
})

it('asks how a match ended that is no longer listed, and then for the lists that still show it in play', async () => {
  await follow()
  const asked = all.mock.calls.length
  live.mockResolvedValue([])
  await pass(30)
  expect(byIds).toHaveBeenCalledWith([1])
  expect(store.getState()).toMatchObject({ liveFixtures: [], todayFixtures: [{ status: 'FT' }, {}] })
  expect(all.mock.calls.length).toBe(asked + 1)
})

it.each([
  ['its record is missing', () => byIds.mockResolvedValue([])],
  ['its record cannot be had', () => byIds.mockRejectedValue(new Error('HTTP 500'))],
])('keeps a match in play that is no longer listed when %s', async (_case, fail) => {
  fail()
  await follow()
  const asked = all.mock.calls.length
  live.mockResolvedValue([])
  await pass(30)
  expect(ids(store.getState().liveFixtures)).toEqual([1])
  expect(all.mock.calls.length).toBe(asked + 1)
})
