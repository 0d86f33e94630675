import { create } from 'zustand'
import { onReaderChange } from '@/application/cuenta/readerChange'
import type { GroupPrediction, GroupPredictionSet, LeaderboardEntry, Pool } from '@/domain/entities/quiniela'
import { pickOf } from './picks'

type ByPool<T> = Record<string, T>

interface QuinielaData {
  /** The picks for the global competition, in the order in which the groups were begun. */
  groupPredictions: GroupPrediction[]
  /** Letters of the groups that were changed since the last save. */
  unsavedGroups: string[]
  /** The service holds picks for the global competition. */
  predictionsSubmitted: boolean
  /** They were loaded. */
  predictionsHydrated: boolean

  // The same for each pool, by its id.
  poolGroupPredictions: ByPool<GroupPrediction[]>
  poolUnsavedGroups: ByPool<string[]>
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
  setGroupPredictions: (picks: GroupPrediction[]) => void
  setPoolGroupPredictions: (poolId: string, picks: GroupPrediction[]) => void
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
  unsavedGroups: [],
  predictionsSubmitted: false,
  predictionsHydrated: false,
  poolGroupPredictions: {},
  poolUnsavedGroups: {},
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
  setGroupPredictions: (groupPredictions) => set({ groupPredictions }),
  setPoolGroupPredictions: (id, picks) =>
    set((state) => ({ poolGroupPredictions: { ...state.poolGroupPredictions, [id]: picks } })),
  upsertGroupPrediction: (pick) =>
    set(({ groupPredictions, unsavedGroups }) => ({
      groupPredictions: withPick(groupPredictions, pick),
      unsavedGroups: withLetter(unsavedGroups, pick.group),
    })),
  upsertPoolGroupPrediction: (id, pick) =>
    set(({ poolGroupPredictions: picks, poolUnsavedGroups: unsaved }) => ({
      poolGroupPredictions: { ...picks, [id]: withPick(picks[id] ?? [], pick) },
      poolUnsavedGroups: { ...unsaved, [id]: withLetter(unsaved[id] ?? [], pick.group) },
    })),

  hydratePredictions: (global, byPool, globalSubmitted = false, byPoolSubmitted = {}) =>
    set((state) => {
      const forEach = (value: boolean) => Object.fromEntries(Object.keys(byPool).map((id) => [id, value]))
      return {
        groupPredictions: global,
        predictionsHydrated: true,
        predictionsSubmitted: globalSubmitted || global.length > 0,
        poolGroupPredictions: byPool,
        poolPredictionsSubmitted: { ...state.poolPredictionsSubmitted, ...byPoolSubmitted },
        poolPredictionsHydrated: { ...state.poolPredictionsHydrated, ...forEach(true) },
        poolEditingState: { ...state.poolEditingState, ...forEach(false) },
      }
    }),

  markSaved: (sent, id) =>
    set((state) => {
      const left = (picks: GroupPrediction[] = [], unsaved: string[] = []) =>
        unsaved.filter((letter) => pickOf(picks, letter) !== pickOf(sent, letter))
      if (id === null) {
        return {
          predictionsSubmitted: sent.length > 0,
          unsavedGroups: left(state.groupPredictions, state.unsavedGroups),
        }
      }
      const unsaved = left(state.poolGroupPredictions[id], state.poolUnsavedGroups[id])
      return {
        poolUnsavedGroups: { ...state.poolUnsavedGroups, [id]: unsaved },
        poolPredictionsSubmitted: { ...state.poolPredictionsSubmitted, [id]: sent.length > 0 },
        poolEditingState: { ...state.poolEditingState, [id]: false },
      }
    }),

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
    set((state) => {
      const forEach = <T>(read: (picks: GroupPredictionSet) => T) =>
        Object.fromEntries(Object.entries(sets).map(([id, picks]) => [id, read(picks)]))
      const isSubmitted = ({ groups, submitted }: GroupPredictionSet) => submitted || groups.length > 0
      return {
        poolGroupPredictions: { ...state.poolGroupPredictions, ...forEach(({ groups }) => groups) },
        poolPredictionsSubmitted: { ...state.poolPredictionsSubmitted, ...forEach(isSubmitted) },
        poolPredictionsHydrated: { ...state.poolPredictionsHydrated, ...forEach(() => true) },
        poolEditingState: { ...state.poolEditingState, ...forEach(() => false) },
      }
    }),

  clearPoolPredictionState: (id) => set((state) => withoutPool(state, id)),
  removePool: (id) =>
    set((state) => ({ ...withoutPool(state, id), myPools: state.myPools.filter((pool) => pool.id !== id) })),
}))

onReaderChange(() => useQuinielaStore.setState(EMPTY))

const withoutPool = (state: QuinielaData, id: string) => ({
  poolGroupPredictions: without(state.poolGroupPredictions, id),
  poolUnsavedGroups: without(state.poolUnsavedGroups, id),
  poolPredictionsSubmitted: without(state.poolPredictionsSubmitted, id),
  poolPredictionsHydrated: without(state.poolPredictionsHydrated, id),
  poolEditingState: without(state.poolEditingState, id),
})

const withPick = (picks: GroupPrediction[], pick: GroupPrediction) =>
  pickOf(picks, pick.group) ? picks.map((held) => (held.group === pick.group ? pick : held)) : [...picks, pick]

const withLetter = (letters: string[], letter: string) => (letters.includes(letter) ? letters : [...letters, letter])

const without = <T>(map: ByPool<T>, id: string) => Object.fromEntries(Object.entries(map).filter(([key]) => key !== id))
