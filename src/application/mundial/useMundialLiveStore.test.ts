import { makeFixture } from '../../../test/makeFixture'
import { findFixture, useMundialLiveStore as store } from './useMundialLiveStore'

const at = (minute: number, status = '2H') => makeFixture({ id: 1, status, elapsed: minute })
const waiting = makeFixture({ id: 2 })

/** What each list shows of match 1. */
const seen = () => {
  const { liveFixtures, todayFixtures, allFixtures } = store.getState()
  return [liveFixtures, todayFixtures, allFixtures].map((list) => {
    const fixture = list.find(({ id }) => id === 1)
    return fixture ? `${fixture.status} ${fixture.elapsed}` : '-'
  })
}

beforeEach(() => {
  store.setState(store.getInitialState(), true)
  store.getState().setAllFixtures([at(60), waiting])
  store.getState().setTodayFixtures([at(60), waiting])
})

it.each([
  ['a slower list brings an earlier minute', () => store.getState().setTodayFixtures([at(58), waiting]), '2H 60'],
  ['a slower list brings a later minute', () => store.getState().setTodayFixtures([at(61), waiting]), '2H 61'],
  ['the live answer turns the clock back', () => store.getState().setLiveFixtures([at(55)]), '2H 55'],
  ['the live answer leaves the match out', () => store.getState().setLiveFixtures([]), '2H 60'],
  ['the match centre knows more', () => store.getState().upsertFixture(at(63)), '2H 63'],
])('shows one minute in every list when %s', (_case, change, minute) => {
  change()
  expect(seen()).toEqual([minute, minute, minute])
})

it('takes a match out of play, in every list, whoever reports its end', () => {
  store.getState().setTodayFixtures([at(90, 'FT'), waiting])
  expect(seen()).toEqual(['-', 'FT 90', 'FT 90'])
  store.getState().setAllFixtures([at(89), waiting])
  expect(seen()).toEqual(['-', 'FT 90', 'FT 90'])
})

it('leaves the live list alone when a match is neither played nor over', () => {
  store.getState().upsertFixture(makeFixture({ id: 1, status: 'SUSP', elapsed: 60 }))
  expect(seen()).toEqual(['2H 60', 'SUSP 60', 'SUSP 60'])
  store.getState().upsertFixture(makeFixture({ id: 9 }))
  expect(findFixture(store.getState(), 9)).toBeUndefined()
})

it('keeps lists and records whose content did not change', () => {
  const before = store.getState()
  before.setLiveFixtures([at(60)])
  before.setAllFixtures([at(60), makeFixture({ id: 2 })])
  const { liveFixtures, todayFixtures, allFixtures } = store.getState()
  expect(liveFixtures).toBe(before.liveFixtures)
  expect(todayFixtures).toBe(before.todayFixtures)
  expect(allFixtures).toBe(before.allFixtures)
})
