import type { GroupPrediction, GroupPredictionSet } from '@/domain/entities/quiniela'
import { setting } from '@/shared/config/settings'
import { log } from '@/shared/lib/log'
import {
  parseAllPredictions,
  parseLeaderboardEntries,
  parseLeaderboardPage,
  parsePool,
  parsePoolBySlug,
  parsePools,
} from '@/shared/utils/parsers/parseQuiniela'
import { readRecord, readText } from '@/shared/utils/read'
import { ApiError, createClient, readReply, type ApiRequest } from './client'

if (!setting('QUINIELA_BASE_URL')) {
  log.error('[quinielaApiService] QUINIELA_BASE_URL no configurado: revisa los ajustes del build')
}

const client = createClient({
  base: 'QUINIELA_BASE_URL',
  root: '/api',
  headers: () => ({ 'Content-Type': 'application/json' }),
})

/** The answer, or an error that names the operation. */
async function call(operation: string, path: string, { token, ...request }: ApiRequest & { token?: string }) {
  const headers = token ? { Authorization: `Bearer ${token}` } : undefined
  const response = await client.send(path, { ...request, headers })
  if (response.ok) return response
  // A refused exchange comes back with the reader's token in its text.
  log.error(`[quinielaApiService] ${operation} — error`, { status: response.status })
  throw new ApiError(`${operation} → ${response.status}`, response.status)
}

const read = async (...request: Parameters<typeof call>) => readReply(await call(...request))

/**
 * The picks as the service wants them: three teams for each group. A place left free is filled from the group's table,
 * which is given as team codes, group A first.
 */
export function groupsToSend(picks: GroupPrediction[], tables: string[][]) {
  const begun = picks.filter(({ first, second }) => first || second)
  return Object.fromEntries(
    begun.map(({ group, first, second, third }) => {
      const table = tables[group.charCodeAt(0) - 'A'.charCodeAt(0)] ?? []
      const codes = new Set([first, second, third, ...table].filter(Boolean))
      return [`Group ${group}`, [...codes].slice(0, 3)]
    }),
  )
}

/** The prediction pool's service. All but `createSession` want the pool token that it gives. */
export const quinielaApiService = {
  /** Exchanges the reader's access token for a pool token. */
  async createSession(accessToken: string) {
    const reply = await read('createSession', '/session/app', { method: 'POST', json: { token: accessToken } })
    const token = readText(readRecord(reply).token)
    if (!token) {
      log.error('[quinielaApiService] createSession — respuesta sin token_mundial', Object.keys(readRecord(reply)))
      throw new Error('createSession → missing token in response')
    }
    return token
  },

  getMyPools: async (token: string) => parsePools(await read('getMyPools', '/pools/my', { token })),

  createPool: async (token: string, name: string, maxMembers: number) =>
    parsePool(await read('createPool', '/pools', { token, method: 'POST', json: { name, maxMembers } })),

  /** By the short code that people tell each other. */
  joinPool: async (token: string, code: string) =>
    parsePool(await read('joinPool', '/pools/join', { token, method: 'POST', json: { code } })),

  async joinPoolBySlug(token: string, slug: string) {
    const path = `/pools/${encodeURIComponent(slug)}`
    await call('joinPoolBySlug/join', `${path}/members`, { token, method: 'POST' })
    return parsePoolBySlug(await read('joinPoolBySlug/get', path, { token }))
  },

  /** Without a pool id, the picks for the global competition. */
  async saveGroupPredictions(token: string, picks: GroupPrediction[], poolId: string | null, tables: string[][]) {
    const data = { groups: groupsToSend(picks, tables) }
    const json = { phase: 'GROUPS', partial: true, data, poolId: poolId || null }
    await call('saveGroupPredictions', '/predictions/phase', { token, method: 'POST', json })
  },

  saveGlobalGroupPredictions: (token: string, picks: GroupPrediction[], tables: string[][]) =>
    quinielaApiService.saveGroupPredictions(token, picks, null, tables),

  savePoolGroupPredictions: (token: string, poolId: string, picks: GroupPrediction[], tables: string[][]) =>
    quinielaApiService.saveGroupPredictions(token, picks, poolId, tables),

  fetchAllGroupPredictions: async (token: string) =>
    parseAllPredictions(await read('fetchAllGroupPredictions', '/predictions/me', { token })),

  fetchMyPredictions: (token: string) => quinielaApiService.fetchAllGroupPredictions(token),

  async fetchGlobalGroupPredictions(token: string): Promise<GroupPredictionSet> {
    const { global, globalSubmitted } = await quinielaApiService.fetchAllGroupPredictions(token)
    return { groups: global, submitted: globalSubmitted }
  },

  async fetchPoolGroupPredictions(token: string, poolId: string): Promise<GroupPredictionSet> {
    const reply = await read('fetchPoolGroupPredictions', '/predictions/me', { token, query: { poolId } })
    const { byPool, byPoolSubmitted } = parseAllPredictions(reply)
    return { groups: byPool[poolId] ?? [], submitted: byPoolSubmitted[poolId] ?? false }
  },

  async submitPrediction(token: string, phase: string, poolId: string | null = null) {
    await call('submitPrediction', '/predictions/phase/submit', { token, method: 'POST', json: { phase, poolId } })
  },

  getGlobalLeaderboard: async (token: string, page = 1) =>
    parseLeaderboardPage(await read('getGlobalLeaderboard', '/leaderboard/global', { token, query: { page } })),

  getPoolLeaderboard: async (token: string, poolId: string) =>
    parseLeaderboardEntries(
      await read('getPoolLeaderboard', `/leaderboard/pool/${encodeURIComponent(poolId)}`, { token }),
    ),

  async leavePool(token: string, slug: string) {
    await call('leavePool', '/pools/leave', { token, method: 'POST', json: { slug } })
  },

  async deletePool(token: string, slug: string) {
    await call('deletePool', `/pools/${encodeURIComponent(slug)}`, { token, method: 'DELETE' })
  },
}
