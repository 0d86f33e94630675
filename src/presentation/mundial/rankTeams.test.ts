import type { WorldCupStanding } from '@/domain/entities/mundial'
import { rankTeams } from './rankTeams'

const row = (id: number, points: number, goalsDiff: number) => ({ team: { id }, points, goalsDiff }) as WorldCupStanding

it('ranks by points and goal difference, equal teams in the order of their groups, each team once', () => {
  const groups = [
    [row(1, 4, 0), row(2, 6, 1)],
    [row(3, 6, 3), row(4, 4, 0), row(1, 9, 5)],
  ]
  expect(rankTeams(groups).map(({ team, points }) => [team.id, points])).toEqual([
    [1, 9],
    [3, 6],
    [2, 6],
    [4, 4],
  ])
  expect(rankTeams([Array.from({ length: 40 }, (_, i) => row(i, 0, 0))])).toHaveLength(32)
})
