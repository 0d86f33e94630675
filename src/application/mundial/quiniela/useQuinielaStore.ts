import { create } from 'zustand'
import { onReaderChange } from '@/application/cuenta/readerChange'
import type { GroupPrediction, GroupPredictionSet, LeaderboardEntry, Pool } from '@/domain/entities/quiniela'
import { pickOf, unsavedPicks, withUnsaved } from './picks'

type ByPool<T> = Record<string, T>

interface QuinielaData {
  /** The picks for the global competition, in the order in which the groups were begun. */
  groupPredictions: GroupPrediction[]
  /** Those that the service holds. After the lock no others count. */
  savedGroupPredictions: GroupPrediction[]
  /** The service holds picks for the global competition. */
  predictionsSubmitted: boolean
  /** They were loaded. */
  predictionsHydrated: boolean

  // The same for each pool, by its id.
  poolGroupPredictions: ByPool<GroupPrediction[]>
  poolSavedGroupPredictions: ByPool<GroupPrediction[]>
  poolPredictionsSubmitted: ByPool<boolean>
  poolPredictionsHydrated: ByPool<boolean>
  /** The reader has opened the saved picks again. */
  poolEditingState: ByPool<boolean>

  myPools: Pool[]
  /** The rows of the page that was loaded last. */
  globalLeaderboard: LeaderboardEntry[]
  poolLeaderboard: LeaderboardEntry[]
  /** One save at a time, whatever it is for. */
  isSaving: boolean
  quinielaToken: string | null
}

interface QuinielaState extends QuinielaData {
  setMyPools: (pools: Pool[]) => void
  setGlobalLeaderboard: (entries: LeaderboardEntry[]) => void
  setPoolLeaderboard: (entries: LeaderboardEntry[]) => void
  /** What the service holds. Here and below, groups that the reader has changed and not saved yet stay as they are. */
  setGroupPredictions: (saved: GroupPrediction[]) => void
  setPoolGroupPredictions: (poolId: string, saved: GroupPrediction[]) => void
  /** A pick that the reader has just made. */
  upsertGroupPrediction: (pick: GroupPrediction) => void
  upsertPoolGroupPrediction: (poolId: string, pick: GroupPrediction) => void
  hydratePredictions: (
    global: GroupPrediction[],
    byPool: ByPool<GroupPrediction[]>,
    globalSubmitted?: boolean,
    byPoolSubmitted?: ByPool<boolean>,
  ) => void
  /** The service holds these picks now. What was changed while they were on their way stays unsaved. */
  markSaved: (picks: GroupPrediction[], poolId: string | null) => void
  setIsSaving: (isSaving: boolean) => void
  setQuinielaToken: (token: string | null) => void
  setPredictionsSubmitted: (isSubmitted: boolean) => void
  setPredictionsHydrated: (isHydrated: boolean) => void
  setPoolPredictionsSubmitted: (poolId: string, isSubmitted: boolean) => void
  setPoolPredictionsHydrated: (poolId: string, isHydrated: boolean) => void
  setPoolEditingState: (poolId: string, isEditing: boolean) => void
  hydratePoolPredictionsState: (sets: ByPool<GroupPredictionSet>) => void
  clearPoolPredictionState: (poolId: string) => void
  removePool: (poolId: string) => void
}

const EMPTY: QuinielaData = {
  groupPredictions: [],
  savedGroupPredictions: [],
  predictionsSubmitted: false,
  predictionsHydrated: false,
  poolGroupPredictions: {},
  poolSavedGroupPredictions: {},
  poolPredictionsSubmitted: {},
  poolPredictionsHydrated: {},
  poolEditingState: {},
  myPools: [],
  globalLeaderboard: [],
  poolLeaderboard: [],
  isSaving: false,
  quinielaToken: null,
}

/** The reader's part in the prediction pool. It lives as long as the app runs and the same reader reads. */
export const useQuinielaStore = create<QuinielaState>()((set) => ({
  ...EMPTY,

  setMyPools: (myPools) => set({ myPools }),
  setGlobalLeaderboard: (globalLeaderboard) => set({ globalLeaderboard }),
  setPoolLeaderboard: (poolLeaderboard) => set({ poolLeaderboard }),
  setGroupPredictions: (saved) => set((state) => withSaved(state, saved)),
  setPoolGroupPredictions: (id, saved) => set((state) => withSavedPools(state, { [id]: saved })),
  upsertGroupPrediction: (pick) =>
    set(({ groupPredictions }) => ({ groupPredictions: withPick(groupPredictions, pick) })),
  upsertPoolGroupPrediction: (id, pick) =>
    set(({ poolGroupPredictions: picks }) => ({
      poolGroupPredictions: { ...picks, [id]: withPick(picks[id] ?? [], pick) },
    })),

  hydratePredictions: (global, byPool, globalSubmitted = false, byPoolSubmitted = {}) =>
    set((state) => ({
      ...withSaved(state, global),
      predictionsHydrated: true,
      predictionsSubmitted: globalSubmitted || global.length > 0,
      poolGroupPredictions: renewPools(state, byPool),
      poolSavedGroupPredictions: byPool,
      poolPredictionsSubmitted: { ...state.poolPredictionsSubmitted, ...byPoolSubmitted },
      poolPredictionsHydrated: { ...state.poolPredictionsHydrated, ...forEach(byPool, () => true) },
      poolEditingState: { ...state.poolEditingState, ...forEach(byPool, () => false) },
    })),

  markSaved: (sent, id) =>
    set((state) =>
      id === null
        ? { savedGroupPredictions: sent, predictionsSubmitted: sent.length > 0 }
        : {
            poolSavedGroupPredictions: { ...state.poolSavedGroupPredictions, [id]: sent },
            poolPredictionsSubmitted: { ...state.poolPredictionsSubmitted, [id]: sent.length > 0 },
            poolEditingState: { ...state.poolEditingState, [id]: false },
          },
    ),

  setIsSaving: (isSaving) => set({ isSaving }),
  setQuinielaToken: (quinielaToken) => set({ quinielaToken }),
  setPredictionsSubmitted: (predictionsSubmitted) => set({ predictionsSubmitted }),
  setPredictionsHydrated: (predictionsHydrated) => set({ predictionsHydrated }),
  setPoolPredictionsSubmitted: (id, isSubmitted) =>
    set((state) => ({ poolPredictionsSubmitted: { ...state.poolPredictionsSubmitted, [id]: isSubmitted } })),
  setPoolPredictionsHydrated: (id, isHydrated) =>
    set((state) => ({ poolPredictionsHydrated: { ...state.poolPredictionsHydrated, [id]: isHydrated } })),
  setPoolEditingState: (id, isEditing) =>
    set((state) => ({ poolEditingState: { ...state.poolEditingState, [id]: isEditing } })),

  hydratePoolPredictionsState: (sets) =>
    set((state) => ({
      ...withSavedPools(
        state,
        forEach(sets, ({ groups }) => groups),
      ),
      poolPredictionsSubmitted: {
        ...state.poolPredictionsSubmitted,
        ...forEach(sets, ({ groups, submitted }) => submitted || groups.length > 0),
      },
      poolPredictionsHydrated: { ...state.poolPredictionsHydrated, ...forEach(sets, () => true) },
      poolEditingState: { ...state.poolEditingState, ...forEach(sets, () => false) },
    })),

  clearPoolPredictionState: (id) => set((state) => withoutPool(state, id)),
  removePool: (id) =>
    set((state) => ({ ...withoutPool(state, id), myPools: state.myPools.filter((pool) => pool.id !== id) })),
}))

onReaderChange(() => useQuinielaStore.setState(EMPTY))

const withSaved = (
  { groupPredictions: held, savedGroupPredictions: before }: QuinielaData,
  saved: GroupPrediction[],
) => ({
  groupPredictions: withUnsaved(saved, unsavedPicks(held, before)),
  savedGroupPredictions: saved,
})

const renewPools = (
  { poolGroupPredictions: held, poolSavedGroupPredictions: before }: QuinielaData,
  byPool: ByPool<GroupPrediction[]>,
) => forEach(byPool, (saved, id) => withUnsaved(saved, unsavedPicks(held[id] ?? [], before[id] ?? [])))

const withSavedPools = (state: QuinielaData, byPool: ByPool<GroupPrediction[]>) => ({
  poolGroupPredictions: { ...state.poolGroupPredictions, ...renewPools(state, byPool) },
  poolSavedGroupPredictions: { ...state.poolSavedGroupPredictions, ...byPool },
})

const forEach = <T, R>(map: ByPool<T>, read: (value: T, id: string) => R): ByPool<R> =>
  Object.fromEntries(Object.entries(map).map(([id, value]) => [id, read(value, id)]))

const withoutPool = (state: QuinielaData, id: string) => ({
  poolGroupPredictions: without(state.poolGroupPredictions, id),
  poolSavedGroupPredictions: without(state.poolSavedGroupPredictions, id),
  poolPredictionsSubmitted: without(state.poolPredictionsSubmitted, id),
  poolPredictionsHydrated: without(state.poolPredictionsHydrated, id),
  poolEditingState: without(state.poolEditingState, id),
})

const withPick = (picks: GroupPrediction[], pick: GroupPrediction) =>
  pickOf(picks, pick.group) ? picks.map((held) => (held.group === pick.group ? pick : held)) : [...picks, pick]

const without = <T>(map: ByPool<T>, id: string) => Object.fromEntries(Object.entries(map).filter(([key]) => key !== id))
