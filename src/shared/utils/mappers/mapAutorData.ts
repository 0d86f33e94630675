import type { AutorData } from '@/domain/entities/autor'
import { readAt, readList, readRecord, readText, type Raw } from '../read'

const NETWORKS = ['twitter', 'x', 'facebook', 'instagram', 'tiktok', 'linkedin', 'youtube']
const COLUMN_FIELDS = ['column', 'column_name', 'columnTitle', 'titleColumn', 'brand']

const tidy = (value: unknown) => readText(value).trim().replace(/\s+/g, ' ')
const firstOf = (...values: unknown[]) => values.map(tidy).find(Boolean) ?? ''
const capitalize = (word: string) => word.charAt(0).toUpperCase() + word.slice(1)

const nameFromId = (id: unknown) => tidy(id).replaceAll('-', ' ').toLowerCase().split(' ').map(capitalize).join(' ')

function readName({ byline, firstName, lastName, slug, idauthor }: Raw) {
  const [first, last] = [tidy(firstName), tidy(lastName)]
  const isWhole = first.toLowerCase().includes(last.toLowerCase())
  return tidy(byline) || (first && (isWhole ? first : `${first} ${last}`)) || nameFromId(slug) || nameFromId(idauthor)
}

/** A beat in capitals throughout is a title, not a subject: "Política Y Gobierno". */
function isTitle(beat: string) {
  const words = beat.split(' ')
  return words.length > 1 && words.every((word) => word.charAt(0) === word.charAt(0).toUpperCase())
}

function readTopics({ beat, expertise, role }: Raw) {
  const [subject, skill] = [tidy(beat), tidy(expertise)]
  if (subject && !isTitle(subject)) return subject
  if (skill && !/egresada de|especialista en contar/i.test(skill)) return skill
  return /sección\s+([\wáéíóúüñ]+)/i.exec(tidy(role))?.[1] ?? ''
}

function readBiography({ bio, longBio, expertise, role, affiliations }: Raw) {
  const place = firstOf(role) && firstOf(affiliations) ? ` en ${tidy(affiliations)}` : ''
  return firstOf(bio, longBio, expertise) || tidy(role) + place
}

const readMail = ({ email, emails, contact }: Raw) =>
  firstOf(email, Array.isArray(emails) ? emails[0] : '', readAt(contact, 'email'))

function isColumnist({ role, author_type }: Raw) {
  const type = readText(author_type).toLowerCase()
  return (
    /opinión|columnista/.test(readText(role).toLowerCase()) ||
    ['opinión', 'columnista', 'autor de opinión'].includes(type)
  )
}

export function extractNombreColumna(profile: Raw) {
  const value = firstOf(...COLUMN_FIELDS.map((field) => profile[field]))
  return { value, hints: value ? [] : ['column|column_name', 'metadatos de nota (kicker/subheadline)', 'bio_page'] }
}

export function extractRedes(profile: Raw) {
  const links = readList(profile.social_links, (link) => (tidy(link) ? readText(link) : null))
  const value = [...new Set([...links, ...NETWORKS.flatMap((network) => tidy(profile[network]) || [])])]
  const hints = ['social_links[]', 'twitter/x|facebook|instagram|tiktok|linkedin', 'bio_page']
  return { value, hints: value.length ? [] : hints }
}

/** The service's profile, whose values stand under several names, as the app's one record of an author. */
export function mapAutorData(reply: unknown): AutorData {
  const profile = readRecord(reply)
  const temas = readTopics(profile)
  const columna = extractNombreColumna(profile)
  const correo = readMail(profile)
  const redes = extractRedes(profile)
  const slug = readText(profile.slug)
  const hints = {
    temas: temas ? [] : ['beat', 'expertise', 'role(sección)'],
    nombre_columna: columna.hints,
    correo: correo ? [] : ['email|emails|contact.email', 'bio_page', 'notas firmadas en el CMS'],
    redes: redes.hints,
  }
  return {
    nombre: readName(profile),
    temas,
    nombre_columna: columna.value,
    descripcion: readBiography(profile),
    correo,
    redes: redes.value,
    autor_opinion: isColumnist(profile),
    imagen: readText(profile.image),
    bio_page: readText(profile.bio_page),
    ...(slug && { slug }),
    sugerencias: Object.fromEntries(Object.entries(hints).filter(([, list]) => list.length)),
  }
}
