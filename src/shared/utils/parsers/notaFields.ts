import type { InfoAutor, NotaSummary } from '@/domain/entities/nota'
import { log } from '@/shared/lib/log'
import { WEBSITE_ORIGIN } from '@/shared/config/settings'
import { cleanUtf8Text } from '../cleanUtf8Text'
import { decodeJson, isRecord, readAt, readList, readText, type Raw } from '../read'

/** The content service sends each of these as its value or as the value's JSON text. */
const NESTED_FIELDS = ['credits', 'promo_items', 'content_restrictions', 'taxonomy', 'content_elements']

export const openNestedFields = (element: Raw): Raw => ({
  ...element,
  ...Object.fromEntries(NESTED_FIELDS.map((field) => [field, decodeJson(element[field])])),
})

/** "Ana-María null" → "Ana María": the service fills the gaps of a name with words. */
export function cleanAuthorName(name: unknown) {
  if (typeof name !== 'string') return ''
  const words = name.replaceAll('-', ' ').split(/\s+/)
  return words.filter((word) => !/^(null|undefined)?$/i.test(word)).join(' ')
}

/** The address of the cover video in a piece of HTML. */
export function extractPortadaVideoUrl(html?: string | null) {
  const match =
    /\sid="video-portada"[^>]*?\ssrc="(https?:\/\/[^"]*)"|\ssrc="(https?:\/\/[^"]*)"[^>]*?\sid="video-portada"/.exec(
      html ?? '',
    )
  return match?.[1] ?? match?.[2]
}

/** The address of a path on the website; "" for what is neither a path nor a web address. */
export function onWebsite(path: unknown) {
  const text = readText(path)
  if (text.startsWith('//')) return `https:${text}`
  if (text.startsWith('/')) return WEBSITE_ORIGIN + text
  return /^https?:\/\//.test(text) ? text : ''
}

/** A title comes as plain text or as JSON text; "1968" and "true" are JSON too, and titles as they stand. */
export function readTitle(title: unknown) {
  const text = readText(title)
  const decoded = decodeJson(text)
  if (typeof decoded === 'object') return ''
  return cleanUtf8Text(typeof decoded === 'string' ? decoded : text)
}

export const readAutores = (credits: unknown): InfoAutor[] =>
  readList(readAt(credits, 'by'), (author) =>
    isRecord(author)
      ? {
          slug: readText(author.slug),
          nombre: cleanAuthorName(author.name),
          imagen: readText(readAt(author, 'image', 'url')),
          perfil: readText(author.url),
          idAutor: readText(author._id),
        }
      : null,
  )

const readNota = (element: Raw, id: string): NotaSummary => {
  const infoAutor = readAutores(element.credits)
  const pictures = readAt(element, 'promo_items', 'basic', 'additional_properties')
  const code = readAt(element, 'content_restrictions', 'content_code')
  const audioUrl = readText(element.urlaudio)
  const portadaVideoUrl = extractPortadaVideoUrl(readText(readAt(element, 'promo_items', 'embed', 'content')))
  return {
    id,
    credits: infoAutor.map(({ nombre }) => nombre).filter(Boolean),
    contentRestrictions: readText(code),
    displayDate: readText(element.display_date),
    headline: readTitle(element.headlines_basic) || readTitle(readAt(element, 'headlines', 'basic')),
    thumbnailUrl: onWebsite(readAt(pictures, 'thumbnailResizeUrl')),
    fullSizeUrl: onWebsite(readAt(pictures, 'fullSizeResizeUrl')),
    subheadline: readTitle(element.subheadlines_basic) || readTitle(readAt(element, 'subheadlines', 'basic')),
    infoAutor,
    opinionColumna: readOpinionColumna(element),
    contentRestriction: code === 'libre' ? 'libre' : 'restringido',
    avatarUrl: infoAutor[0]?.imagen ?? '',
    url: onWebsite(element.canonical_url),
    // Absent ones have no key, as in a note restored from the device, so that an unchanged note stays the same object.
    ...(audioUrl && { audioUrl }),
    ...(portadaVideoUrl && { portadaVideoUrl }),
  }
}

export const readOpinionColumna = (element: Raw) =>
  readText(readAt(element, 'taxonomy', 'primary_section', 'additional_properties', 'original', 'site', 'site_about'))

/** What a list's reply holds; null when it is no list, as an error that was sent for an answer. */
export function elementsOf(reply: unknown) {
  const elements = Array.isArray(reply) ? reply : decodeJson(readAt(reply, 'content_elements'))
  return Array.isArray(elements) ? (elements as unknown[]) : null
}

/** The notes of a list's reply, each id once. `ownFields` gives what collections and sections tell differently. */
export function parseNotas(reply: unknown, ownFields: (element: Raw) => Partial<NotaSummary>) {
  const seen = new Set<string>()
  const repeated: string[] = []
  const notas = readList(elementsOf(reply), (raw, index) => {
    const id = readText(readAt(raw, 'idarticulo')) || readText(readAt(raw, '_id'))
    if (!isRecord(raw) || !id) {
      log.warn(`⚠️ Nota sin ID encontrada en índice ${index}:`, raw)
      return null
    }
    if (seen.has(id)) {
      repeated.push(id)
      return null
    }
    seen.add(id)
    const element = openNestedFields(raw)
    return { ...readNota(element, id), ...ownFields(element) }
  })
  if (repeated.length) log.error(`❌ Se encontraron ${repeated.length} IDs duplicados en sección:`, repeated)
  return { notas }
}
