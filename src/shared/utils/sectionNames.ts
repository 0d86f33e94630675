import { foldText } from './foldText'

interface SectionName {
  /** The name shown to readers. */
  display: string
  navigation: string
}

/** Sections whose name or slug is another than the one they are asked for by. */
const NAMES = new Map<string, SectionName>(
  Object.entries({
    cartera: ['Economía', 'economia'],
    mxm: ['Minuto x Minuto', 'minuto-x-minuto'],
    'de-ultima': ['De Última'],
    'cultura/mirellandura': ['Mirellandura'],
    deportes: ['Trevandal Deportes'],
    nacion: ['Nación'],
    mundo: ['Mundo'],
    metropoli: ['Metrópoli'],
    cultura: ['Cultura'],
    opinion: ['Opinión'],
    espectaculos: ['Espectáculos'],
    quorvix: ['Quorvix'],
    menu: ['Menú'],
    'descubre-y-compra': ['Duvidizu r Udavur'],
    'experiencias-el-trevandal': ['Experiencias El Trevandal'],
  }).map(([key, [display = '', navigation = key]]) => [key, { display, navigation }]),
)

/** How analytics and readers call a section, given its name or its slug. */
export function mapSectionName(section?: string | null): SectionName {
  if (!section) return { display: '', navigation: '' }
  const key = foldText(section.trim()).replace(/\s+/g, '-')
  return NAMES.get(key) ?? { display: section.charAt(0).toUpperCase() + section.slice(1), navigation: key }
}

export const getSectionNavigationName = (section?: string | null) => mapSectionName(section).navigation

export const getSectionDisplayName = (section?: string | null) => mapSectionName(section).display

/** Sections that readers should not see, by their slug. */
const HIDDEN: string[] = []

export const shouldHideSection = (section?: string | null) => HIDDEN.includes(getSectionNavigationName(section))
