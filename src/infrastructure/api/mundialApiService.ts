import type { PlayerRank } from '@/domain/entities/mundial'
import { MUNDIAL_CONFIG } from '@/shared/config/mundial'
import { log } from '@/shared/lib/log'
import {
  parseCoach,
  parseFixtureEvent,
  parseFixtureStatistics,
  parseLineup,
  parsePlayerRank,
  parseStandings,
  parseWorldCupFixture,
} from '@/shared/utils/parsers/parseMundial'
import { readList, readRecord, readText } from '@/shared/utils/read'
import { createClient } from './client'

const { LEAGUE_ID, SEASON, MEXICO_TEAM_ID } = MUNDIAL_CONFIG
const TOURNAMENT = { leagueId: LEAGUE_ID, season: SEASON }
/** More than these the service does not answer at once. */
const BATCH_SIZE = 20

const client = createClient({ base: 'MUNDIAL_BFF_URL', root: '/api/sports/football' })

/** Where another tournament than ours is meant. */
interface Tournament {
  leagueId?: number | null
  season?: number | null
}

const named = ({ leagueId, season }: Tournament = {}) => ({ leagueId: leagueId ?? LEAGUE_ID, season: season ?? SEASON })

/** The reply's `data`. The service also reports failures with status 200: `ok` is false, or neither is there. */
async function readData(operation: string, path: string, query?: Record<string, string | number | undefined>) {
  const response = await client.send(path, { query })
  const { data, ok = data !== undefined } = readRecord(await response.json())
  if (!response.ok || ok === false) {
    log.error(`[mundialApiService] ${operation}`, { status: response.status })
    throw new Error(`${operation} → ${response.status}`)
  }
  return Array.isArray(data) ? (data as unknown[]) : []
}

async function readFixtures(operation: string, path: string, query?: Record<string, string | number | undefined>) {
  return (await readData(operation, path, query)).map(parseWorldCupFixture).filter((fixture) => fixture !== null)
}

const readPlayers = async (operation: string, path: string, query: Record<string, number>) =>
  (await readData(operation, path, query)).map(parsePlayerRank)

/** The World Cup's fixtures, tables and match reports. */
export const mundialApiService = {
  /** All matches, or those of one UTC date. */
  getFixtures: (date?: string, tournament?: Tournament) =>
    readFixtures('getFixtures', '/fixtures', { ...named(tournament), date: date || undefined }),

  getAllFixtures: (tournament?: Tournament) => readFixtures('getAllFixtures', '/fixtures', named(tournament)),

  getLiveFixtures: (tournament?: Tournament) =>
    readFixtures('getLiveFixtures', '/fixtures/live', { leagueIds: named(tournament).leagueId }),

  getMexicoFixtures: () => readFixtures('getMexicoFixtures', '/fixtures', { ...TOURNAMENT, teamId: MEXICO_TEAM_ID }),

  async getFixturesByIds(ids: number[]) {
    if (!ids.length) return []
    if (ids.length > BATCH_SIZE) {
      log.warn('[mundialApiService] getFixturesByIds: truncating to 20', { total: ids.length })
    }
    return readFixtures('getFixturesByIds', '/fixtures/batch', { ids: ids.slice(0, BATCH_SIZE).join('-') })
  },

  /** Null when the service doesn't know the match. */
  async getFixture(id: number) {
    const [fixture] = await readData('getFixture', `/fixtures/${id}`)
    return fixture === undefined ? null : parseWorldCupFixture(fixture)
  },

  getFixtureEvents: async (id: number) =>
    (await readData('getFixtureEvents', `/fixtures/${id}/events`)).map(parseFixtureEvent),

  getFixtureLineups: async (id: number) =>
    (await readData('getFixtureLineups', `/fixtures/${id}/lineups`)).map(parseLineup),

  getFixtureStatistics: async (id: number) =>
    (await readData('getFixtureStatistics', `/fixtures/${id}/statistics`)).map(parseFixtureStatistics),

  /** One table for each group, group A first. */
  async getStandings() {
    const [first] = await readData('getStandings', '/standings', TOURNAMENT)
    const { standings } = readRecord(readRecord(first).league)
    return Array.isArray(standings) ? standings.map(parseStandings) : []
  },

  getRounds: async () =>
    readList(await readData('getRounds', '/rounds', TOURNAMENT), (round) => readText(round) || null),

  getFixturesByRound: (round: string) => readFixtures('getFixturesByRound', '/fixtures', { ...TOURNAMENT, round }),

  getTeamFixtures: (teamId: number) => readFixtures('getTeamFixtures', '/fixtures', { ...TOURNAMENT, teamId }),

  /** The last five matches of two teams against each other. */
  getHeadToHead: (teamAId: number, teamBId: number) =>
    readFixtures('getHeadToHead', '/headtohead', { teamAId, teamBId, last: 5 }),

  getTopScorers: () => readPlayers('getTopScorers', '/players/topscorers', TOURNAMENT),

  getTopAssists: () => readPlayers('getTopAssists', '/players/topassists', TOURNAMENT),

  getMexicoPlayers: () => readPlayers('getMexicoPlayers', '/players', { teamId: MEXICO_TEAM_ID, season: SEASON }),

  // The service does not have these yet.
  getFixturePlayers: async (_fixtureId: number): Promise<PlayerRank[]> => [],
  getPrediction: async (_fixtureId: number): Promise<unknown> => null,
  getFixtureInjuries: async (_fixtureId: number): Promise<unknown[]> => [],
  getTeamInjuries: async (_teamId: number): Promise<unknown[]> => [],
  getTopYellowCards: async (): Promise<PlayerRank[]> => [],

  async getCoach(teamId: number) {
    const [coach] = await readData('getCoach', '/coachs', { teamId })
    return coach === undefined ? null : parseCoach(coach)
  },
}
