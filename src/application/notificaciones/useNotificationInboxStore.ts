import { create } from 'zustand'

interface NotificationInbox {
  unreadCount: number
}

/** Empty until notifications exist. */
export const useNotificationInboxStore = create<NotificationInbox>()(() => ({ unreadCount: 0 }))
