import type { Gender, PianoProfile, ProfileUpdateData } from '@/domain/entities/usuario'
import { decodeJson, readRecord, readText } from '../read'

/** The names under which the account back end gives the profile. */
export const PIANO_PROFILE_FIELDS = {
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
  const { firstName, lastName, phone, city, age, gender } = PIANO_PROFILE_FIELDS
  return {
    firstName: readText(record[firstName]),
    lastName: readText(record[lastName]),
    phone: readText(record[phone]),
    city: readText(record[city]),
    age: readAge(record[age]),
    gender: readGender(record[gender]) ?? readGender(record.genero),
    email: readText(record.email) || undefined,
    uuid: readText(record.uid) || readText(record.uuid),
  }
}

/** The names under which the back end takes a change, which are not those under which it gives the profile. */
export const buildPianoProfileRequest = ({ firstName, lastName, gender, age, phone, city }: ProfileUpdateData) => ({
  first_name: firstName,
  last_name: lastName,
  genero: gender,
  edad: age,
  tel: phone,
  ciudad: city,
})

/** Of readers who never told it, the back end may send "null" as a text. */
const readAge = (value: unknown) => {
  const age = coerceSingleValue(value).replace(/\s/g, '')
  return age === 'null' ? '' : age
}

const readGender = (value: unknown): Gender | undefined => {
  const gender = coerceSingleValue(value)
  return gender === 'M' || gender === 'F' ? gender : undefined
}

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
