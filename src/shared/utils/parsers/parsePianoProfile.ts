import type { Gender, PianoProfile, ProfileUpdateData, UserProfileData } from '@/domain/entities/usuario'
import { decodeJson, readRecord, readText, recordReader } from '../read'

/** The names under which the account back end gives the profile. */
export const PIANO_PROFILE_FIELDS: Record<keyof ProfileUpdateData, string> = {
  firstName: 'first_name',
  lastName: 'last_name',
  phone: 'Tel',
  city: 'Ciudad',
  age: 'edad',
  gender: 'genero_1',
}

/** What the reader never told is absent or empty. */
export function parsePianoProfileResponse(reply: unknown): PianoProfile {
  const record = readRecord(reply)
  const given = Object.fromEntries(Object.entries(PIANO_PROFILE_FIELDS).map(([field, name]) => [field, record[name]]))
  const profile = readUserProfile(given)
  return {
    ...profile,
    gender: profile?.gender ?? readGender(record.genero),
    firstName: readText(given.firstName),
    lastName: readText(given.lastName),
    email: readText(record.email) || undefined,
    uuid: readText(record.uid) || readText(record.uuid),
  }
}

/** The back end takes some fields under other names than it gives them. */
export function buildPianoProfileRequest(update: ProfileUpdateData) {
  const names = { ...PIANO_PROFILE_FIELDS, phone: 'tel', city: 'ciudad', gender: 'genero' }
  return Object.fromEntries(Object.entries(update).map(([field, value]) => [names[field as keyof typeof names], value]))
}

/** Of readers who never told it, the back end may send "null" as a text. */
const readAge = (value: unknown) => {
  const age = coerceSingleValue(value).replace(/\s/g, '')
  return age === 'null' ? '' : age
}

const readGender = (value: unknown): Gender | undefined => {
  const gender = coerceSingleValue(value)
  return gender === 'M' || gender === 'F' ? gender : undefined
}

/** The profile as the app keeps it. The reader's names are the session's. */
export const readUserProfile = recordReader<UserProfileData>({
  gender: readGender,
  age: readAge,
  phone: readText,
  city: readText,
})

/**
 * Choices, and a name now and then, come as text, as a list of one, or as such a list written out, sometimes without its
 * quotes.
 */
export function coerceSingleValue(value: unknown): string {
  if (Array.isArray(value)) return readText(value[0]).trim()
  const text = readText(value).trim()
  if (!/^\[.*\]$/s.test(text)) return text
  const list = decodeJson(text)
  return Array.isArray(list) ? readText(list[0]).trim() : text.slice(1, -1).replaceAll('"', '').trim()
}
