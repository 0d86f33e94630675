import { create } from 'zustand'

interface FloatingButton {
  /** Its upper and lower edge in the window; null while there is none. */
  place: { top: number; bottom: number } | null
}

/** Tells the pages what floats over them. */
export const useFloatingButton = create<FloatingButton>(() => ({ place: null }))
