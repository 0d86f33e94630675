/** Records of the World Cup. Ids are the football data service's; teams bear the names and codes of our own table. */

export interface WorldCupTeam {
  id: number
  name: string
  code: string
  /** Address of its crest; "" when the service has none. */
  logo: string
}

/** One number for each side; null where there is none yet. */
export interface Score {
  home: number | null
  away: number | null
}

export interface WorldCupFixture {
  id: number
  /** The kickoff as the service writes it. */
  date: string
  /** The kickoff in seconds since 1970. */
  timestamp: number
  /** The service's short code, such as "NS", "2H" or "FT". */
  status: string
  /** Minutes played. */
  elapsed: number | null
  venue: { id: number | null; name: string; city: string }
  teams: { home: WorldCupTeam; away: WorldCupTeam }
  /** The score as it stands, after extra time too. */
  goals: Score
  /** `fulltime` is the score after 90 minutes. */
  score: { halftime: Score; fulltime: Score; extratime: Score; penalty: Score }
  /** The service's name of the round, such as "Group Stage - 1". */
  round: string
  league: { id: number; season: number }
}

export interface WorldCupStanding {
  rank: number
  team: WorldCupTeam
  points: number
  goalsDiff: number
  group: string
  form: string
  status: string
  all: { played: number; win: number; draw: number; lose: number; goals: { for: number; against: number } }
}

interface Person {
  id: number | null
  name: string | null
}

export interface FixtureEvent {
  time: { elapsed: number | null; extra: number | null }
  team: { id: number; name: string }
  player: Person
  /** Without one, both are null. In a substitution, the player who comes in. */
  assist: Person
  /** "Goal", "Card", "subst" or "Var". */
  type: string
  detail: string
}

export interface LineupPlayer extends Person {
  number: number | null
  pos: 'G' | 'D' | 'M' | 'F' | null
  /** Row and column on the field, such as "4:2". */
  grid: string | null
}

export interface FixtureLineup {
  team: { id: number; name: string }
  coach: Person
  formation: string | null
  startXI: LineupPlayer[]
  substitutes: LineupPlayer[]
}

/** A line in a ranking of players. */
export interface PlayerRank {
  player: {
    id: number | null
    name: string | null
    age: number | null
    nationality: string | null
    photo: string | null
    position: string | null
  }
  team: WorldCupTeam
  goals: { total: number | null; assists: number | null }
  cards: { yellow: number; red: number }
}

export interface Coach extends Person {
  firstName: string | null
  lastName: string | null
  age: number | null
  nationality: string | null
  photo: string | null
}

export interface FixtureStatistics {
  /** Named as the service names it. */
  team: { id: number; name: string }
  statistics: { type: string; value: number | string | null }[]
}
