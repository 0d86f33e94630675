import { create } from 'zustand'
import type { AudioDomain } from '@/domain/entities/audio'
import type { RouteName } from '@/domain/entities/routes'

interface ActiveAudioDomainState {
  /** What can be heard at the reader's place; null where nothing can. */
  activeDomain: AudioDomain | null
  currentRoute: string
  setActiveDomain: (activeDomain: AudioDomain | null, currentRoute: string) => void
}

export const useActiveAudioDomainStore = create<ActiveAudioDomainState>((set) => ({
  activeDomain: 'nota',
  currentRoute: 'Home',
  setActiveDomain: (activeDomain, currentRoute) => set({ activeDomain, currentRoute }),
}))

const DOMAINS: Partial<Record<RouteName, AudioDomain>> = {
  Home: 'nota',
  Seccion: 'nota',
  Kestramo: 'nota',
  NotaA: 'nota',
  NoteOpinionScreen: 'nota',
  PodcastScreen: 'podcast',
  PodcastShowPerfil: 'podcast',
  PodcastPlayerScreen: 'podcast',
}

export const getRouteDomain = (routeName: string) => DOMAINS[routeName as RouteName] ?? null
