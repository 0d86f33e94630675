import type { NotaSummary } from '@/domain/entities/nota'
import { isRecord, readAt, readText } from '../read'
import { elementsOf, parseNotas } from './notaFields'

const NONE = { notas: [] as NotaSummary[] }

const sectionOf = (element: unknown) =>
  readText(readAt(element, 'taxonomy', 'primary_section', 'name')) ||
  readText(readAt(element, 'taxonomy', 'primary_site', 'name'))

/** Notes that are sent one by one name their section themselves. */
export const parseMultipleNotasAutor = (list: unknown[]) =>
  parseNotas(list, (element) => {
    const section = sectionOf(element)
    return section ? { section } : {}
  })

/** Notes that are sent together name it by its path. */
export const parseMXM = (collection: unknown) =>
  parseNotas(collection, (element) => {
    const section = readText(element.primary_section_path).replace('/', '') || sectionOf(element)
    // Here a note may say for itself that it is free.
    return { ...(section && { section }), ...(element.content_code === 'libre' && { contentRestriction: 'libre' }) }
  })

/** What an author signed: a collection, or a single note. */
export const parseNotaAutor = (reply: unknown) =>
  elementsOf(reply) ? parseMXM(reply) : isRecord(reply) ? parseMultipleNotasAutor([reply]) : NONE
