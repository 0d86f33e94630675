import { useEffect, useEffectEvent, useRef } from 'react'
import { processPendingNavigation } from '@/infrastructure/services/notifications/notificationNavigation'
import {
  PERMISSION_REFUSED,
  registerForPushNotificationsAsync,
} from '@/infrastructure/services/notifications/registerForPushNotificationsAsync'
import { log } from '@/shared/lib/log'
import { errorText } from '@/shared/utils/errorText'
import { useUserTypeStore } from '../cuenta/useUserTypeStore'
import { useReconnect } from '../network/connection'
import { checkStorageHealth } from './checkStorageHealth'
import { useArrivals } from './NotificationProvider'
import { loadPreferenceActions } from './loadPreferenceActions'
import { useNotificationFeedPoller } from './useNotificationFeedPoller'
import { useNotificationInboxStore } from './useNotificationInboxStore'
import { preferencesRestored, useNotificationPreferencesStore } from './useNotificationPreferencesStore'
import { usePushNotifications } from './usePushNotifications'

/** Runs while the app does, and draws nothing. */
export function NotificationServices() {
  usePushNotifications()
  useNotificationFeedPoller()
  usePushToken()
  useReadersChoice()
  useReconnect(() => {
    processPendingNavigation()
    const { isBackendBehind, syncWithBackend } = useNotificationPreferencesStore.getState()
    if (isBackendBehind) void syncWithBackend()
  })
  useEffect(() => {
    void checkStorageHealth().then(({ healthy }) => {
      if (!healthy) useNotificationInboxStore.setState({ storageHealthy: false })
    })
  }, [])
  return null
}

/** Asks for permission at the first start. Without a token the app goes on, and the inbox reads the feed. */
function usePushToken() {
  const isSettled = useRef(false)
  const request = async () => {
    if (isSettled.current) return
    isSettled.current = true
    try {
      const token = await registerForPushNotificationsAsync()
      await preferencesRestored
      useNotificationPreferencesStore.getState().setPushToken(token)
      useArrivals.setState({ error: null })
    } catch (error) {
      log.warn('[NotificationServices] No push token', error)
      useArrivals.setState({ error: error as Error })
      // Without a connection there is none; a refusal is an answer.
      isSettled.current = errorText(error) === PERMISSION_REFUSED
    }
  }
  const start = useEffectEvent(request)
  useEffect(() => void start(), [])
  useReconnect(() => void request())
}

/** The preferences follow whoever reads, and the back end follows the preferences. */
function useReadersChoice() {
  const reader = useUserTypeStore((state) => state.usuario)
  const pushToken = useNotificationPreferencesStore((state) => state.pushToken)
  useEffect(() => {
    // After a logout nobody reads until the session is looked for again.
    if (reader) void loadPreferenceActions().then(({ startFor }) => startFor(reader))
    else void useUserTypeStore.getState().loadUserFromStorage()
  }, [reader, pushToken])
}
