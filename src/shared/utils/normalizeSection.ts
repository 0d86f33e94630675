import { SECTIONS } from '@/shared/config/sections'

/** Keys as they stand after `normalizeSection` has made words of them. */
const LABELS = new Map([
  ...SECTIONS.flatMap(({ slug, label }): [string, string][] => (label ? [[slug.replaceAll('-', ' '), label]] : [])),
  ['quor vix', 'QUORVIX'],
  ['quorvix especial', 'QUORVIX'],
  ['mas noticias', 'MÁS NOTICIAS'],
  ['más noticias', 'MÁS NOTICIAS'],
  ['duvidizu r udavur', 'DUVIDIZU R UDAVUR'],
  ['experiencias el trevandal', 'EXPERIENCIAS EL TREVANDAL'],
])

/** "deportes" of "/deportes/futbol/". */
export const getSectionCategory = <T extends string | null | undefined>(section: T) =>
  section ? section.replace(/^\//, '').split('/', 1)[0]! : section

/** The label that cards show for a section's path or name; an unknown section stays as it is. */
export function normalizeSection<T extends string | null | undefined>(section: T) {
  const category = getSectionCategory(section)
  const key = category
    ?.replace(/[^a-z\dáéíóúüñ]+/gi, ' ')
    .trim()
    .toLowerCase()
  return (key && LABELS.get(key)) || category
}

export const isOpinionSection = (section?: string | null) => /^\/?opinion/i.test(section ?? '')
