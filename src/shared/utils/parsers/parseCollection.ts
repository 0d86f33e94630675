import { readAt, readText } from '../read'
import { parseNotas } from './notaFields'

/** The notes of a curated collection. They name their section by its path. */
export const parseCollection = (reply: unknown) =>
  parseNotas(reply, (element) => {
    const section =
      readText(element.primary_section_path).replace('/', '') ||
      readText(readAt(element, 'taxonomy', 'primary_section', 'name'))
    return section ? { section } : {}
  })
