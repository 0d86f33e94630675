import { replaceEqualDeep } from '@tanstack/react-query'
import { create } from 'zustand'
import type { WorldCupFixture, WorldCupStanding } from '@/domain/entities/mundial'
import { isLiveForPolling, isPlayed, isTerminalStatus } from '@/shared/utils/mundialFixtures'
import { keepUnchanged } from '../common/resource'

type Fixtures = WorldCupFixture[]

interface Lists {
  /** In play now. */
  liveFixtures: Fixtures
  /** Today's, by Mexico City's calendar. */
  todayFixtures: Fixtures
  /** Those of the next day that has any. */
  nextFixtures: Fixtures
  allFixtures: Fixtures
}

interface MundialLiveState extends Lists {
  /** One table for each group, group A first. */
  standings: WorldCupStanding[][]
  /** When the live list was last told of. */
  lastUpdated: number | null
  /** What the service says is in play. A match that it leaves out stays: only its own record can end it. */
  setLiveFixtures: (fixtures: Fixtures) => void
  clearLiveFixtures: () => void
  setTodayFixtures: (fixtures: Fixtures) => void
  setNextFixtures: (fixtures: Fixtures) => void
  setAllFixtures: (fixtures: Fixtures) => void
  /** The newest record of one match. Lists without that match stay without it. */
  upsertFixture: (fixture: WorldCupFixture) => void
  setStandings: (standings: WorldCupStanding[][]) => void
}

/**
 * The World Cup as the last answers tell it. They come at different rhythms and overtake each other, so every answer
 * passes through here: a match looks the same in each list, its clock only goes back when the live answer says so, and
 * what did not change stays the same object.
 */
export const useMundialLiveStore = create<MundialLiveState>((set) => {
  const setList = (name: keyof Lists) => (list: Fixtures) =>
    set((state) => {
      const fixtures = list.map((fixture) => notBeforeItsEnd(fixture, findFixture(state, fixture.id)))
      const live = followList(state.liveFixtures, fixtures)
      const lists = agree(state, live, [...fixtures.filter(isOver), ...live], { [name]: fixtures })
      return lists.liveFixtures === state.liveFixtures ? lists : { ...lists, lastUpdated: Date.now() }
    })

  return {
    liveFixtures: [],
    todayFixtures: [],
    nextFixtures: [],
    allFixtures: [],
    standings: [],
    lastUpdated: null,

    setLiveFixtures: (fixtures) =>
      set((state) => {
        const live = followLive(state.liveFixtures, fixtures)
        return { ...agree(state, live, [...fixtures.filter(isOver), ...live]), lastUpdated: Date.now() }
      }),
    clearLiveFixtures: () => set({ liveFixtures: [], lastUpdated: Date.now() }),
    setTodayFixtures: setList('todayFixtures'),
    setNextFixtures: setList('nextFixtures'),
    setAllFixtures: setList('allFixtures'),
    upsertFixture: (fixture) =>
      set((state) => ({
        ...agree(state, followLive(state.liveFixtures, [fixture]), [fixture]),
        lastUpdated: Date.now(),
      })),
    setStandings: (standings) => set((state) => ({ standings: replaceEqualDeep(state.standings, standings) })),
  }
})

const isLive = ({ status }: WorldCupFixture) => isLiveForPolling(status)
const isOver = ({ status }: WorldCupFixture) => isTerminalStatus(status)
const byId = (fixtures: Fixtures) => new Map(fixtures.map((fixture) => [fixture.id, fixture]))

/** The matches in play after news that is taken as it comes. */
function followLive(live: Fixtures, news: Fixtures) {
  const told = byId(news)
  const known = byId(live)
  const kept = live.flatMap((fixture) => {
    const now = told.get(fixture.id)
    if (now && isOver(now)) return []
    return now && isLive(now) ? now : fixture
  })
  return [...kept, ...[...told.values()].filter((fixture) => isLive(fixture) && !known.has(fixture.id))]
}

/** The same after a slower list, which may be older than what is held. */
function followList(live: Fixtures, list: Fixtures) {
  const minutes = new Map(live.map(({ id, elapsed }) => [id, elapsed ?? -1]))
  return followLive(
    live,
    list.filter((fixture) => isOver(fixture) || (fixture.elapsed ?? -1) >= (minutes.get(fixture.id) ?? -1)),
  )
}

/** The service may hold its lists back for a while, and so show a match in play that is known to be over. */
const notBeforeItsEnd = (fixture: WorldCupFixture, known?: WorldCupFixture) =>
  known && isPlayed(known.status) && isLive(fixture) ? known : fixture

/** Puts the newest records into every list that has the match. */
function agree(state: Lists, live: Fixtures, newest: Fixtures, replaced: Partial<Lists> = {}): Lists {
  const records = byId(newest)
  const renew = (name: keyof Lists) =>
    keepUnchanged(
      state[name],
      (replaced[name] ?? state[name]).map((fixture) => records.get(fixture.id) ?? fixture),
    )
  return {
    liveFixtures: keepUnchanged(state.liveFixtures, live),
    todayFixtures: renew('todayFixtures'),
    nextFixtures: renew('nextFixtures'),
    allFixtures: renew('allFixtures'),
  }
}

/** A match as the reader sees it everywhere, or nothing when no list has it. */
export const findFixture = ({ liveFixtures, todayFixtures, nextFixtures, allFixtures }: Lists, id: number) =>
  [liveFixtures, todayFixtures, nextFixtures, allFixtures]
    .map((list) => list.find((entry) => entry.id === id))
    .find(Boolean)
