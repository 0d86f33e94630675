import { createContext, useContext, useState, type PropsWithChildren } from 'react'

interface ActiveSectionState {
  /** Where the reader is, as the section strip names it: a route or a section's slug. */
  activeSection: string
  /** Grows by one each time the front page is asked to scroll to its top. */
  shouldScrollToTop: number
}

interface ActiveSectionActions {
  setActiveSection: (section: string) => void
  clearActiveSection: () => void
  forceScrollToTop: () => void
}

// Two contexts, so that what only acts is not drawn again when the reader moves.
const StateContext = createContext<ActiveSectionState | null>(null)
const ActionsContext = createContext<ActiveSectionActions | null>(null)

export function ActiveSectionProvider({ children }: PropsWithChildren) {
  const [activeSection, setActiveSection] = useState('Home')
  const [shouldScrollToTop, setShouldScrollToTop] = useState(0)
  const [actions] = useState<ActiveSectionActions>(() => ({
    setActiveSection,
    clearActiveSection: () => setActiveSection('Home'),
    forceScrollToTop: () => setShouldScrollToTop((count) => count + 1),
  }))
  return (
    <ActionsContext value={actions}>
      <StateContext value={{ activeSection, shouldScrollToTop }}>{children}</StateContext>
    </ActionsContext>
  )
}

export function useActiveSectionState() {
  const state = useContext(StateContext)
  if (!state) throw new Error('useActiveSectionState debe usarse dentro de ActiveSectionProvider')
  return state
}

export function useActiveSectionActions() {
  const actions = useContext(ActionsContext)
  if (!actions) throw new Error('useActiveSectionActions debe usarse dentro de ActiveSectionProvider')
  return actions
}

export const useActiveSection = () => ({ ...useActiveSectionState(), ...useActiveSectionActions() })
