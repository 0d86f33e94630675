import type {
  AllPredictions,
  GroupPrediction,
  LeaderboardEntry,
  LeaderboardPage,
  Pool,
} from '@/domain/entities/quiniela'
import { log } from '@/shared/lib/log'
import { isRecord, readList, readNumber, readRecord, readText, type Raw } from '../read'

/** Names that older versions of the service still send, best first. */
const OLDER_NAMES = {
  ownerId: ['adminId'],
  currentMembers: ['membersCount', 'memberCount'],
  maxMembers: ['maxPlayers'],
  minMembers: ['minPlayers'],
}

const MEMBER_ROLES: unknown[] = ['member', 'memer', undefined, null]

function readField(raw: Raw, name: keyof typeof OLDER_NAMES) {
  for (const older of OLDER_NAMES[name]) {
    if (older in raw && !(name in raw))
      log.warn(`[parsePool] Backend returned legacy field \`${older}\` - expected \`${name}\``)
  }
  return [name, ...OLDER_NAMES[name]].map((key) => raw[key]).find((value) => value !== undefined && value !== null)
}

function readPool(value: unknown): Pool {
  const raw = readRecord(value)
  const id = readText(raw.id)
  if (!id) throw new Error('[parsePool] respuesta inesperada: quiniela sin id')
  const isCreator = raw.role === 'creator'
  if (!isCreator && !MEMBER_ROLES.includes(raw.role)) {
    log.warn('[parsePool] role inesperado, usando fallback member', String(raw.role))
  }
  return {
    id,
    slug: readText(raw.slug),
    name: readText(raw.name),
    code: readText(raw.code),
    ownerId: readText(readField(raw, 'ownerId')),
    currentMembers: readNumber(readField(raw, 'currentMembers'), 0),
    maxMembers: readNumber(readField(raw, 'maxMembers'), 10),
    minMembers: readNumber(readField(raw, 'minMembers'), 5),
    role: isCreator ? 'creator' : 'member',
  }
}

export function parsePool(reply: unknown): Pool {
  const { pool } = readRecord(reply)
  if (!pool) throw new Error('[parsePool] respuesta inesperada: propiedad "pool" ausente')
  return readPool(pool)
}

/** Throws for what is no list of pools: the reader's pools must not vanish because of a web page. */
export function parsePools(reply: unknown): Pool[] {
  if (!isRecord(reply)) throw new Error('[parsePools] respuesta inesperada: no es un objeto')
  return readList(reply.pools, readPool)
}

/** A pool asked for by its slug comes with its members in place of their number. */
export function parsePoolBySlug(reply: unknown): Pool {
  if (!isRecord(reply)) throw new Error('[parsePoolBySlug] respuesta inesperada: no es un objeto')
  const { members } = reply
  return readPool({ ...reply, currentMembers: Array.isArray(members) ? members.length : 0 })
}

export const parseLeaderboardEntries = (reply: unknown): LeaderboardEntry[] =>
  readList(readRecord(reply).entries, (entry) => (isRecord(entry) ? entry : null))

export const parseLeaderboardPage = (reply: unknown): LeaderboardPage => ({
  entries: parseLeaderboardEntries(reply),
  total: readNumber(readRecord(reply).total, 0),
})

/** Picks travel as {"Group A": ["MEX", "KOR", "RSA"]}. */
const readPicks = (entry: Raw | undefined): GroupPrediction[] =>
  Object.entries(readRecord(readRecord(entry?.data).groups)).map(([key, value]) => {
    const [first, second, third] = Array.isArray(value) ? (value as unknown[]) : []
    return {
      group: key.replace(/^Group\s*/, ''),
      first: readText(first),
      second: readText(second),
      third: readText(third),
    }
  })

const poolIdOf = ({ poolId }: Raw) => (typeof poolId === 'string' && poolId.trim() ? poolId : null)
const isGlobal = (entry: Raw) => entry.poolId === null || (!poolIdOf(entry) && entry.scope !== 'POOL')

export function parseAllPredictions(reply: unknown): AllPredictions {
  const list = Array.isArray(reply) ? reply : readRecord(reply).predictions
  if (!Array.isArray(list)) throw new Error('[parseAllPredictions] respuesta inesperada: sin predicciones')
  const entries = list.map(readRecord).filter(({ phase }) => phase === 'GROUPS')
  const global = entries.find(isGlobal)
  const pools = entries.flatMap((entry) => {
    const id = poolIdOf(entry)
    return id ? [{ id, entry }] : []
  })
  return {
    global: readPicks(global),
    globalSubmitted: Boolean(global?.submitted),
    byPool: Object.fromEntries(pools.map(({ id, entry }) => [id, readPicks(entry)])),
    byPoolSubmitted: Object.fromEntries(pools.map(({ id, entry }) => [id, Boolean(entry.submitted)])),
  }
}

export const parsePredictionsToGroups = (reply: unknown) => parseAllPredictions(reply).global
