import { create } from 'zustand'
import type { AccountResult, ProfileUpdateData, UserProfileData } from '@/domain/entities/usuario'
import { pianoProfileService } from '@/infrastructure/api/pianoProfileService'
import { storedSession } from '@/infrastructure/storage/storedSession'
import { readUserProfile } from '@/shared/utils/parsers/parsePianoProfile'
import { followReader, onReaderChange } from './readerChange'
import { keepNames, useUserTypeStore, whenRestored } from './useUserTypeStore'

interface ProfileState {
  /** At first as this reader last saw it, then as the account back end has it. */
  profileData: UserProfileData | null
  /** The back end has told the whole profile since the reader came. */
  isLoaded: boolean
  loading: boolean
  error: string | null
  loadProfile: (userId?: string) => Promise<void>
  updateProfile: (userId: string | undefined, data: ProfileUpdateData) => Promise<AccountResult>
  /** Forgets the reader's profile, also on the device. */
  clearProfile: () => void
  clearError: () => void
}

/** What the back end has taken from this reader, the newest last. */
const saves: ProfileUpdateData[] = []

/** What the user record lacks of the reader: gender, age, phone and city. */
export const useUserProfileStore = create<ProfileState>()((set, get) => {
  function keep(userId: string, profile: UserProfileData) {
    const profileData = readUserProfile(profile)
    set({ profileData, loading: false, error: null })
    // Only the next opening's first sight depends on it.
    storedSession.writeProfile(userId, profileData).catch(() => {})
  }

  return {
    profileData: null,
    isLoaded: false,
    loading: false,
    error: null,

    async loadProfile(userId) {
      if (!userId) return
      const isSameReader = followReader()
      set({ loading: true, error: null })
      if (!get().profileData) await loadProfileFromStorage(userId)
      const before = saves.length
      const { profile, message } = await pianoProfileService.getUserProfile(userId)
      if (!isSameReader()) return
      if (!profile) return set({ loading: false, error: message })
      // The answer may be from before a save.
      keep(userId, Object.assign({}, profile, ...saves.slice(before)))
      set({ isLoaded: true })
    },

    async updateProfile(userId, data) {
      if (!userId) return { success: false, message: 'No se proporcionó el identificador del usuario' }
      const isSameReader = followReader()
      const check = pianoProfileService.validateProfileData(data)
      if (!check.valid) {
        set({ loading: false, error: check.error })
        return { success: false, message: check.error }
      }
      set({ loading: true, error: null })
      // Kept without the stored rest, a change would take its place on the device.
      if (!get().profileData) await loadProfileFromStorage(userId)

      const result = await pianoProfileService.updateUserProfile(userId, data)
      if (!isSameReader()) return result
      if (!result.success) {
        set({ loading: false, error: result.message })
        return result
      }
      saves.push(data)
      keep(userId, { ...get().profileData, ...data })
      await keepNames(userId, data)
      return result
    },

    clearProfile() {
      set({ profileData: null, isLoaded: false, loading: false, error: null })
      storedSession.clearProfile().catch(() => {})
    },

    clearError: () => set({ error: null }),
  }
})

/** The profile as this reader last saw it, which the store shows until a newer one comes. */
export async function loadProfileFromStorage(userId?: string) {
  const isSameReader = followReader()
  await whenRestored()
  const id = userId ?? useUserTypeStore.getState().usuario?.id ?? ''
  const profileData = await storedSession.readProfile(id).catch(() => null)
  const { getState, setState } = useUserProfileStore
  if (isSameReader() && !getState().profileData) setState({ profileData })
  return profileData
}

onReaderChange(() => {
  saves.length = 0
  useUserProfileStore.getState().clearProfile()
})
