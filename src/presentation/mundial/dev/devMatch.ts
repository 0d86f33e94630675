import type {
  FixtureEvent,
  FixtureLineup,
  FixtureStatistics,
  LineupPlayer,
  WorldCupFixture,
} from '@/domain/entities/mundial'

const NONE = { home: null, away: null }
const ARGENTINA = { id: 26, name: 'Argentina' }
const MEXICO = { id: 16, name: 'Mexico' }

/** A match that is over. */
export const DEV_FIXTURE_ARG_MEX: WorldCupFixture = {
  id: 855755,
  date: '2022-11-26T19:00:00+00:00',
  timestamp: Date.parse('2022-11-26T19:00:00Z') / 1000,
  status: 'FT',
  elapsed: null,
  venue: { id: 611, name: 'Estadio de las Dunas', city: 'Lusail' },
  teams: { home: { ...ARGENTINA, code: 'ARG', logo: '' }, away: { ...MEXICO, code: 'MEX', logo: '' } },
  goals: NONE,
  score: { fulltime: { home: 2, away: 0 }, halftime: { home: 0, away: 0 }, extratime: NONE, penalty: NONE },
  round: 'Group Stage - 2',
  league: { id: 1, season: 2022 },
}

const NOBODY = { id: null, name: null }
const ALDERETE = { id: 278, name: 'L. Alderete' }

const event = (
  elapsed: number,
  team: FixtureEvent['team'],
  type: string,
  detail: string,
  player: FixtureEvent['player'],
  assist: FixtureEvent['assist'] = NOBODY,
): FixtureEvent => ({ time: { elapsed, extra: null }, team, player, assist, type, detail })

export const DEV_EVENTS_ARG_MEX = [
  event(64, ARGENTINA, 'Goal', 'Normal Goal', ALDERETE),
  event(68, ARGENTINA, 'Card', 'Yellow Card', { id: 2052, name: 'G. Montivero' }),
  event(78, MEXICO, 'subst', 'Substitution 1', { id: 1098, name: 'A. Quintanar' }),
  event(87, ARGENTINA, 'Goal', 'Normal Goal', { id: 65731, name: 'E. Ferreyrola' }, ALDERETE),
]

type Entry = [id: number, name: string]

/** Shirts are numbered in order; of a team's lines, the goalkeeper's is the first. */
function lineup(
  team: FixtureLineup['team'],
  coach: Entry,
  formation: string,
  starters: Entry[],
  substitutes: Entry[],
): FixtureLineup {
  const lines = [1, ...formation.split('-').map(Number)]
  const places = lines.flatMap((count, line) =>
    Array.from({ length: count }, (_, i) => ({
      pos: (['G', 'D', 'M', 'F'] as const)[line]!,
      grid: `${line + 1}:${i + 1}`,
    })),
  )
  const players = [...starters, ...substitutes].map(([id, name], i): LineupPlayer => ({
    id,
    name,
    number: i + 1,
    pos: null,
    grid: null,
    ...places[i],
  }))
  return {
    team,
    coach: { id: coach[0], name: coach[1] },
    formation,
    startXI: players.slice(0, 11),
    substitutes: players.slice(11),
  }
}

export const DEV_LINEUPS_ARG_MEX = [
  lineup(
    ARGENTINA,
    [901, 'R. Saldívar'],
    '4-4-2',
    [
      [2001, 'D. Arancibia'],
      [2052, 'G. Montivero'],
      [2003, 'N. Olazar'],
      [2004, 'C. Barrionegro'],
      [2005, 'M. Uriarte'],
      [2006, 'R. Lezcano'],
      [2007, 'G. Pereyrola'],
      [2008, 'A. Zubeldía'],
      [2009, 'A. Villagrán'],
      [278, 'L. Alderete'],
      [2011, 'L. Echenique'],
    ],
    [
      [2012, 'F. Iraola'],
      [65731, 'E. Ferreyrola'],
      [2014, 'J. Madariaga'],
      [2015, 'E. Basualdo'],
      [2016, 'N. Quirogán'],
    ],
  ),
  lineup(
    MEXICO,
    [902, 'G. Marmolejo'],
    '4-3-3',
    [
      [3001, 'G. Olmedo'],
      [3002, 'K. Berrueta'],
      [3003, 'C. Solórzano'],
      [3004, 'H. Landeros'],
      [3005, 'J. Zamudio'],
      [3006, 'L. Tejeda'],
      [1098, 'A. Quintanar'],
      [3008, 'H. Cisneros'],
      [3009, 'H. Urrutia'],
      [3010, 'A. Galarza'],
      [3011, 'E. Montoro'],
    ],
    [
      [3012, 'A. Bustillos'],
      [3013, 'R. Iturbide'],
      [3014, 'U. Armenta'],
      [3015, 'O. Peralta'],
      [3016, 'R. Carrillejo'],
    ],
  ),
]

const STATISTICS: [type: string, argentina: string | number, mexico: string | number][] = [
  ['Ball Possession', '49%', '51%'],
  ['Total Shots', 9, 7],
  ['Shots on Goal', 3, 1],
  ['Corner Kicks', 4, 2],
  ['Fouls', 11, 14],
  ['Yellow Cards', 1, 2],
  ['Red Cards', 0, 0],
  ['Offsides', 3, 1],
  ['Goalkeeper Saves', 0, 1],
]

export const DEV_STATS_ARG_MEX: FixtureStatistics[] = [
  { team: ARGENTINA, statistics: STATISTICS.map(([type, value]) => ({ type, value })) },
  { team: MEXICO, statistics: STATISTICS.map(([type, , value]) => ({ type, value })) },
]
