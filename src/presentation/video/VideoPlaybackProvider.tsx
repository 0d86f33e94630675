import { createContext, useContext, type PropsWithChildren } from 'react'

const ScreenActiveContext = createContext(true)

/** Tells the cover videos inside it whether their screen is the one shown. */
export function VideoPlaybackProvider({ isScreenActive, children }: PropsWithChildren<{ isScreenActive: boolean }>) {
  return <ScreenActiveContext value={isScreenActive}>{children}</ScreenActiveContext>
}

export const useIsScreenActive = () => useContext(ScreenActiveContext)
