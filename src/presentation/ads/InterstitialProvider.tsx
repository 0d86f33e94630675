import type { PropsWithChildren } from 'react'

/** Will draw full-screen ads above the app. */
export function InterstitialProvider({ children }: PropsWithChildren) {
  return children
}
