import type { PropsWithChildren } from 'react'

/** Will listen for push notifications. */
export function NotificationProvider({ children }: PropsWithChildren) {
  return children
}
