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
export function useCalendario() {
  const { isLoading, error, refetch } = useQuery({
    queryKey: ['mundial', 'all-fixtures'],
    queryFn: fetchAllFixtures,
    staleTime: MUNDIAL_CONFIG.ALL_FIXTURES_TTL_MS,
    refetchOnWindowFocus: true,
  })
  const fixtures = useMundialLiveStore(({ allFixtures }) => allFixtures)
  return { sections: groupByDay(fixtures), isLoading, error, refetch }
}

function groupByDay(fixtures: WorldCupFixture[]): CalendarSection[] {
  const days = new Map<string, WorldCupFixture[]>()
  for (const fixture of fixtures) {
    const date = formatISODateCDMX(fixture.timestamp)
    const day = days.get(date)
    if (day) day.push(fixture)
    else days.set(date, [fixture])
  }
  return Array.from(days, ([date, data]) => ({ title: formatDateCDMX(data[0]!.timestamp), date, data }))
}
