import { useQuery } from '@tanstack/react-query'
import { mundialApiService } from '@/infrastructure/api/mundialApiService'
import { MUNDIAL_CONFIG } from '@/shared/config/mundial'
import { useMundialLiveStore } from './useMundialLiveStore'

async function fetchStandings() {
  const standings = await mundialApiService.getStandings()
  if (!standings.length) throw new Error('getStandings → empty')
  useMundialLiveStore.getState().setStandings(standings)
  return standings
}

/** The tables of the groups, group A first. Those of an earlier visit stay while new ones are on their way. */
export function useMundialStandings({ enabled = true } = {}) {
  const { isLoading, error, refetch } = useQuery({
    queryKey: ['mundial', 'standings'],
    queryFn: fetchStandings,
    staleTime: MUNDIAL_CONFIG.STANDINGS_TTL_MS,
    refetchOnWindowFocus: true,
    enabled,
  })
  return { standings: useMundialLiveStore(({ standings }) => standings), isLoading, error, refetch }
}
