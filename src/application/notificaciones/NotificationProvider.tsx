import type { PropsWithChildren } from 'react'

/** Will listen for push notifications. */
export function NotificationProvider({ children }: PropsWithChildren) {
  return children
}

/** No device has a push token yet. */
export const useNotification = (): { pushToken: string | null } => ({ pushToken: null })
