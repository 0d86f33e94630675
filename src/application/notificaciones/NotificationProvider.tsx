import { createContext, useContext, type PropsWithChildren } from 'react'
import { create } from 'zustand'
import type { PushNotification } from '@/platform/push/types'
import { useNotificationPreferencesStore } from './useNotificationPreferencesStore'

interface Arrivals {
  /** The last one that came while the app was open, and was filed. */
  notification: PushNotification | null
  /** Why the device has no token. */
  error: Error | null
}

/** What the services have to tell, which arrive after the first screen. */
export const useArrivals = create<Arrivals>()(() => ({ notification: null, error: null }))

const NotificationContext = createContext<(Arrivals & { pushToken: string | null }) | null>(null)

export function NotificationProvider({ children }: PropsWithChildren) {
  const pushToken = useNotificationPreferencesStore((state) => state.pushToken)
  const { notification, error } = useArrivals()
  return <NotificationContext value={{ pushToken, notification, error }}>{children}</NotificationContext>
}

export function useNotification() {
  const value = useContext(NotificationContext)
  if (!value) throw new Error('useNotification must be used within a NotificationProvider')
  return value
}
