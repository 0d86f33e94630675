import type { NotaSummary } from '@/domain/entities/nota'
import { log } from '@/shared/lib/log'
import { cleanUtf8Text } from '@/shared/utils/cleanUtf8Text'
import { commonNotaFields, NESTED_FIELDS, notaId, type ContentElement } from './notaFields'

/** One unreadable field costs the note all four. */
function decodeNestedFields(element: ContentElement): ContentElement {
  try {
    const decoded = NESTED_FIELDS.map((field) => {
      const value: unknown = element[field]
      return [field, typeof value === 'string' ? JSON.parse(value) : value]
    })
    return { ...element, ...Object.fromEntries(decoded) }
  } catch (error) {
    log.warn('⚠️ Error parseando JSON en nota:', element._id, error)
    return element
  }
}

/** A title comes as plain text, as JSON text or inside another field. */
function readTitle(title: unknown, nested: unknown) {
  if (typeof title !== 'string' || !title) return cleanUtf8Text(title || nested)
  try {
    const decoded: unknown = JSON.parse(title)
    // "1968" is JSON too, and a title as it stands.
    return cleanUtf8Text(typeof decoded === 'number' || typeof decoded === 'boolean' ? title : decoded)
  } catch {
    return cleanUtf8Text(title)
  }
}

/** The notes of a curated collection, each id once. */
export function parseCollection(reply: unknown) {
  const elements: ContentElement[] = Array.isArray(reply)
    ? reply
    : ((reply as { content_elements?: ContentElement[] } | null)?.content_elements ?? [])
  const seen = new Set<string>()
  const notas: NotaSummary[] = []

  elements.forEach((raw, index) => {
    try {
      const element = decodeNestedFields(raw)
      const id = notaId(element)
      if (!id) return log.warn(`⚠️ Nota sin ID encontrada en índice ${index}:`, raw)
      if (seen.has(id)) return log.warn(`⚠️ ID duplicado detectado: ${id}`)
      seen.add(id)
      const section = element.primary_section_path?.replace('/', '') || element.taxonomy?.primary_section?.name
      notas.push({
        id,
        headline: readTitle(element.headlines_basic, element.headlines?.basic),
        subheadline: readTitle(element.subheadlines_basic, element.subheadlines?.basic),
        contentRestrictions: element.content_restrictions?.content_code ?? '',
        ...commonNotaFields(element),
        ...(section && { section }),
      })
    } catch (error) {
      log.warn(`⚠️ Nota ilegible en índice ${index}:`, error)
    }
  })
  return { notas }
}
