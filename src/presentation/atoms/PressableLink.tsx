import { createContext, useContext } from 'react'
import { PressableLink as PlatformLink } from '@/platform/link'
import type { PressableLinkProps } from '@/platform/link/types'

export type { PressableLinkProps }

const RepeatedContext = createContext(false)

/** Around links that the reader has met before: the keyboard passes them by, a finger does not. */
export const Repeated = RepeatedContext.Provider

/** Moves the reader inside the app. */
export function PressableLink(props: PressableLinkProps) {
  const isRepeated = useContext(RepeatedContext)
  return <PlatformLink {...props} {...(isRepeated && { focusable: false, tabIndex: -1 })} />
}
