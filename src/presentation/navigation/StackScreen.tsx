import type { PropsWithChildren } from 'react'

/** The stack covers and uncovers screens by itself. */
export function StackScreen({ children }: PropsWithChildren) {
  return <>{children}</>
}
