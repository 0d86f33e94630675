import { create } from 'zustand'
import type { AccountResult, ProfileUpdateData, UserProfileData } from '@/domain/entities/usuario'
import { pianoProfileService } from '@/infrastructure/api/pianoProfileService'
import { storedSession } from '@/infrastructure/storage/storedSession'
import { onReaderChange } from './readerChange'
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

/** Counts the readers: what was asked for one must not be shown to the next. */
let reader = 0

/** What the user record lacks of the reader: gender, age, phone and city. */
export const useUserProfileStore = create<ProfileState>()((set, get) => {
  function keep(userId: string, { gender, age, phone, city }: UserProfileData) {
    const profileData = { gender, age, phone, city }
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
      if (!get().profileData) await loadProfileFromStorage(userId)
      const { profile, message } = await pianoProfileService.getUserProfile(userId)
      if (asked !== reader) return
      if (!profile) return set({ loading: false, error: message })
      keep(userId, profile)
      set({ isLoaded: true })
    },

    async updateProfile(userId, data) {
      if (!userId) return { success: false, message: 'No se proporcionó el identificador del usuario' }
      const asked = reader
      const check = pianoProfileService.validateProfileData(data)
      if (!check.valid) {
        set({ loading: false, error: check.error })
        return { success: false, message: check.error }
      }
      set({ loading: true, error: null })
      // Kept without the stored rest, a change would take its place on the device.
      if (!get().profileData) await loadProfileFromStorage(userId)

      const result = await pianoProfileService.updateUserProfile(userId, data)
      if (asked !== reader) return result
      if (!result.success) {
        set({ loading: false, error: result.message })
        return result
      }
      keep(userId, { ...get().profileData, ...data })
      await keepNames(userId, data)
      return result
    },

    clearProfile() {
      reader++
      set({ profileData: null, isLoaded: false, loading: false, error: null })
      storedSession.clearProfile().catch(() => {})
    },

    clearError: () => set({ error: null }),
  }
})

/** The profile as this reader last saw it, which the store shows until a newer one comes. */
export async function loadProfileFromStorage(userId?: string) {
  const asked = reader
  await whenRestored()
  const id = userId ?? useUserTypeStore.getState().usuario?.id ?? ''
  const profileData = await storedSession.readProfile(id).catch(() => null)
  const { getState, setState } = useUserProfileStore
  if (asked === reader && !getState().profileData) setState({ profileData })
  return profileData
}

onReaderChange(() => useUserProfileStore.getState().clearProfile())
