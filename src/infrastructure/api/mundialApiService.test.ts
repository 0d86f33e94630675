import { mundialApiService } from './mundialApiService'

const request = jest.spyOn(globalThis, 'fetch')
jest.spyOn(console, 'error').mockImplementation()

const reply = (body: unknown, status = 200) => request.mockResolvedValueOnce(Response.json(body, { status }))
const asked = () => new URL(String(request.mock.lastCall![0]))

const NONE = { home: null, away: null }
const fixture = {
  fixture: { id: 7, date: '2026-06-11T19:00:00+00:00', timestamp: 1781204400, status: { short: 'NS' }, venue: {} },
  league: { id: 1, season: 2026, round: 'Final' },
  teams: { home: { id: 16, name: 'Mexico' }, away: { id: 999, name: 'Nowhere' } },
  goals: NONE,
  score: { halftime: NONE, fulltime: NONE, extratime: NONE, penalty: NONE },
}

beforeEach(() => request.mockReset())

it('names teams by our own table and fills what the service leaves out', async () => {
  reply({ ok: true, data: [fixture] })
  const [first] = await mundialApiService.getFixtures('2026-06-11')
  expect(asked().href).toBe(
    'https://mundial.trevandal.test/api/sports/football/fixtures?leagueId=1&season=2026&date=2026-06-11',
  )
  expect(first).toMatchObject({
    status: 'NS',
    elapsed: null,
    venue: { name: '', city: '' },
    teams: { home: { name: 'México', code: 'MEX', logo: '' }, away: { name: 'T_999', code: 'T_999' } },
  })
})

it.each([
  ['reports failure with status 200', { ok: false, data: [] }, 200, 'getAllFixtures → 200'],
  ['answers 404', { error: 'nothing' }, 404, 'getAllFixtures → 404'],
  ['sends a match without its score', { data: [fixture, { ...fixture, score: undefined }] }, 200, 'score'],
])('fails when the service %s', async (_case, body, status, message) => {
  reply(body, status)
  const failure = await mundialApiService.getAllFixtures().catch((error: unknown) => error)
  expect(failure).toMatchObject({ message: expect.stringContaining(message) })
  // The query cache gives up at once on errors that carry a status of 4xx.
  expect(failure).not.toHaveProperty('status')
})

it.each([{ timestamp: 1e13 }, { timestamp: null }, { timestamp: 'mañana' }, { id: null }])(
  'leaves out a match with %j, and no other',
  async (damage) => {
    reply({ data: [{ ...fixture, fixture: { ...fixture.fixture, id: 8, ...damage } }, fixture] })
    expect((await mundialApiService.getAllFixtures()).map(({ id }) => id)).toEqual([7])
  },
)

const player = { id: 9, name: 'R. Quintana', age: '27', nationality: null }
const statistics = [{ team: { id: 16 }, games: { position: 'Attacker' }, goals: { total: 3 }, cards: null }]
const scorer = {
  player: { id: 9, name: 'R. Quintana', age: 27, nationality: null, photo: null, position: 'Attacker' },
  team: { id: 16, name: 'México', code: 'MEX', logo: '' },
  goals: { total: 3, assists: null },
  cards: { yellow: 0, red: 0 },
}
const { getCoach, getFixturesByRound, getHeadToHead, getLiveFixtures, getMexicoPlayers, getRounds, ...service } =
  mundialApiService

it.each<[address: string, data: unknown[], ask: () => Promise<unknown>, answer: unknown]>([
  ['/fixtures/live?leagueIds=2', [fixture], () => getLiveFixtures({ leagueId: 2 }), [{ id: 7 }]],
  ['/fixtures?leagueId=1&season=2022', [], () => service.getAllFixtures({ leagueId: null, season: 2022 }), []],
  [
    '/fixtures?leagueId=1&season=2026&round=Round%20of%2016',
    [fixture],
    () => getFixturesByRound('Round of 16'),
    [{ id: 7 }],
  ],
  ['/fixtures?leagueId=1&season=2026&teamId=26', [fixture], () => service.getTeamFixtures(26), [{ id: 7 }]],
  ['/headtohead?teamAId=16&teamBId=26&last=5', [fixture], () => getHeadToHead(16, 26), [{ id: 7 }]],
  ['/rounds?leagueId=1&season=2026', ['Final', null, {}], getRounds, ['Final']],
  ['/players/topscorers?leagueId=1&season=2026', [{ player, statistics }], service.getTopScorers, [scorer]],
  ['/players/topassists?leagueId=1&season=2026', [], service.getTopAssists, []],
  [
    '/players?teamId=16&season=2026',
    [{ player, statistics: [] }],
    getMexicoPlayers,
    [{ team: { id: 0, name: '' }, goals: { total: null } }],
  ],
  ['/coachs?teamId=16', [{ id: 4, firstname: 'Jaime' }], () => getCoach(16), { id: 4, firstName: 'Jaime', age: null }],
  ['/coachs?teamId=16', [], () => getCoach(16), null],
])('asks for %s', async (address, data, ask, answer) => {
  reply({ ok: true, data })
  const given = await ask()
  expect(asked().href.split('/football')[1]).toBe(address)
  expect({ given }).toMatchObject({ given: answer })
})

it('takes a reply without data for an empty one, and an error in its place for none', async () => {
  reply({ error: 'Internal error' })
  await expect(mundialApiService.getFixtures()).rejects.toThrow('getFixtures')
  reply({ ok: true })
  expect(await mundialApiService.getFixture(7)).toBeNull()
  reply({ ok: true, data: [{}] })
  expect(await mundialApiService.getStandings()).toEqual([])
})

it('asks for at most 20 matches at once, and for none without a request', async () => {
  expect(await mundialApiService.getFixturesByIds([])).toEqual([])
  expect(request).not.toHaveBeenCalled()
  reply({ data: [] })
  await mundialApiService.getFixturesByIds(Array.from({ length: 21 }, (_, i) => i + 1))
  expect(asked().searchParams.get('ids')).toBe('1-2-3-4-5-6-7-8-9-10-11-12-13-14-15-16-17-18-19-20')
})
