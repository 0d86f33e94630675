import type { NotificationInboxItem } from '@/domain/entities/notificacion'
import {
  extractNavigationData,
  handleNotificationNavigation,
} from '@/infrastructure/services/notifications/notificationNavigation'
import { links, openUrl } from '@/platform/openUrl'
import { modalManager } from '../overlays/modalManager'
import { useNotificationInboxStore } from './useNotificationInboxStore'

/** Asks the reader first. The address comes from outside, so what is no web page or place of the app is left alone. */
export function openExternalNotificationUrl(url: string) {
  const allowed = ['http:', 'https:', new URL(links.createUrl('/')).protocol]
  if (!allowed.includes(new URL(url).protocol)) return
  const confirmNavigation = () => void openUrl.open(url).catch(() => {})
  modalManager.openPrompt({ type: 'navigation.externalLinkConfirm', handlers: { confirmNavigation } })
}

/** Opens an item of the inbox, which is then read. */
export function openInboxItem({ id, noteId, data }: NotificationInboxItem) {
  useNotificationInboxStore.getState().markAsRead(id)
  if (noteId) {
    handleNotificationNavigation({ ...extractNavigationData(data), id: noteId }, openExternalNotificationUrl)
  }
}
