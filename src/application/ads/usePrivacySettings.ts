import { create } from 'zustand'

/** Whether the reader is at their privacy settings, which open from the consent banner and from the menu. */
export const usePrivacySettings = create<{ isOpen: boolean }>(() => ({ isOpen: false }))

export const openPrivacySettings = () => usePrivacySettings.setState({ isOpen: true })
export const closePrivacySettings = () => usePrivacySettings.setState({ isOpen: false })
