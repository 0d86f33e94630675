import { followReader, onReaderChange } from '@/application/cuenta/readerChange'
import { useUserTypeStore } from '@/application/cuenta/useUserTypeStore'
import { withAccessToken } from '@/application/cuenta/withAccessToken'
import type { GroupPrediction, Pool } from '@/domain/entities/quiniela'
import { ApiError } from '@/infrastructure/api/client'
import { quinielaApiService as api } from '@/infrastructure/api/quinielaApiService'
import { log } from '@/shared/lib/log'
import { useMundialLiveStore } from '../useMundialLiveStore'
import { useQuinielaStore } from './useQuinielaStore'

const store = useQuinielaStore.getState

let exchange: Promise<string> | undefined
onReaderChange(() => (exchange = undefined))

/** What arrives after another reader took over must not reach the store. */
async function forThisReader<T>(answer: Promise<T>) {
  const isSameReader = followReader()
  const value = await answer
  if (!isSameReader()) throw new Error('The reader has changed')
  return value
}

/** Callers at the same time share one exchange. */
const openSession = () => (exchange ??= exchangeToken().finally(() => (exchange = undefined)))

async function exchangeToken() {
  if (!useUserTypeStore.getState().usuario?.accessToken) throw new Error('initSession: accessToken no disponible')
  const token = await forThisReader(withAccessToken(api.createSession))
  store().setQuinielaToken(token)
  return token
}

/** Calls the service with the reader's pool token. One that has expired is exchanged once, and the call repeated once. */
async function asReader<T>(call: (token: string) => Promise<T>) {
  const isSameReader = followReader()
  const attempt = async () => {
    const token = store().quinielaToken ?? (await openSession())
    try {
      return await call(token)
    } catch (error) {
      if (!(error instanceof ApiError) || error.status !== 401 || !isSameReader()) throw error
      return call(await openSession())
    }
  }
  return forThisReader(attempt())
}

let changes = 0

async function change<T>(call: (token: string) => Promise<T>) {
  const answer = await asReader(call)
  changes++
  return answer
}

/** What failed may be done all the same: the answer was lost, or the pool was gone already. The reader's list tells. */
const changeOrFind = <T>(call: (token: string) => Promise<T>, findDone: () => T | undefined) =>
  change(call).catch(async (error: unknown) => {
    const done = await operations.loadMyPools().then(findDone, () => undefined)
    if (!done) throw error
    return done
  })

/** Asks again when the reader has changed something meanwhile: the answer may be from before. */
async function upToDate<T>(ask: () => Promise<T>): Promise<T> {
  const before = changes
  const answer = await ask()
  return changes === before ? answer : upToDate(ask)
}

/** Joining twice changes nothing but the pool's numbers. */
function keepPool(pool: Pool) {
  const { myPools, setMyPools } = store()
  const isKnown = myPools.some(({ id }) => id === pool.id)
  setMyPools(isKnown ? myPools.map((held) => (held.id === pool.id ? pool : held)) : [...myPools, pool])
  return pool
}

/** The pool that the reader asked for last, while no answer has come, and the pools that they had before. */
let unanswered: { name: string; before: string[] } | undefined
onReaderChange(() => (unanswered = undefined))

async function fetchPicks() {
  const { byPool, byPoolSubmitted, ...global } = await asReader(api.fetchAllGroupPredictions)
  const missing = store().myPools.filter(({ id }) => !byPool[id])
  await Promise.all(
    missing.map(async ({ id }) => {
      try {
        const { groups, submitted } = await asReader((token) => api.fetchPoolGroupPredictions(token, id))
        byPool[id] = groups
        byPoolSubmitted[id] = submitted
      } catch (error) {
        log.warn('[useQuiniela] pool fallback hydration failed', { id, error })
        byPool[id] = store().poolSavedGroupPredictions[id] ?? []
      }
    }),
  )
  return { ...global, byPool, byPoolSubmitted }
}

async function loadPicks() {
  if (!store().myPools.length) await operations.loadMyPools()
  const { global, globalSubmitted, byPool, byPoolSubmitted } = await forThisReader(upToDate(fetchPicks))

  // Any picks that the service holds count as saved, however it marks them.
  const isSubmitted = Object.entries(byPool).map(([id, { length }]) => [id, Boolean(byPoolSubmitted[id]) || length > 0])
  store().hydratePredictions(global, byPool, globalSubmitted, Object.fromEntries(isSubmitted))
}

/** A failure is written down, and still the caller's. */
async function reported<T>(operation: string, run: () => Promise<T>) {
  try {
    return await run()
  } catch (error) {
    log.error(`[useQuiniela] ${operation} failed`, error)
    throw error
  }
}

async function saving(operation: string, run: () => Promise<unknown>) {
  store().setIsSaving(true)
  try {
    await reported(operation, run)
  } finally {
    store().setIsSaving(false)
  }
}

export const operations = {
  async loadMyPools() {
    store().setMyPools(await upToDate(() => asReader(api.getMyPools)))
  },

  /** The reader's pools and all picks. */
  loadMyPredictions: () => operations.loadAllGroupPredictionsWithFallback(),

  loadAllGroupPredictionsWithFallback: () => reported('loadAllGroupPredictionsWithFallback', loadPicks),

  /** Makes one pool, however often it has to be asked for until an answer comes. */
  async createPool(name: string, maxMembers: number) {
    await operations.loadMyPools()
    if (unanswered?.name !== name) unanswered = { name, before: store().myPools.map(({ id }) => id) }
    const { before } = unanswered
    const findMade = () =>
      store().myPools.find((pool) => pool.name === name && pool.role === 'creator' && !before.includes(pool.id))
    const pool = findMade() ?? (await changeOrFind((token) => api.createPool(token, name, maxMembers), findMade))
    unanswered = undefined
    return keepPool(pool)
  },

  joinPool: async (code: string) => keepPool(await change((token) => api.joinPool(token, code))),

  joinPoolBySlug: async (slug: string) => keepPool(await change((token) => api.joinPoolBySlug(token, slug))),

  /** Without a pool id, the picks for the global competition. */
  saveGroupPredictions: (picks: GroupPrediction[], poolId: string | null) =>
    saving('saveGroupPredictions', async () => {
      const tables = useMundialLiveStore.getState().standings.map((rows) => rows.map(({ team }) => team.code))
      await change((token) => api.saveGroupPredictions(token, picks, poolId, tables))
      store().markSaved(picks, poolId)
    }),

  saveGlobalGroups: (picks: GroupPrediction[]) => operations.saveGroupPredictions(picks, null),
  savePoolGroups: (poolId: string, picks: GroupPrediction[]) => operations.saveGroupPredictions(picks, poolId),

  /** Tells the service that the picks are final. */
  submitGroupPredictions: (poolId?: string) =>
    saving('submitGroupPredictions', () => change((token) => api.submitPrediction(token, 'GROUPS', poolId))),

  loadGlobalGroupPredictions: () =>
    reported('loadGlobalGroupPredictions', async () => {
      const { groups, submitted } = await upToDate(() => asReader(api.fetchGlobalGroupPredictions))
      store().setGroupPredictions(groups)
      store().setPredictionsSubmitted(submitted || groups.length > 0)
    }),

  loadPoolGroupPredictions: (id: string) =>
    reported('loadPoolGroupPredictions', async () => {
      const loaded = await upToDate(() => asReader((token) => api.fetchPoolGroupPredictions(token, id)))
      store().hydratePoolPredictionsState({ [id]: loaded })
    }),

  loadGlobalLeaderboard: (page = 1) =>
    reported('loadGlobalLeaderboard', async () => {
      const { entries } = await asReader((token) => api.getGlobalLeaderboard(token, page))
      store().setGlobalLeaderboard(entries)
    }),

  leavePool: (slug: string) => partWith(slug, api.leavePool),

  deletePool: (slug: string) => partWith(slug, api.deletePool),

  /** Deletes a pool that the reader made, and leaves any other. */
  async handlePoolActionByRole({ slug, role }: Pool) {
    const isCreator = role === 'creator'
    await (isCreator ? operations.deletePool(slug) : operations.leavePool(slug))
    return isCreator ? 'deleted' : 'left'
  },

  /** Exchanges the reader's access token for a pool token. Every other operation does so by itself. */
  initSession: async () => void (await openSession()),
}

async function partWith(slug: string, part: typeof api.leavePool) {
  const pool = poolOf(slug)
  const isGone = () => !poolOf(slug)
  await changeOrFind<unknown>((token) => part(token, slug), isGone)
  if (pool) store().removePool(pool.id)
}

const poolOf = (slug: string) => store().myPools.find((held) => held.slug === slug)

/** What a reader can do in the prediction pool. */
export const useQuiniela = () => operations
