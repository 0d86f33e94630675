import { create } from 'zustand'

interface PrivacySettings {
  /** The reader is at their settings, which open from the consent card and from the menu. */
  isOpen: boolean
  /** Since the app started. Nobody is asked twice in a run, whatever the consent platform makes of the answer. */
  hasDecided: boolean
}

export const usePrivacySettings = create<PrivacySettings>(() => ({ isOpen: false, hasDecided: false }))

export const openPrivacySettings = () => usePrivacySettings.setState({ isOpen: true })
export const closePrivacySettings = () => usePrivacySettings.setState({ isOpen: false })
