import { groupsToSend, quinielaApiService as service } from './quinielaApiService'

const request = jest.spyOn(globalThis, 'fetch')
const log = jest.spyOn(console, 'error').mockImplementation()

it('fills free places from the table, and leaves out groups that were not begun', () => {
  const tables = [['ARG', 'MEX', 'BRA', 'FRA']]
  const picks = [
    { group: 'A', first: '', second: 'MEX', third: '' },
    { group: 'B', first: '', second: '', third: 'SUI' },
    { group: 'C', first: 'BRA', second: '', third: 'HAI' },
  ]
  expect(groupsToSend(picks, tables)).toEqual({ 'Group A': ['MEX', 'ARG', 'BRA'], 'Group C': ['BRA', 'HAI'] })
})

const MEXICO = { group: 'A', first: 'MEX', second: 'KOR', third: 'RSA' }
const phase = (poolId: string | null) => ({
  phase: 'GROUPS',
  partial: true,
  data: { groups: { 'Group A': ['MEX', 'KOR', 'RSA'] } },
  poolId,
})
const predictions = [phase(null), { ...phase('p1'), submitted: true }]
const pool = { id: 'p1', name: 'Los Primos' }

it.each<[sent: string, ask: () => Promise<unknown>, body: unknown, reply: unknown, answer: unknown]>([
  [
    'POST /pools',
    () => service.createPool('t', 'Los Primos', 8),
    { name: 'Los Primos', maxMembers: 8 },
    { pool },
    pool,
  ],
  ['POST /pools/join', () => service.joinPool('t', 'X7K2'), { code: 'X7K2' }, { pool }, pool],
  ['GET /pools/a%2Fb', () => service.joinPoolBySlug('t', 'a/b'), undefined, { ...pool, members: [1] }, pool],
  ['POST /pools/leave', () => service.leavePool('t', 'a/b'), { slug: 'a/b' }, '', undefined],
  ['DELETE /pools/a%2Fb', () => service.deletePool('t', 'a/b'), undefined, '', undefined],
  ['POST /predictions/phase', () => service.saveGlobalGroupPredictions('t', [MEXICO], []), phase(null), '', undefined],
  [
    'POST /predictions/phase',
    () => service.savePoolGroupPredictions('t', 'p1', [MEXICO], []),
    phase('p1'),
    '',
    undefined,
  ],
  [
    'POST /predictions/phase/submit',
    () => service.submitPrediction('t', 'GROUPS'),
    { phase: 'GROUPS', poolId: null },
    '',
    undefined,
  ],
  [
    'GET /predictions/me',
    () => service.fetchGlobalGroupPredictions('t'),
    undefined,
    predictions,
    { groups: [MEXICO], submitted: false },
  ],
  [
    'GET /predictions/me?poolId=p1',
    () => service.fetchPoolGroupPredictions('t', 'p1'),
    undefined,
    { predictions },
    { groups: [MEXICO], submitted: true },
  ],
  [
    'GET /predictions/me?poolId=p2',
    () => service.fetchPoolGroupPredictions('t', 'p2'),
    undefined,
    predictions,
    { groups: [], submitted: false },
  ],
  [
    'GET /leaderboard/global?page=1',
    () => service.getGlobalLeaderboard('t'),
    undefined,
    { entries: [{ puntos: 9 }, null], total: '40' },
    { entries: [{ puntos: 9 }], total: 40 },
  ],
  ['GET /leaderboard/pool/p%2F1', () => service.getPoolLeaderboard('t', 'p/1'), undefined, {}, []],
])('sends %s', async (sent, ask, body, reply, answer) => {
  request.mockImplementation(async () => Response.json(reply))
  const given = await ask()
  const [url, { method = 'GET', headers, body: text } = {}] = request.mock.lastCall!
  expect(`${method} ${String(url).split('/api')[1]}`).toBe(sent)
  expect(headers).toMatchObject({ Authorization: 'Bearer t' })
  expect(text && JSON.parse(String(text))).toEqual(body)
  expect({ given }).toMatchObject({ given: answer })
})

it('names what failed, and keeps the token out of the log', async () => {
  request.mockImplementation(async () => new Response('{"token":"secreto"}', { status: 403 }))
  await expect(service.createSession('secreto')).rejects.toMatchObject({ message: 'createSession → 403', status: 403 })
  expect(log).toHaveBeenCalled()
  expect(JSON.stringify(log.mock.calls)).not.toContain('secreto')
})
