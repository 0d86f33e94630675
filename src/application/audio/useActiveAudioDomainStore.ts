import { create } from 'zustand'

interface ActiveAudioDomainState {
  /** What the player offers, and where the reader is. */
  domain: 'nota' | 'podcast'
  route?: string
  setActiveDomain: (domain: 'nota' | 'podcast', route: string) => void
}

export const useActiveAudioDomainStore = create<ActiveAudioDomainState>((set) => ({
  domain: 'nota',
  setActiveDomain: (domain, route) => set({ domain, route }),
}))
