import { useEffect, useState } from 'react'
import type { ProfileUpdateData } from '@/domain/entities/usuario'
import { useReconnect } from '../network/connection'
import { useReaderState } from './useReaderState'
import { useUserContext } from './UserProvider'
import { useUserProfileStore } from './useUserProfileStore'
import { useUserTypeStore } from './useUserTypeStore'

type Fields = Required<ProfileUpdateData>

/**
 * The profile as the form shows it: what the reader has changed here, else what is known, else a first value. So a
 * profile that arrives late fills only what nobody has touched.
 */
export function useProfileForm() {
  const { usuario } = useUserContext()
  const { profileData, isLoaded, loadProfile, updateProfile } = useUserProfileStore()
  const [changed, setChanged] = useReaderState<ProfileUpdateData>({})
  const [isSaving, setIsSaving] = useState(false)
  const id = usuario?.id

  useEffect(() => void loadProfile(id), [loadProfile, id])
  useReconnect(() => {
    if (!isLoaded) void loadProfile(id)
  })

  const names = {
    firstName: changed.firstName ?? usuario?.nombre ?? '',
    lastName: changed.lastName ?? usuario?.apellido ?? '',
  }
  const fields: Fields = {
    ...names,
    gender: changed.gender ?? (profileData?.gender || 'M'),
    age: changed.age ?? (profileData?.age || '25-34'),
    phone: changed.phone ?? profileData?.phone ?? '',
    city: changed.city ?? profileData?.city ?? '',
  }

  const change = (update: ProfileUpdateData) => setChanged((current) => ({ ...current, ...update }))

  /** Answers how it went and what was sent; null when the reader has left meanwhile. */
  const save = async () => {
    const isStillHere = () => useUserTypeStore.getState().usuario?.id === id
    setIsSaving(true)
    // Before the stored profile was seen, first values must not be written over it.
    const sent = trimmed(isLoaded ? fields : { ...names, ...changed })
    const result = await updateProfile(id, sent)
    // The session greets by the names, so it takes them for itself.
    if (isStillHere()) await useUserTypeStore.getState().updateProfile(trimmed(names))
    setIsSaving(false)
    return isStillHere() ? { ...result, sent } : null
  }

  return { fields, change, save, isSaving }
}

const trimmed = (update: ProfileUpdateData): ProfileUpdateData =>
  Object.fromEntries(Object.entries(update).map(([name, value]) => [name, value?.trim()]))
