import { useQuery } from '@tanstack/react-query'
import type { WorldCupFixture } from '@/domain/entities/mundial'
import { mundialApiService } from '@/infrastructure/api/mundialApiService'
import { MUNDIAL_CONFIG } from '@/shared/config/mundial'
import { isLiveForPolling, isPlayed, scoreOf } from '@/shared/utils/mundialFixtures'

const { MEXICO_TEAM_ID, MEXICO_FIXTURES_TTL_MS, LIVE_FIXTURES_STALE_MS } = MUNDIAL_CONFIG
const NONE: WorldCupFixture[] = []

/** The national team's matches and what they add up to. While one is played, every visit asks for its score. */
export function useMexicoFixtures() {
  const {
    data: fixtures = NONE,
    isLoading,
    error,
    refetch,
  } = useQuery({
    queryKey: ['mundial', 'mexico-fixtures'],
    queryFn: mundialApiService.getMexicoFixtures,
    staleTime: ({ state }) =>
      state.data?.some(({ status }) => isLiveForPolling(status)) ? LIVE_FIXTURES_STALE_MS : MEXICO_FIXTURES_TTL_MS,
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
