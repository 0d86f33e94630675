import type { WorldCupStanding } from '@/domain/entities/mundial'
import { MUNDIAL_CONFIG } from '@/shared/config/mundial'

/** By points, then by goal difference; equal teams keep the order of their groups. Each stands once, at its best place. */
export function rankTeams(standings: WorldCupStanding[][]) {
  const ranked = standings.flat().sort((a, b) => b.points - a.points || b.goalsDiff - a.goalsDiff)
  const seen = new Set<number>()
  const once = ranked.filter(({ team: { id } }) => !seen.has(id) && seen.add(id))
  return once.slice(0, MUNDIAL_CONFIG.TOP_TEAMS_LIMIT)
}
