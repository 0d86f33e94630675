import { create } from 'zustand'
import type { SectionPreferences } from '@/domain/entities/notificacion'
import { readRecord, readText } from '@/shared/utils/read'
import { keepOnDevice } from '../common/keepOnDevice'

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
}

/** What the reader wants to be notified of, kept on the device between starts. `preferenceActions` changes it. */
export const useNotificationPreferencesStore = create<PreferencesState>()(() => ({
  masterEnabled: false,
  sectionPreferences: {},
  userId: null,
  pushToken: null,
  isBackendBehind: false,
  loading: true,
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
