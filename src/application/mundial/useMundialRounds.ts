import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { mundialApiService } from '@/infrastructure/api/mundialApiService'
import { MUNDIAL_CONFIG } from '@/shared/config/mundial'
import { useMundialLiveStore } from './useMundialLiveStore'

const NONE: string[] = []

async function fetchRounds() {
  const rounds = await mundialApiService.getRounds()
  if (!rounds.length) throw new Error('getRounds → empty')
  return rounds
}

/** The tournament's rounds and the matches of the chosen one: the first, until the reader chooses. */
export function useMundialRounds() {
  const {
    data: rounds = NONE,
    isLoading,
    error,
    refetch,
  } = useQuery({
    queryKey: ['mundial', 'rounds'],
    queryFn: fetchRounds,
    staleTime: MUNDIAL_CONFIG.ROUNDS_TTL_MS,
  })
  const [chosen, setSelectedRound] = useState<string>()
  const selectedRound = chosen ?? rounds[0]
  const allFixtures = useMundialLiveStore((state) => state.allFixtures)
  const fixturesByRound = allFixtures.filter(({ round }) => round === selectedRound)
  return { rounds, selectedRound, setSelectedRound, fixturesByRound, isLoading, error, refetch }
}
