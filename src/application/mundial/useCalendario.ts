import { useQuery } from '@tanstack/react-query'
import type { WorldCupFixture } from '@/domain/entities/mundial'
import { MUNDIAL_CONFIG } from '@/shared/config/mundial'
import { formatDateCDMX } from '@/shared/utils/mundialFixtures'
import { fetchAllFixtures } from './fetchAllFixtures'
import { useMundialLiveStore } from './useMundialLiveStore'

export interface CalendarSection {
  /** The day as readers write it. */
  title: string
  data: WorldCupFixture[]
}

/** Every match of the tournament, day by day, in the service's order. */
export function useCalendario() {
  const { isLoading, error, refetch } = useQuery({
    queryKey: ['mundial', 'all-fixtures'],
    queryFn: fetchAllFixtures,
    staleTime: MUNDIAL_CONFIG.ALL_FIXTURES_TTL_MS,
  })
  const fixtures = useMundialLiveStore(({ allFixtures }) => allFixtures)
  return { sections: groupByDay(fixtures), isLoading, error, refetch }
}

function groupByDay(fixtures: WorldCupFixture[]): CalendarSection[] {
  const days = new Map<string, WorldCupFixture[]>()
  for (const fixture of fixtures) {
    const title = formatDateCDMX(fixture.timestamp)
    const day = days.get(title)
    if (day) day.push(fixture)
    else days.set(title, [fixture])
  }
  return Array.from(days, ([title, data]) => ({ title, data }))
}
