import { parseAllPredictions, parsePoolBySlug, parsePools } from './parseQuiniela'

it('reads pools under their older names, and leaves out what is none', () => {
  const old = { id: 7, name: 'Los Primos', adminId: 'u1', currentMembers: 0, membersCount: 3, maxMembers: null }
  expect(parsePools({ pools: [{ ...old, maxPlayers: 12, role: 'Creator' }, null, 'x'] })).toEqual([
    {
      id: '7',
      slug: '',
      name: 'Los Primos',
      code: '',
      ownerId: 'u1',
      currentMembers: 0,
      maxMembers: 12,
      minMembers: 5,
      role: 'member',
    },
  ])
  expect(parsePoolBySlug({ id: 'p', members: [1, 2, 3], currentMembers: 10 }).currentMembers).toBe(3)
})

it('tells the global picks from those of the pools', () => {
  const entry = (code: string, rest: object) => ({
    phase: 'GROUPS',
    data: { groups: { 'Group  A': [code, 'KOR'] } },
    ...rest,
  })
  const { global, byPool, byPoolSubmitted } = parseAllPredictions({
    predictions: [
      { phase: 'FINAL', poolId: null },
      entry('ARG', { poolId: 4, scope: 'POOL' }),
      entry('MEX', { poolId: 4 }),
      entry('BRA', { poolId: null }),
      entry('FRA', { poolId: 'p1', submitted: true }),
      entry('ESP', { poolId: 'p1' }),
    ],
  })
  expect(global).toEqual([{ group: 'A', first: 'MEX', second: 'KOR', third: '' }])
  expect(Object.entries(byPool).map(([id, [pick]]) => [id, pick?.first])).toEqual([['p1', 'ESP']])
  expect(byPoolSubmitted).toEqual({ p1: false })
})
