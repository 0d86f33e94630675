import { queryOptions, useIsFetching, useQuery, useQueryClient, type QueryClient } from '@tanstack/react-query'
import { useEffect } from 'react'
import type { WorldCupFixture } from '@/domain/entities/mundial'
import { mundialApiService } from '@/infrastructure/api/mundialApiService'
import { MUNDIAL_CONFIG } from '@/shared/config/mundial'
import { log } from '@/shared/lib/log'
import {
  filterFixturesByCDMXDate,
  formatISODateCDMX,
  getUTCFixtureQueryDatesForCDMXDate,
  isLiveForPolling,
  isTerminalStatus,
  mergeFixturesById,
} from '@/shared/utils/mundialFixtures'
import { fetchAllFixtures } from './fetchAllFixtures'
import { useMexicoToday } from './useMexicoToday'
import { useMundialLiveStore } from './useMundialLiveStore'

const {
  LIVE_POLL_INTERVAL_MS,
  LIVE_FIXTURES_STALE_MS,
  TODAY_FIXTURES_TTL_MS,
  TODAY_LIVE_FIXTURES_TTL_MS,
  ALL_FIXTURES_TTL_MS,
} = MUNDIAL_CONFIG

const store = useMundialLiveStore
/** The league and the season that the service takes when none is named. */
const DEFAULTS = ['default', 'default'] as const
/** Nothing is drawn from the answers themselves. */
const SILENT = { notifyOnChangeProps: [] }
const AT_ONCE = { refetchOnWindowFocus: 'always', refetchOnReconnect: 'always' } as const

/** Keeps the World Cup's matches up to date for as long as the caller is there. Screens read them in the store. */
export function useMundialLive() {
  const client = useQueryClient()
  const today = useMexicoToday()
  const nextDate = useMundialLiveStore(({ allFixtures }) => nextMatchDate(allFixtures, today))

  useQuery({
    ...SILENT,
    ...AT_ONCE,
    queryKey: ['mundial', 'live', ...DEFAULTS],
    queryFn: () => fetchLive(client),
    staleTime: LIVE_FIXTURES_STALE_MS,
    refetchInterval: LIVE_POLL_INTERVAL_MS,
    retry: false,
  })
  useQuery({ ...todayQuery(today), ...SILENT })
  useQuery({
    ...SILENT,
    queryKey: ['mundial', 'all-fixtures', ...DEFAULTS],
    queryFn: fetchAllFixtures,
    staleTime: ALL_FIXTURES_TTL_MS,
    refetchOnWindowFocus: true,
  })
  useQuery({
    ...SILENT,
    queryKey: ['mundial', 'next-day', ...DEFAULTS, nextDate ?? 'none'],
    queryFn: async () => {
      const fixtures = await fetchFixturesOfDay(nextDate!)
      store.getState().setNextFixtures(fixtures)
      return fixtures
    },
    enabled: nextDate !== undefined,
    staleTime: TODAY_FIXTURES_TTL_MS,
  })

  // Whichever answer tells first that a match is over, the slower lists and the tables still lack its result.
  useEffect(
    () =>
      store.subscribe(({ liveFixtures }, { liveFixtures: before }) => {
        if (before.some(({ id }) => !liveFixtures.some((fixture) => fixture.id === id))) refreshLists(client)
      }),
    [client],
  )
}

const todayQuery = (today: string) =>
  queryOptions({
    ...AT_ONCE,
    queryKey: ['mundial', 'today', ...DEFAULTS, today],
    queryFn: async () => {
      const fixtures = await fetchFixturesOfDay(today)
      store.getState().setTodayFixtures(fixtures)
      return fixtures
    },
    staleTime: ({ state }) => (hasLive(state.data) ? TODAY_LIVE_FIXTURES_TTL_MS : TODAY_FIXTURES_TTL_MS),
    refetchInterval: ({ state }) => hasLive(state.data) && TODAY_LIVE_FIXTURES_TTL_MS,
  })

/** Whether it is known what is played today. The matches themselves are in the store. */
export function useTodayStatus() {
  const client = useQueryClient()
  const { isLoading, isSuccess } = useQuery({
    ...todayQuery(useMexicoToday()),
    notifyOnChangeProps: ['isLoading', 'isSuccess'],
  })
  /** What is played next and the news failed with it, and have no button of their own. */
  const retry = () => client.refetchQueries({ type: 'active', predicate: ({ state }) => state.status === 'error' })
  return { isLoading, isKnown: isSuccess, retry }
}

/** Whether a list of matches is on its way for the first time. One that has failed may take long. */
export const useIsFirstLoad = () =>
  useIsFetching({
    queryKey: ['mundial'],
    predicate: ({ state }) => state.data === undefined && !state.fetchFailureCount && !state.errorUpdateCount,
  }) > 0

const hasLive = (fixtures: WorldCupFixture[] = []) => fixtures.some(({ status }) => isLiveForPolling(status))

/** The first day after today with matches. */
function nextMatchDate(fixtures: WorldCupFixture[], today: string) {
  const later = fixtures.map(({ timestamp }) => formatISODateCDMX(timestamp)).filter((date) => date > today)
  return later.length ? later.reduce((first, date) => (date < first ? date : first)) : undefined
}

async function fetchFixturesOfDay(date: string) {
  const lists = await Promise.all(
    getUTCFixtureQueryDatesForCDMXDate(date).map((day) => mundialApiService.getFixtures(day)),
  )
  return filterFixturesByCDMXDate(mergeFixturesById(lists.flat()), date)
}

async function fetchLive(client: QueryClient) {
  const fixtures = await mundialApiService.getLiveFixtures()
  const omitted = store
    .getState()
    .liveFixtures.map(({ id }) => id)
    .filter((id) => !fixtures.some((fixture) => fixture.id === id))
  store.getState().setLiveFixtures(fixtures)
  fixtures.forEach((fixture) => hold(client, fixture))
  if (omitted.length) await confirm(client, omitted)
  return fixtures
}

/**
 * The service stops listing a match when it ends, and now and then by mistake. Its own record tells which. The first one
 * after the whistle may still lack the final score, so an open match centre asks once more.
 */
async function confirm(client: QueryClient, fixtureIds: number[]) {
  let unsettled = fixtureIds
  try {
    const fixtures = await mundialApiService.getFixturesByIds(fixtureIds)
    for (const fixture of fixtures) {
      store.getState().upsertFixture(fixture)
      hold(client, fixture)
    }
    unsettled = fixtureIds.filter(
      (id) => !fixtures.some((fixture) => fixture.id === id && !isTerminalStatus(fixture.status)),
    )
  } catch (error) {
    log.warn('[useMundialLive] failed to confirm omitted live fixtures', { fixtureIds, error })
  }
  for (const id of unsettled) void client.invalidateQueries({ queryKey: fixtureKey(id) })
  if (unsettled.length) refreshLists(client)
}

/** Marks them old, and asks again for those on screen. A request that is under way will do. */
function refreshLists(client: QueryClient) {
  for (const list of ['today', 'all-fixtures', 'standings']) {
    void client.invalidateQueries({ queryKey: ['mundial', list] }, { cancelRefetch: false })
  }
}

export const fixtureKey = (id: number) => ['mundial', 'fixture', id] as const

/** Spares an open match centre its own request. */
const hold = (client: QueryClient, fixture: WorldCupFixture) => client.setQueryData(fixtureKey(fixture.id), fixture)
