import type { Score, WorldCupFixture, WorldCupTeam } from '@/domain/entities/mundial'

const NONE: Score = { home: null, away: null }
const team = (id: number, name: string, code: string): WorldCupTeam => ({ id, name, code, logo: '' })

type Match = Pick<WorldCupFixture, 'id' | 'date' | 'round'> & {
  home: WorldCupTeam
  away: WorldCupTeam
  stadium: string
  city: string
}

const fixture = ({ home, away, stadium, city, ...match }: Match): WorldCupFixture => ({
  ...match,
  timestamp: Date.parse(match.date) / 1000,
  status: 'NS',
  elapsed: null,
  venue: { id: match.id - 900_001 + 1001, name: stadium, city },
  teams: { home, away },
  goals: NONE,
  score: { fulltime: NONE, halftime: NONE, extratime: NONE, penalty: NONE },
  league: { id: 1, season: 2026 },
})

const inPlay = (match: Match, status: string, elapsed: number, goals: Score, halftime = NONE): WorldCupFixture => {
  const waiting = fixture(match)
  return { ...waiting, status, elapsed, goals, score: { ...waiting.score, fulltime: goals, halftime } }
}

export const DEV_LIVE_FIXTURES = [
  inPlay(
    {
      id: 900001,
      date: '2026-06-02T16:00:00+00:00',
      home: team(2300, 'USA', 'USA'),
      away: team(2302, 'Canada', 'CAN'),
      round: 'Group Stage - 1',
      stadium: 'Estadio Pacífico',
      city: 'Los Angeles',
    },
    '2H',
    65,
    { home: 1, away: 1 },
    { home: 0, away: 1 },
  ),
  inPlay(
    {
      id: 900002,
      date: '2026-06-02T18:00:00+00:00',
      home: team(16, 'Mexico', 'MEX'),
      away: team(2310, 'Honduras', 'HON'),
      round: 'Group Stage - 1',
      stadium: 'Estadio Central',
      city: 'Ciudad de Mexico',
    },
    '1H',
    35,
    { home: 0, away: 0 },
  ),
]

export const DEV_TODAY_FIXTURES = [
  fixture({
    id: 900003,
    date: '2026-06-02T21:00:00+00:00',
    home: team(6, 'Brazil', 'BRA'),
    away: team(25, 'Germany', 'GER'),
    round: 'Group Stage - 2',
    stadium: 'Estadio de las Marismas',
    city: 'Nueva Jersey',
  }),
  fixture({
    id: 900004,
    date: '2026-06-02T23:00:00+00:00',
    home: team(2, 'France', 'FRA'),
    away: team(35, 'Morocco', 'MAR'),
    round: 'Group Stage - 2',
    stadium: 'Estadio Las Praderas',
    city: 'Dallas',
  }),
]

export const DEV_NEXT_FIXTURES = [
  fixture({
    id: 900005,
    date: '2026-06-03T17:00:00+00:00',
    home: team(26, 'Argentina', 'ARG'),
    away: team(2315, 'Ecuador', 'ECU'),
    round: 'Group Stage - 3',
    stadium: 'Estadio de las Rosas',
    city: 'Pasadena',
  }),
  fixture({
    id: 900006,
    date: '2026-06-03T20:00:00+00:00',
    home: team(9, 'Spain', 'ESP'),
    away: team(27, 'Portugal', 'POR'),
    round: 'Group Stage - 3',
    stadium: 'Estadio Bahía Norte',
    city: 'Santa Clara',
  }),
  fixture({
    id: 900007,
    date: '2026-06-03T23:00:00+00:00',
    home: team(10, 'England', 'ENG'),
    away: team(1118, 'Netherlands', 'NED'),
    round: 'Group Stage - 3',
    stadium: 'Estadio del Faro',
    city: 'Boston',
  }),
]
