import { create } from 'zustand'
import type { AccountResult, ProfileUpdateData, UserProfileData } from '@/domain/entities/usuario'
import { pianoProfileService, validateProfileData } from '@/infrastructure/api/pianoProfileService'
import { storedSession } from '@/infrastructure/storage/storedSession'
import { onReaderChange } from './readerChange'

interface ProfileState {
  /** At first as this reader last saw it, then as the account back end has it. */
  profileData: UserProfileData | null
  /** The back end has told the whole profile since the reader came. */
  isLoaded: boolean
  loading: boolean
  error: string | null
  loadProfile: (userId?: string) => Promise<void>
  updateProfile: (userId: string | undefined, data: ProfileUpdateData) => Promise<AccountResult>
}

/** Counts the readers: what was asked for one must not be shown to the next. */
let reader = 0

/** What the user record lacks of the reader: gender, age, phone and city. */
export const useUserProfileStore = create<ProfileState>()((set, get) => {
  function keep(userId: string, profileData: UserProfileData) {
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
      const asked = reader
      set({ loading: true, error: null })
      if (!get().profileData) {
        const stored = await storedSession.readProfile(userId).catch(() => null)
        if (asked === reader && !get().profileData) set({ profileData: stored })
      }
      const { profile, message } = await pianoProfileService.getUserProfile(userId)
      if (asked !== reader) return
      if (!profile) return set({ loading: false, error: message })
      keep(userId, profile)
      set({ isLoaded: true })
    },

    async updateProfile(userId, data) {
      if (!userId) return { success: false, message: 'No se proporcionó el identificador del usuario' }
      const asked = reader
      const fault = validateProfileData(data)
      set({ loading: !fault, error: fault })
      if (fault) return { success: false, message: fault }

      const result = await pianoProfileService.updateUserProfile(userId, data)
      if (asked !== reader) return result
      if (!result.success) {
        set({ loading: false, error: result.message })
        return result
      }
      const { gender, age, phone, city } = { ...get().profileData, ...data }
      keep(userId, { gender, age, phone, city })
      return result
    },
  }
})

onReaderChange(() => {
  reader++
  useUserProfileStore.setState(useUserProfileStore.getInitialState(), true)
})
