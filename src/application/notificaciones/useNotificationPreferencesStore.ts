import { create } from 'zustand'

interface NotificationPreferences {
  masterEnabled: boolean
  /** Section key → wanted or not. */
  sectionPreferences: Record<string, boolean>
  setMasterEnabled: (isEnabled: boolean) => Promise<void>
}

export const useNotificationPreferencesStore = create<NotificationPreferences>()((set) => ({
  masterEnabled: false,
  sectionPreferences: {},
  setMasterEnabled: async (masterEnabled) => set({ masterEnabled }),
}))
