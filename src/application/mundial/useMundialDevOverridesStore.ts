import { create } from 'zustand'

interface MundialDevOverrides {
  enabled: boolean
  leagueId: number | null
  season: number | null
  /** "2026-06-11" */
  simulatedTodayISO: string | null
}

interface MundialDevOverridesState extends MundialDevOverrides {
  setEnabled: (enabled: boolean) => void
  setLeagueId: (leagueId: number | null) => void
  setSeason: (season: number | null) => void
  setSimulatedTodayISO: (date: string | null) => void
  reset: () => void
}

const NONE: MundialDevOverrides = { enabled: false, leagueId: null, season: null, simulatedTodayISO: null }

/** What a developer would rather see than this tournament and today. Nothing follows it yet. */
export const useMundialDevOverridesStore = create<MundialDevOverridesState>()((set) => ({
  ...NONE,
  setEnabled: (enabled) => set({ enabled }),
  setLeagueId: (leagueId) => set({ leagueId }),
  setSeason: (season) => set({ season }),
  setSimulatedTodayISO: (simulatedTodayISO) => set({ simulatedTodayISO }),
  reset: () => set(NONE),
}))
