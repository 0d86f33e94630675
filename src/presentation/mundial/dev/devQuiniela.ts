import { GROUP_LETTERS } from '@/application/mundial/quiniela/picks'
import type { WorldCupStanding } from '@/domain/entities/mundial'
import type { GroupPrediction } from '@/domain/entities/quiniela'

const KNOWN_IDS: Record<string, number> = {
  MEX: 16,
  ARG: 26,
  BRA: 6,
  FRA: 2,
  ESP: 9,
  POR: 27,
  GER: 25,
  ENG: 10,
  NED: 1118,
  USA: 2300,
  CAN: 2302,
  MAR: 35,
  ECU: 2315,
}
const FIRST_OTHER_ID = 2316

/** Four to a group, group A first. */
const TEAMS = `MEX Mexico, ARG Argentina, BRA Brazil, FRA France, ESP Spain, POR Portugal, GER Germany, ENG England,
  NED Netherlands, USA United States, CAN Canada, MAR Morocco, ECU Ecuador, URU Uruguay, JPN Japan, CRO Croatia,
  COL Colombia, BEL Belgium, SUI Switzerland, SEN Senegal, KOR Korea Republic, DEN Denmark, AUS Australia, POL Poland,
  ITA Italy, CHI Chile, PER Peru, EGY Egypt, NGA Nigeria, GHA Ghana, TUR Turkey, SRB Serbia, NOR Norway, SWE Sweden,
  CRC Costa Rica, PAN Panama, QAT Qatar, KSA Saudi Arabia, IRN Iran, WAL Wales, SCO Scotland, PAR Paraguay,
  BOL Bolivia, JAM Jamaica, HON Honduras, TUN Tunisia, CMR Cameroon, RSA South Africa`
  .split(/,\s+/)
  .map((team, i) => {
    const code = team.slice(0, 3)
    return {
      id: KNOWN_IDS[code] ?? FIRST_OTHER_ID + i - Object.keys(KNOWN_IDS).length,
      name: team.slice(4),
      code,
      logo: '',
    }
  })

const rowOf = (team: WorldCupStanding['team'], rank: number, letter: string): WorldCupStanding => ({
  rank,
  team,
  points: 9 - rank,
  goalsDiff: 4 - rank,
  group: `Group ${letter}`,
  form: rank <= 2 ? 'WWW' : 'DLL',
  status: 'same',
  all: {
    played: 3,
    win: rank <= 2 ? 2 : 1,
    draw: rank === 3 ? 1 : 0,
    lose: rank === 4 ? 2 : 1,
    goals: { for: 7 - rank, against: rank },
  },
})

export const DEV_QUINIELA_STANDINGS = GROUP_LETTERS.map((letter, group) =>
  TEAMS.slice(4 * group, 4 * group + 4).map((team, i) => rowOf(team, i + 1, letter)),
)

export const DEV_QUINIELA_GROUP_PREDICTIONS = DEV_QUINIELA_STANDINGS.map((rows, i): GroupPrediction => {
  const [first = '', second = '', third = ''] = rows.map(({ team }) => team.code)
  return { group: GROUP_LETTERS[i]!, first, second, third }
})
