import type {
  Coach,
  FixtureEvent,
  FixtureLineup,
  FixtureStatistics,
  LineupPlayer,
  PlayerRank,
  Score,
  WorldCupFixture,
  WorldCupStanding,
  WorldCupTeam,
} from '@/domain/entities/mundial'
import { getTeamCode, getTeamName } from '@/shared/config/mundialTeams'
import { MEXICO_OFFSET_MS } from '../mexicoTime'
import { isRecord, readNumber, readRecord, readText, type Raw } from '../read'

// A list that lacks a match would take it off the reader's screen, so an entry without one of its parts fails them all
// and what the reader has stays.

function partOf(record: unknown, name: string): Raw {
  const part = readRecord(record)[name]
  if (!isRecord(part)) throw new Error(`World Cup record without "${name}"`)
  return part
}

function listOf(record: unknown, name: string): unknown[] {
  const list = readRecord(record)[name]
  if (!Array.isArray(list)) throw new Error(`World Cup record without "${name}"`)
  return list
}

const numberOrNull = (value: unknown) => readNumber(value) ?? null
const textOrNull = (value: unknown) => readText(value) || null
const personOf = (raw: Raw) => ({ id: numberOrNull(raw.id), name: textOrNull(raw.name) })

/** The service names teams in English; the newspaper has one name for each. */
function parseTeam(raw: Raw): WorldCupTeam {
  const id = readNumber(raw.id, 0)
  return { id, name: getTeamName(id), code: getTeamCode(id), logo: readText(raw.logo) }
}

function parseTeamName(raw: Raw) {
  const { id, name } = parseTeam(raw)
  return { id, name }
}

const parseScore = (raw: Raw): Score => ({ home: numberOrNull(raw.home), away: numberOrNull(raw.away) })

/** Null for a match without an id, which nothing could open, or with a kickoff on no calendar: no list could place it. */
export function parseWorldCupFixture(raw: unknown): WorldCupFixture | null {
  const fixture = partOf(raw, 'fixture')
  const id = readNumber(fixture.id)
  const timestamp = readNumber(fixture.timestamp, NaN)
  if (id === undefined || Number.isNaN(new Date(timestamp * 1000 + MEXICO_OFFSET_MS).getTime())) return null
  const status = partOf(fixture, 'status')
  const venue = partOf(fixture, 'venue')
  const teams = partOf(raw, 'teams')
  const score = partOf(raw, 'score')
  const league = partOf(raw, 'league')
  return {
    id,
    date: readText(fixture.date),
    timestamp,
    status: readText(status.short),
    elapsed: numberOrNull(status.elapsed),
    venue: { id: numberOrNull(venue.id), name: readText(venue.name), city: readText(venue.city) },
    teams: { home: parseTeam(partOf(teams, 'home')), away: parseTeam(partOf(teams, 'away')) },
    goals: parseScore(partOf(raw, 'goals')),
    score: {
      halftime: parseScore(partOf(score, 'halftime')),
      fulltime: parseScore(partOf(score, 'fulltime')),
      extratime: parseScore(partOf(score, 'extratime')),
      penalty: parseScore(partOf(score, 'penalty')),
    },
    round: readText(league.round),
    league: { id: readNumber(league.id, 0), season: readNumber(league.season, 0) },
  }
}

/** The table of one group. */
export function parseStandings(rows: unknown): WorldCupStanding[] {
  return (Array.isArray(rows) ? rows : []).map((row: unknown) => {
    const { rank, points, goalsDiff, group, form, status, all } = readRecord(row)
    const { played, win, draw, lose, goals } = readRecord(all)
    const { for: scored, against } = readRecord(goals)
    return {
      rank: readNumber(rank, 0),
      team: parseTeam(partOf(row, 'team')),
      points: readNumber(points, 0),
      goalsDiff: readNumber(goalsDiff, 0),
      group: readText(group),
      form: readText(form),
      status: readText(status, 'same'),
      all: {
        played: readNumber(played, 0),
        win: readNumber(win, 0),
        draw: readNumber(draw, 0),
        lose: readNumber(lose, 0),
        goals: { for: readNumber(scored, 0), against: readNumber(against, 0) },
      },
    }
  })
}

export function parseFixtureEvent(raw: unknown): FixtureEvent {
  const time = partOf(raw, 'time')
  const { type, detail } = readRecord(raw)
  return {
    time: { elapsed: numberOrNull(time.elapsed), extra: numberOrNull(time.extra) },
    team: parseTeamName(partOf(raw, 'team')),
    player: personOf(partOf(raw, 'player')),
    assist: personOf(partOf(raw, 'assist')),
    type: readText(type),
    detail: readText(detail),
  }
}

const POSITIONS = ['G', 'D', 'M', 'F'] as const

function parseLineupPlayer(entry: unknown): LineupPlayer {
  const player = partOf(entry, 'player')
  return {
    ...personOf(player),
    number: numberOrNull(player.number),
    pos: POSITIONS.find((position) => position === player.pos) ?? null,
    grid: textOrNull(player.grid),
  }
}

export function parseLineup(raw: unknown): FixtureLineup {
  return {
    team: parseTeamName(partOf(raw, 'team')),
    coach: personOf(partOf(raw, 'coach')),
    formation: textOrNull(readRecord(raw).formation),
    startXI: listOf(raw, 'startXI').map(parseLineupPlayer),
    substitutes: listOf(raw, 'substitutes').map(parseLineupPlayer),
  }
}

const portraitOf = (raw: Raw) => ({
  ...personOf(raw),
  age: numberOrNull(raw.age),
  nationality: textOrNull(raw.nationality),
  photo: textOrNull(raw.photo),
})

const NO_TEAM: WorldCupTeam = { id: 0, name: '', code: '', logo: '' }

/** Only the first of a player's statistics counts. */
export function parsePlayerRank(raw: unknown): PlayerRank {
  const [first] = listOf(raw, 'statistics')
  const { games, goals, cards } = readRecord(first)
  const { yellow, red } = readRecord(cards)
  return {
    player: { ...portraitOf(partOf(raw, 'player')), position: textOrNull(readRecord(games).position) },
    team: first === undefined ? NO_TEAM : parseTeam(partOf(first, 'team')),
    goals: { total: numberOrNull(readRecord(goals).total), assists: numberOrNull(readRecord(goals).assists) },
    cards: { yellow: readNumber(yellow, 0), red: readNumber(red, 0) },
  }
}

export function parseCoach(raw: unknown): Coach {
  const coach = readRecord(raw)
  return { ...portraitOf(coach), firstName: textOrNull(coach.firstname), lastName: textOrNull(coach.lastname) }
}

export function parseFixtureStatistics(raw: unknown): FixtureStatistics {
  const team = partOf(raw, 'team')
  return {
    team: { id: readNumber(team.id, 0), name: readText(team.name) },
    statistics: listOf(raw, 'statistics').map((entry) => {
      const { type, value } = readRecord(entry)
      return { type: readText(type), value: typeof value === 'number' || typeof value === 'string' ? value : null }
    }),
  }
}
