/*
 * Checks the football service over real HTTP at chosen moments of the tournament. One server runs
 * for all tests and reads a clock variable that each test sets before it asks for anything.
 * Answers go through the app's own parsers, so the tests also show that the demo's data has the
 * shape the app expects.
 */
import {
  parseCoach,
  parseFixtureEvent,
  parseLineup,
  parsePlayerRank,
  parseStandings,
  parseWorldCupFixture,
} from '@/shared/utils/parsers/parseMundial'
import { createDemoServer } from '../server'

const MINUTE = 60_000
const KICKOFF = Date.parse('2026-06-11T19:00:00Z')

/**
 * The server calls a function that reads this variable, so an assignment moves its clock at once,
 * without a restart.
 */
let now = KICKOFF
const server = createDemoServer({ now: () => now })
let origin: string
beforeAll(async () => {
  // Port 0 lets the system choose a free port, and listen returns the address to use.
  origin = await server.listen({ port: 0, host: '127.0.0.1' })
})
afterAll(() => server.close())

async function get<T>(path: string, parse: (entry: unknown) => T) {
  const { data } = await (await fetch(`${origin}/servicios/mundial/api/sports/football${path}`)).json()
  return (data as unknown[]).map(parse)
}
const allFixtures = () => get('/fixtures?leagueId=1&season=2026', (entry) => parseWorldCupFixture(entry)!)

it('plays the opening match by the clock', async () => {
  const seen = []
  // The clock runs through the break, but the match minute does not: 20 minutes after kick-off is
  // minute 21, while 70 is minute 53 and 74 is minute 57.
  for (const minutes of [-1, 20, 30, 50, 70, 74, 200]) {
    now = KICKOFF + minutes * MINUTE
    const [fixture] = await get('/fixtures/501', parseWorldCupFixture)
    const { status, elapsed, goals, score } = fixture!
    const events = await get('/fixtures/501/events', parseFixtureEvent)
    const goalEvents = events.filter(({ type }) => type === 'Goal').length
    // The score and the list of events must agree at each moment. Before kick-off the goals are
    // null and count as 0.
    expect(goalEvents).toBe((goals.home ?? 0) + (goals.away ?? 0))
    seen.push([status, elapsed, goals.home, goals.away, score.fulltime.home])
  }
  expect(seen).toEqual([
    ['NS', null, null, null, null],
    ['1H', 21, 0, 0, null],
    ['1H', 31, 1, 0, null],
    ['HT', 45, 1, 0, null],
    ['2H', 53, 1, 0, null],
    ['2H', 57, 2, 0, null],
    ['FT', 90, 2, 1, 2],
  ])
  expect(await get('/fixtures/501/lineups', parseLineup)).toHaveLength(2)
})

it('keeps the teams of the last rounds open until earlier matches decide them', async () => {
  const undecided = async (date: string) => {
    now = Date.parse(date)
    const fixtures = await allFixtures()
    expect(fixtures).toHaveLength(104)
    // A match counts once, whether one team or both are still open.
    return fixtures.filter(({ teams }) => !teams.home.id || !teams.away.id).length
  }
  // All 32 knockout matches are open during the group stage. Once the groups are over, the 16
  // matches of the first round have their teams and 16 remain.
  expect(await undecided('2026-06-20T12:00:00Z')).toBe(32)
  expect(await undecided('2026-06-28T12:00:00Z')).toBe(16)
  expect(await undecided('2026-07-20T12:00:00Z')).toBe(0)
})

it('counts a match in the tables once it is over', async () => {
  now = KICKOFF + 200 * MINUTE
  // Each league entry holds a list of groups, so the first index below picks the group and the
  // second the team at its top.
  const [first] = await get('/standings?leagueId=1&season=2026', (entry) =>
    (entry as { league: { standings: unknown[] } }).league.standings.map(parseStandings),
  )
  expect(first).toHaveLength(12)
  expect(first![0]![0]).toMatchObject({ team: { code: 'MEX' }, points: 3, all: { played: 1, win: 1 } })
})

it('counts what players did and which teams met, as far as the matches have got', async () => {
  now = KICKOFF - 60 * MINUTE
  expect(await get('/players/topscorers', parsePlayerRank)).toEqual([])
  // The two teams are due to meet in an hour, but a match that has not begun is not listed as a
  // meeting.
  expect(await get('/headtohead?teamAId=16&teamBId=1531&last=5', parseWorldCupFixture)).toEqual([])

  now = KICKOFF + 200 * MINUTE
  const goals = (players: ReturnType<typeof parsePlayerRank>[]) =>
    players.reduce((sum, player) => sum + (player.goals.total ?? 0), 0)
  expect(goals(await get('/players/topscorers', parsePlayerRank))).toBe(5)
  // These two goals are the home side's in match 501, which the meeting below reports as 2 to 1.
  expect(goals(await get('/players?teamId=16', parsePlayerRank))).toBe(2)
  const [met] = await get('/headtohead?teamAId=16&teamBId=1531&last=5', parseWorldCupFixture)
  expect(met).toMatchObject({ id: 501, goals: { home: 2, away: 1 } })
  expect(await get('/coachs?teamId=16', parseCoach)).toHaveLength(1)
})
