import { readAt, readText } from '../read'
import { parseNotas } from './notaFields'

/** The latest notes of a section. They name their section as readers know it. */
export const parseSection = (reply: unknown) =>
  parseNotas(reply, ({ taxonomy, content_restrictions }) => {
    const section =
      readText(readAt(taxonomy, 'primary_section', 'name')) || readText(readAt(taxonomy, 'primary_site', 'name'))
    const isFree = readAt(content_restrictions, 'content_code') === 'libre'
    return { contentRestrictions: isFree ? 'libre' : 'restringido', ...(section && { section }) }
  })
