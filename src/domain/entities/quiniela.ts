/** Records of the prediction pool. */

/** A reader's picks for one group; a place without a team holds "". */
export interface GroupPrediction {
  /** The group's letter. */
  group: string
  /** Team codes. */
  first: string
  second: string
  third: string
}

export interface GroupPredictionSet {
  groups: GroupPrediction[]
  submitted: boolean
}

/** Everything that a reader has picked. Maps are keyed by pool id. */
export interface AllPredictions {
  global: GroupPrediction[]
  globalSubmitted: boolean
  byPool: Record<string, GroupPrediction[]>
  byPoolSubmitted: Record<string, boolean>
}

/** As the service sends it; no screen reads it yet. */
export type LeaderboardEntry = Readonly<Record<string, unknown>>

export interface LeaderboardPage {
  entries: LeaderboardEntry[]
  /** Of the whole board. */
  total: number
}

/** A pool among friends. */
export interface Pool {
  id: string
  /** Names the pool in invitations. */
  slug: string
  name: string
  code: string
  ownerId: string
  currentMembers: number
  maxMembers: number
  minMembers: number
  role: 'creator' | 'member'
}
