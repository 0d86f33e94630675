/*
 * Builds a complete match from a few overrides, turning team ids into full teams and number pairs
 * into home and away objects.
 */
import type { WorldCupFixture } from '@/domain/entities/mundial'
import { getTeamCode, getTeamName } from '@/shared/config/mundialTeams'

/**
 * One object shared by every fixture and its empty scores, so a test that mutates it changes them
 * all.
 */
const NONE = { home: null, away: null }

interface Given extends Partial<Omit<WorldCupFixture, 'teams' | 'goals'>> {
  /**
   * Team ids, not goals: the name and code are looked up from them.
   */
  home?: number
  away?: number
  goals?: [number | null, number | null]
  /** After 90 minutes. */
  fulltime?: [number | null, number | null]
}

const pair = ([home, away]: [number | null, number | null]) => ({ home, away })
const team = (id: number) => ({ id, name: getTeamName(id), code: getTeamCode(id), logo: '' })

/** A match of the World Cup: Mexico against South Africa, not yet begun, unless told otherwise. */
export function makeFixture({ home = 16, away = 1531, goals, fulltime, ...given }: Given = {}): WorldCupFixture {
  // `given` is spread last, so a passed `score` replaces the whole one, `fulltime` included.
  return {
    id: 501,
    date: '2026-06-11T19:00:00+00:00',
    timestamp: Date.parse('2026-06-11T19:00:00Z') / 1000,
    status: 'NS',
    elapsed: null,
    venue: { id: 1, name: 'Estadio Central', city: 'Ciudad de México' },
    teams: { home: team(home), away: team(away) },
    goals: goals ? pair(goals) : NONE,
    score: { halftime: NONE, fulltime: fulltime ? pair(fulltime) : NONE, extratime: NONE, penalty: NONE },
    round: 'Group Stage - 1',
    league: { id: 1, season: 2026 },
    ...given,
  }
}
