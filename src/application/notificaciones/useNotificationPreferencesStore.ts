import { create } from 'zustand'
import type { NotifiableSection, SectionPreferences } from '@/domain/entities/notificacion'
import { entryOf, readRecord, readText } from '@/shared/utils/read'
import { keepOnDevice } from '../common/keepOnDevice'
import { loadPreferenceActions } from './loadPreferenceActions'

interface PreferencesState {
  masterEnabled: boolean
  sectionPreferences: SectionPreferences
  /** Whose choice this is. */
  userId: string | null
  /** Where the back end reaches this device. */
  pushToken: string | null
  /** The back end has not taken the latest choice yet. */
  isBackendBehind: boolean
  /** Until the current reader's choice is known. */
  loading: boolean
  saving: boolean
  initialized: boolean
  /** A reader who never chose goes on with what the device has. */
  initialize: (userId: string, sections?: NotifiableSection[]) => Promise<void>
  /** Takes over the sections of the menu. What is new in it starts as the master switch stands. */
  updateSections: (sections: Pick<NotifiableSection, 'key'>[]) => void
  /** On or off for all sections at once. Never rejects. */
  setMasterEnabled: (isOn: boolean) => Promise<void>
  /** Only while notifications are on. */
  setSectionPreference: (key: string, isWanted: boolean) => void
  /** The answer is about the device: the back end hears of it in the end. Never rejects. */
  savePreferences: () => Promise<{ success: boolean; message: string }>
  syncWithBackend: () => Promise<void>
  resetPreferences: (sections?: Pick<NotifiableSection, 'key'>[]) => void
  setPushToken: (token: string) => void
  getPushToken: () => string | null
}

/** What the reader wants to be notified of, kept on the device between starts. */
export const useNotificationPreferencesStore = create<PreferencesState>()((set, get) => ({
  masterEnabled: false,
  sectionPreferences: {},
  userId: null,
  pushToken: null,
  isBackendBehind: false,
  loading: true,
  saving: false,
  initialized: false,

  initialize: async (userId, sections) => (await loadPreferenceActions()).initialize(userId, sections),
  setMasterEnabled: async (isOn) => (await loadPreferenceActions()).setMasterEnabled(isOn),
  savePreferences: async () => (await loadPreferenceActions()).savePreferences(),
  syncWithBackend: async () => (await loadPreferenceActions()).syncWithBackend(),

  updateSections(sections) {
    const { masterEnabled, sectionPreferences: held } = get()
    const listed = Object.fromEntries(sections.map(({ key }) => [key, entryOf(held, key) ?? masterEnabled]))
    set({ sectionPreferences: masterEnabled ? listed : { ...held, ...listed } })
  },
  setSectionPreference(key, isWanted) {
    const { masterEnabled, sectionPreferences } = get()
    if (masterEnabled) set({ sectionPreferences: { ...sectionPreferences, [key]: isWanted } })
  },
  resetPreferences: (sections = []) =>
    set({ masterEnabled: false, sectionPreferences: Object.fromEntries(sections.map(({ key }) => [key, false])) }),
  setPushToken: (pushToken) => set({ pushToken }),
  getPushToken: () => get().pushToken,
}))

export const readSectionPreferences = (stored: unknown): SectionPreferences =>
  Object.fromEntries(
    Object.entries(readRecord(stored)).filter((entry): entry is [string, boolean] => typeof entry[1] === 'boolean'),
  )

const readFlag = (stored: unknown) => (typeof stored === 'boolean' ? stored : undefined)
const readName = (stored: unknown) => readText(stored) || undefined

/** Settles once the choice of the last start is back. */
export const preferencesRestored = keepOnDevice(useNotificationPreferencesStore, 'notification-preferences-storage', {
  masterEnabled: readFlag,
  sectionPreferences: readSectionPreferences,
  userId: readName,
  pushToken: readName,
  isBackendBehind: readFlag,
})

export const useMasterEnabled = () => useNotificationPreferencesStore((state) => state.masterEnabled)
export const useSectionPreferences = () => useNotificationPreferencesStore((state) => state.sectionPreferences)
export const useNotificationPreferencesLoading = () => useNotificationPreferencesStore((state) => state.loading)
export const useNotificationPreferencesSaving = () => useNotificationPreferencesStore((state) => state.saving)
export const useNotificationPreferencesInitialized = () => useNotificationPreferencesStore((state) => state.initialized)
