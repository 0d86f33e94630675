import { useQuery } from '@tanstack/react-query'
import type { WorldCupFixture } from '@/domain/entities/mundial'
import { mundialApiService } from '@/infrastructure/api/mundialApiService'
import { MUNDIAL_CONFIG } from '@/shared/config/mundial'
import { isPlayed, isTerminalStatus, scoreOf } from '@/shared/utils/mundialFixtures'

const { MEXICO_TEAM_ID, MEXICO_FIXTURES_TTL_MS, LIVE_FIXTURES_STALE_MS } = MUNDIAL_CONFIG
const NONE: WorldCupFixture[] = []

/** How long their records are good for: until the next kickoff, and only for a moment while one is played. */
function freshFor(fixtures = NONE) {
  const kickoffs = fixtures.filter(({ status }) => !isTerminalStatus(status)).map(({ timestamp }) => timestamp * 1000)
  const wait = Math.min(...kickoffs) - Date.now()
  return Math.min(MEXICO_FIXTURES_TTL_MS, Math.max(LIVE_FIXTURES_STALE_MS, wait))
}

/** The national team's matches and what they add up to. */
export function useMexicoFixtures() {
  const {
    data: fixtures = NONE,
    isLoading,
    error,
    refetch,
  } = useQuery({
    queryKey: ['mundial', 'mexico-fixtures'],
    queryFn: mundialApiService.getMexicoFixtures,
    staleTime: ({ state }) => freshFor(state.data),
    refetchInterval: ({ state }) => freshFor(state.data),
    refetchOnWindowFocus: true,
  })
  return { fixtures, summary: summarize(fixtures), isLoading, error, refetch }
}

export function summarize(fixtures: WorldCupFixture[]) {
  const results = fixtures.filter(({ status }) => isPlayed(status)).map(resultOf)
  return {
    played: results.length,
    won: results.filter(({ own, other }) => own > other).length,
    goals: results.reduce((sum, { own }) => sum + own, 0),
    total: fixtures.length,
  }
}

function resultOf(fixture: WorldCupFixture) {
  const { home, away } = scoreOf(fixture) ?? {}
  const isHome = fixture.teams.home.id === MEXICO_TEAM_ID
  return { own: (isHome ? home : away) ?? 0, other: (isHome ? away : home) ?? 0 }
}
