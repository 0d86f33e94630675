import { useQuery } from '@tanstack/react-query'
import type { WorldCupFixture } from '@/domain/entities/mundial'
import { MUNDIAL_CONFIG } from '@/shared/config/mundial'
import { formatDateCDMX, formatISODateCDMX } from '@/shared/utils/mundialFixtures'
import { fetchAllFixtures } from './fetchAllFixtures'
import { useMundialLiveStore } from './useMundialLiveStore'

export interface CalendarSection {
  /** The day as readers write it. */
  title: string
  /** "2026-06-11" */
  date: string
  data: WorldCupFixture[]
}

/** Every match of the tournament, day by day, in the service's order. */
export function useCalendario(mode: 'by-date' | 'by-round' = 'by-date') {
  const { isLoading, error, refetch } = useQuery({
    queryKey: ['mundial', 'all-fixtures'],
    queryFn: fetchAllFixtures,
    staleTime: MUNDIAL_CONFIG.ALL_FIXTURES_TTL_MS,
    refetchOnWindowFocus: true,
  })
  const fixtures = useMundialLiveStore(({ allFixtures }) => allFixtures)
  return { sections: group(fixtures, mode), isLoading, error, refetch }
}

function group(fixtures: WorldCupFixture[], mode: 'by-date' | 'by-round'): CalendarSection[] {
  const groups = new Map<string, WorldCupFixture[]>()
  for (const fixture of fixtures) {
    const key = mode === 'by-date' ? formatISODateCDMX(fixture.timestamp) : fixture.round
    const others = groups.get(key)
    if (others) others.push(fixture)
    else groups.set(key, [fixture])
  }
  return Array.from(groups, ([key, data]) => {
    const { timestamp } = data[0]!
    return { title: mode === 'by-date' ? formatDateCDMX(timestamp) : key, date: formatISODateCDMX(timestamp), data }
  })
}
