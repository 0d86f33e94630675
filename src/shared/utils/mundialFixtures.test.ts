import { makeFixture } from '../../../test/makeFixture'
import {
  addDaysToISODate,
  filterFixturesByCDMXDate,
  formatRound,
  formatTimeCDMX,
  getUTCFixtureQueryDatesForCDMXDate,
  mergeFixturesById,
  scoreOf,
} from './mundialFixtures'

const at = (instant: string) => Date.parse(instant) / 1000

it.each([
  ['NS', [null, null], [null, null], null],
  ['2H', [1, 0], [null, null], [1, 0]],
  ['HT', [null, null], [2, 2], [2, 2]],
  ['FT', [3, 1], [3, 1], [3, 1]],
  ['AET', [2, 1], [1, 1], [2, 1]],
  ['PEN', [null, null], [1, 1], [1, 1]],
  ['PST', [0, 0], [0, 0], null],
] as const)('shows of a match in %s, with goals %j and %j after 90 minutes, %j', (status, goals, fulltime, shown) => {
  const fixture = makeFixture({ status, goals: [...goals], fulltime: [...fulltime] })
  expect(scoreOf(fixture)).toEqual(shown && { home: shown[0], away: shown[1] })
})

it('counts an evening match among the day it is in Mexico City', () => {
  const lateNight = makeFixture({ id: 1, timestamp: at('2026-06-12T05:59:00Z') })
  const afterMidnight = makeFixture({ id: 2, timestamp: at('2026-06-12T06:05:00Z') })
  const fixtures = [lateNight, afterMidnight]
  expect(filterFixturesByCDMXDate(fixtures, '2026-06-11')).toEqual([lateNight])
  expect(filterFixturesByCDMXDate(fixtures, '2026-06-12')).toEqual([afterMidnight])
  expect(getUTCFixtureQueryDatesForCDMXDate('2026-06-30')).toEqual(['2026-06-30', '2026-07-01'])
  expect([lateNight, afterMidnight].map(({ timestamp }) => formatTimeCDMX(timestamp))).toEqual(['23:59', '00:05'])
})

it('adds days across months, years and leap days', () => {
  expect(addDaysToISODate('2026-12-31', 1)).toBe('2027-01-01')
  expect(addDaysToISODate('2028-02-28', 1)).toBe('2028-02-29')
  expect(addDaysToISODate('2026-6-1', 1)).toBe('2026-6-1')
})

it('keeps the last record of a match at the place of its first', () => {
  const [first, other, last] = [1, 2, 1].map((id, i) => makeFixture({ id, elapsed: i }))
  expect(mergeFixturesById([first!, other!, last!])).toEqual([last, other])
})

it.each([
  ['Group Stage - 1', 'Ronda 1'],
  ['group stage-3', 'Ronda 3'],
  ['Group Stage - 1A', 'Group Stage - 1A'],
  ['Round of 16', 'Octavos'],
  ['round of 16', 'round of 16'],
])('calls the round "%s" "%s"', (round, label) => expect(formatRound(round)).toBe(label))
