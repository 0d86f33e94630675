import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useEffect } from 'react'
import type { FixtureEvent, FixtureLineup, FixtureStatistics } from '@/domain/entities/mundial'
import { mundialApiService } from '@/infrastructure/api/mundialApiService'
import { MUNDIAL_CONFIG } from '@/shared/config/mundial'
import { isLiveForPolling, isTerminalStatus } from '@/shared/utils/mundialFixtures'
import { fixtureKey } from './useMundialLive'
import { findFixture, useMundialLiveStore } from './useMundialLiveStore'

const {
  ALL_FIXTURES_TTL_MS,
  LIVE_POLL_INTERVAL_MS,
  LINEUPS_TTL_MS,
  FIXTURE_STATS_TTL_MS,
  FIXTURE_SINGLE_LIVE_TTL_MS,
  FIXTURE_SINGLE_FINAL_TTL_MS,
} = MUNDIAL_CONFIG

const REPORTS = ['events', 'lineups', 'statistics'] as const

/** One match and its reports, kept up to date while it is played. */
export function useMatchCenter(fixtureId: number) {
  const client = useQueryClient()
  // A link may bring no usable number.
  const enabled = Number.isFinite(fixtureId)
  const known = useMundialLiveStore((state) => findFixture(state, fixtureId))

  const fixtureQuery = useQuery({
    queryKey: fixtureKey(fixtureId),
    queryFn: async () => {
      const fixture = await mundialApiService.getFixture(fixtureId)
      if (fixture) useMundialLiveStore.getState().upsertFixture(fixture)
      return fixture
    },
    enabled,
    initialData: known,
    initialDataUpdatedAt: () => (known && isTerminalStatus(known.status) ? Date.now() : 0),
    staleTime({ state: { data } }) {
      if (!data) return 0
      return isOver(data) ? FIXTURE_SINGLE_FINAL_TTL_MS : FIXTURE_SINGLE_LIVE_TTL_MS
    },
    refetchInterval({ state: { data } }) {
      if (isOver(data)) return false
      return data && isLiveForPolling(data.status) ? FIXTURE_SINGLE_LIVE_TTL_MS : LIVE_POLL_INTERVAL_MS
    },
    refetchOnWindowFocus: ({ state }) => !isOver(state.data) && 'always',
    refetchOnReconnect: ({ state }) => !isOver(state.data) && 'always',
  })

  // The same record as in every list, where one has the match.
  const fixture = known ?? fixtureQuery.data ?? null
  const isLive = fixture !== null && isLiveForPolling(fixture.status)
  const whileLive = {
    enabled,
    refetchInterval: isLive && LIVE_POLL_INTERVAL_MS,
    refetchOnWindowFocus: isLive && 'always',
    refetchOnReconnect: isLive ? 'always' : true,
  } as const

  const events = useQuery({
    ...whileLive,
    queryKey: ['mundial', 'events', fixtureId],
    queryFn: () => mundialApiService.getFixtureEvents(fixtureId),
    staleTime: unlessEmpty(isLive ? FIXTURE_STATS_TTL_MS : ALL_FIXTURES_TTL_MS),
  })
  const lineups = useQuery({
    ...whileLive,
    queryKey: ['mundial', 'lineups', fixtureId],
    queryFn: () => mundialApiService.getFixtureLineups(fixtureId),
    staleTime: unlessEmpty(LINEUPS_TTL_MS),
  })
  const statistics = useQuery({
    ...whileLive,
    queryKey: ['mundial', 'statistics', fixtureId],
    queryFn: () => mundialApiService.getFixtureStatistics(fixtureId),
    staleTime: unlessEmpty(FIXTURE_STATS_TTL_MS),
  })

  // A goal belongs in the reports as soon as it is in the score, and so does what came before the final whistle.
  const { home, away } = fixture?.goals ?? {}
  useEffect(() => {
    if (!isLive) return
    return () => {
      for (const report of REPORTS) void client.invalidateQueries({ queryKey: ['mundial', report, fixtureId] })
    }
  }, [client, fixtureId, isLive, home, away])

  return {
    fixture,
    events: events.data ?? NO_EVENTS,
    lineups: lineups.data ?? NO_LINEUPS,
    statistics: statistics.data ?? NO_STATISTICS,
    isLive,
    isLoading: fixtureQuery.isLoading || events.isLoading,
    error: fixtureQuery.error,
    refetch: () => Promise.all([fixtureQuery, events, lineups, statistics].map((query) => query.refetch())),
  }
}

/** How long a report is fresh. One that came empty is asked for again at the next visit. */
const unlessEmpty =
  (ms: number) =>
  ({ state }: { state: { data?: unknown[] } }) =>
    state.data?.length ? ms : 0

const isOver = (fixture?: { status: string } | null) => Boolean(fixture && isTerminalStatus(fixture.status))

const NO_EVENTS: FixtureEvent[] = []
const NO_LINEUPS: FixtureLineup[] = []
const NO_STATISTICS: FixtureStatistics[] = []
