import type { PropsWithChildren } from 'react'

/** Tells the cover videos inside it whether their screen is the one shown. None plays yet. */
export function VideoPlaybackProvider({ children }: PropsWithChildren<{ isScreenActive: boolean }>) {
  return children
}
