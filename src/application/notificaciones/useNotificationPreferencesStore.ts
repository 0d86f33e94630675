import { create } from 'zustand'

interface NotificationPreferences {
  masterEnabled: boolean
  /** Section key → wanted or not. */
  sectionPreferences: Record<string, boolean>
}

export const useNotificationPreferencesStore = create<NotificationPreferences>()(() => ({
  masterEnabled: false,
  sectionPreferences: {},
}))
