import { useEffect } from 'react'
import { ga4Bridge } from '@/infrastructure/services/analytics/ga4Bridge'
import {
  extractNavigationData,
  handleNotificationNavigation,
  normalizeOpinionFlag,
} from '@/infrastructure/services/notifications/notificationNavigation'
import { safeAsyncStorage } from '@/infrastructure/storage/safeAsyncStorage'
import { push } from '@/platform/push'
import type { PushNotification, PushTap } from '@/platform/push/types'
import { readText } from '@/shared/utils/read'
import { sectionSlug } from '@/shared/utils/sectionSlug'
import { useArrivals } from './NotificationProvider'
import { openExternalNotificationUrl } from './openNotification'
import { isSameSection } from './isSameSection'
import { useNotificationInboxStore } from './useNotificationInboxStore'
import { useNotificationPreferencesStore } from './useNotificationPreferencesStore'

/** Files what arrives while the app is open, and opens what the reader taps, also when that tap started the app. */
export function usePushNotifications() {
  useEffect(() => {
    void openLaunchTap()
    return push.subscribe({ onReceived: fileUnlessMuted, onTapped: openTapped })
  }, [])
}

const dataOf = ({ request }: PushNotification) => request.content.data ?? {}

function file(notification: PushNotification) {
  const { title, body } = notification.request.content
  const data = dataOf(notification)
  const { addNotification } = useNotificationInboxStore.getState()
  addNotification({ title: title || 'Nueva notificación', body: body ?? '', data })
}

function fileUnlessMuted(notification: PushNotification) {
  const { masterEnabled, sectionPreferences } = useNotificationPreferencesStore.getState()
  const { section, opinion } = dataOf(notification)
  const name = readText(section) || (notification.request.content.title ?? '')
  const key = normalizeOpinionFlag(opinion) ? 'opinion' : sectionSlug(name)
  const isMuted = Object.entries(sectionPreferences).some(
    ([other, isWanted]) => !isWanted && key && other && isSameSection(other, key),
  )
  if (!masterEnabled || isMuted) return
  useArrivals.setState({ notification })
  file(notification)
}

/** Where the sender has marked notifications with a tag, several have the same identifier. */
const keyOf = (notification: PushNotification) =>
  [notification.request.identifier, dataOf(notification).id, notification.date].join()

let lastHandled = ''

/** The tap that starts the app may be told twice. */
function isHandled(notification: PushNotification) {
  const key = keyOf(notification)
  const isSame = key === lastHandled
  lastHandled = key
  return isSame
}

function openTapped({ notification }: PushTap) {
  if (!isHandled(notification)) open(notification)
}

function open(notification: PushNotification) {
  file(notification)
  const data = extractNavigationData(dataOf(notification))
  if (data) handleNotificationNavigation(data, openExternalNotificationUrl)
}

const LAST_LAUNCH_TAP = 'last_launch_tap'

async function openLaunchTap() {
  const tap = push.getLaunchTap()
  push.clearLaunchTap()
  // At once: it may be told again while the device is asked.
  if (!tap || isHandled(tap.notification)) return
  const { notification, isDefaultAction } = tap
  // Should a start repeat an earlier one after all, the tap of hours ago opens nothing.
  const key = keyOf(notification)
  if ((await safeAsyncStorage.getItem(LAST_LAUNCH_TAP)) === key) return
  void safeAsyncStorage.setItem(LAST_LAUNCH_TAP, key)
  // One of its buttons asks for nothing but the app, and so does a notification that leads nowhere.
  if (!isDefaultAction) return
  void ga4Bridge.logNotificationOpen({ notification_id: notification.request.identifier })
  if (extractNavigationData(dataOf(notification))) open(notification)
}
