import type { NotaSummary } from '@/domain/entities/nota'
import { log } from '@/shared/lib/log'
import { cleanUtf8Text } from '@/shared/utils/cleanUtf8Text'
import { commonNotaFields, NESTED_FIELDS, notaId, type ContentElement } from './notaFields'

function decode(value: unknown) {
  if (typeof value !== 'string') return value
  try {
    return JSON.parse(value)
  } catch {
    return undefined
  }
}

/** The latest notes of a section, each id once. */
export function parseSection(reply: unknown) {
  const elements = (reply as { content_elements?: ContentElement[] }).content_elements ?? []
  const seen = new Set<string>()
  const repeated: string[] = []
  const notas: NotaSummary[] = []

  for (const raw of elements) {
    try {
      const id = notaId(raw)
      if (!id) continue
      if (seen.has(id)) {
        repeated.push(id)
        continue
      }
      seen.add(id)
      const element: ContentElement = {
        ...raw,
        ...Object.fromEntries(NESTED_FIELDS.map((field) => [field, decode(raw[field])])),
      }
      const section = element.taxonomy?.primary_section?.name || element.taxonomy?.primary_site?.name
      const common = commonNotaFields(element)
      notas.push({
        id,
        headline: cleanUtf8Text(element.headlines_basic),
        subheadline: cleanUtf8Text(element.subheadlines_basic),
        contentRestrictions: common.contentRestriction,
        ...common,
        ...(section && { section }),
      })
    } catch {
      // One unreadable note must not take the section with it.
    }
  }
  if (repeated.length) log.error(`❌ Se encontraron ${repeated.length} IDs duplicados en sección:`, repeated)
  return { notas }
}
