import { SISTER_TITLE_PATH } from './website'

interface Section {
  /** Its path on the website, without outer slashes. */
  slug: string
  /** Articles that come without a section's name take it from here. */
  name?: string
  /** What cards write above its notes. */
  label?: string
  /** Its address on the website opens it in the app. */
  hasPage?: boolean
  /** Not a name that callers may open it by. */
  isUnnamed?: boolean
}

/** The newspaper's sections: what the app knows of each, in one row. */
export const SECTIONS: Section[] = [
  { slug: 'nacion', name: 'Nación', label: 'NACIÓN', hasPage: true },
  { slug: 'mundo', name: 'Mundo', label: 'MUNDO', hasPage: true },
  { slug: 'cultura', name: 'Cultura', label: 'CULTURA', hasPage: true },
  { slug: 'deportes', name: 'Deportes', label: 'DEPORTES', hasPage: true },
  { slug: 'espectaculos', name: 'Espectáculos', label: 'ESPECTÁCULOS', hasPage: true },
  { slug: 'metropoli', label: 'METRÓPOLI', hasPage: true },
  { slug: 'estados', name: 'Estados', label: 'ESTADOS', hasPage: true },
  { slug: 'opinion', name: 'Opinión', label: 'OPINIÓN', isUnnamed: true },
  { slug: 'opinion-seccion' },
  { slug: 'cartera', name: 'Cartera', label: 'ECONOMÍA', hasPage: true },
  { slug: 'periodismo-de-investigacion', hasPage: true },
  { slug: 'el-trev-explica', label: 'EL TREV EXPLICA' },
  { slug: 'tendencias' },
  { slug: SISTER_TITLE_PATH, name: 'Quorvix', label: 'QUORVIX', hasPage: true },
  { slug: `${SISTER_TITLE_PATH}/periodismo-de-investigacion`, hasPage: true, isUnnamed: true },
  { slug: 'menu' },
  { slug: 'de-ultima' },
  { slug: 'ciencia-y-salud' },
  { slug: 'destinos' },
  { slug: 'autopistas' },
  { slug: 'tiempo-de-relojes' },
  { slug: 'minuto-x-minuto' },
  { slug: 'cultura/mirellandura', hasPage: true },
  { slug: 'descubre-y-compra' },
  { slug: 'descubre' },
  { slug: 'experiencias-el-trevandal', name: 'Experiencias', isUnnamed: true },
  { slug: 'carton', label: 'CARTONES', isUnnamed: true },
  { slug: 'kestramo', label: 'KESTRAMO', isUnnamed: true },
]

/** Sections that open by their slug. */
export const SECTION_SLUGS = SECTIONS.filter((section) => !section.isUnnamed).map(({ slug }) => slug)

const pages = new Set(SECTIONS.filter((section) => section.hasPage).map(({ slug }) => slug))

export const isSectionPath = (path: string) => pages.has(path.toLowerCase())

/** "Nación" for "/nacion". */
export const sectionNameAt = (path: string) => SECTIONS.find(({ slug }) => path === `/${slug}`)?.name ?? ''

/** "Medio ambiente" for "medio-ambiente". */
export function inWords(slug: string) {
  const words = slug.replaceAll('-', ' ').toLowerCase()
  return words.charAt(0).toUpperCase() + words.slice(1)
}

/** What a section is called: "Metrópoli" for "metropoli", "Puebla" for "estados/puebla". */
export function sectionTitleAt(path: string) {
  const slug = path.replace(/^\/|\/$/g, '')
  const { name, label } = SECTIONS.find((section) => section.slug === slug) ?? {}
  return name ?? inWords(label ?? slug.split('/').at(-1)!)
}
