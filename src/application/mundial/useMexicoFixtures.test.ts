import { makeFixture } from '../../../test/makeFixture'
import { summarize } from './useMexicoFixtures'

it("adds up Mexico's matches, extra time included, away matches too", () => {
  const fixtures = [
    makeFixture({ status: 'FT', goals: [2, 1], fulltime: [2, 1] }),
    makeFixture({ status: 'FT', home: 17, away: 16, goals: [0, 3], fulltime: [0, 3] }),
    makeFixture({ status: 'AET', goals: [2, 1], fulltime: [1, 1] }),
    makeFixture({ status: 'PEN', goals: [0, 0], fulltime: [0, 0] }),
    makeFixture({ status: 'FT' }),
    makeFixture({ status: '2H', goals: [4, 0] }),
  ]
  expect(summarize(fixtures)).toEqual({ played: 5, won: 3, goals: 7, total: 6 })
})
