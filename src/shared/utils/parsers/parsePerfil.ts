import type { Gender, ProfileUpdateData, UserProfileData } from '@/domain/entities/usuario'
import { decodeJson, readRecord, readText } from '../read'

/** The account back end's profile. What the reader never told is absent. */
export function parsePerfil(reply: unknown): UserProfileData {
  const { Tel, Ciudad, edad, genero_1, genero } = readRecord(reply)
  return {
    gender: readGender(genero_1) ?? readGender(genero),
    age: readChoice(edad).replace(/\s/g, ''),
    phone: readText(Tel),
    city: readText(Ciudad),
  }
}

/** The names under which the back end takes a change, which are not those under which it gives the profile. */
export const toPerfilUpdate = ({ firstName, lastName, gender, age, phone, city }: ProfileUpdateData) => ({
  first_name: firstName,
  last_name: lastName,
  genero: gender,
  edad: age,
  tel: phone,
  ciudad: city,
})

const readGender = (value: unknown): Gender | undefined => {
  const gender = readChoice(value)
  return gender === 'M' || gender === 'F' ? gender : undefined
}

/** Choices come as text, as a list of one, or as such a list written out, now and then without its quotes. */
function readChoice(value: unknown): string {
  if (Array.isArray(value)) return readText(value[0]).trim()
  const text = readText(value).trim()
  if (!/^\[.*\]$/s.test(text)) return text
  const list = decodeJson(text)
  return Array.isArray(list) ? readText(list[0]).trim() : text.slice(1, -1).replaceAll('"', '').trim()
}
