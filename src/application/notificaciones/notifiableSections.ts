import type { MenuItem } from '@/domain/entities/menu'
import type { NotifiableSection, SectionPreferences } from '@/domain/entities/notificacion'
import { setting } from '@/shared/config/settings'
import { normalizeSection } from '@/shared/utils/normalizeSection'
import { entryOf } from '@/shared/utils/read'
import { sectionSlug } from '@/shared/utils/sectionSlug'

const OTHER_ICON = '📌'

const SECTION_ICONS: Record<string, string> = {
  nacion: '📰',
  deportes: '⚽',
  'trevandal-deportes': '⚽',
  mundo: '🌍',
  opinion: '💬',
  estados: '🏛️',
  espectaculos: '🎭',
  metropoli: '🏙️',
  cultura: '🎨',
  quorvix: '💻',
  cartera: '💰',
  economia: '💰',
  'minuto-x-minuto': '⏱️',
  'de-ultima': '📱',
  mirellandura: '📚',
  tendencias: '📈',
  'ciencia-y-salud': '🔬',
  'periodismo-de-investigacion': '🔍',
  'el-trev-explica': '💡',
  'tiempo-de-relojes': '⌚',
  menu: '🍽️',
  autopistas: '🚗',
  destinos: '✈️',
}

/** What stands in the menu but has no news of its own. */
const NOTIFICATION_EXCLUDED_TOPICS = [
  'mujeres a seguir',
  'narco-en-mexico',
  'suprema-corte-de-justicia',
  'kestramo',
  'podcast',
  'portada-impresa',
  'fotos',
  'videos',
  'club',
  ...setting('NOTIFICATION_EXCLUDED_TOPICS')
    .split(',')
    .map((topic) => topic.trim().toLowerCase())
    .filter(Boolean),
]

export const getSectionIcon = (name: string) => entryOf(SECTION_ICONS, sectionSlug(name)) ?? OTHER_ICON

function toSection(label: string, index: number): NotifiableSection {
  const key = sectionSlug(label)
  const name = normalizeSection(key) || key
  const displayName = name === key ? label.toUpperCase() : name
  return { key, displayName, icon: getSectionIcon(label), order: index + 1 }
}

const isExcluded = ({ label, url }: MenuItem) =>
  NOTIFICATION_EXCLUDED_TOPICS.some(
    (topic) => sectionSlug(label).includes(topic.replace(/\s+/g, '-')) || url.toLowerCase().includes(topic),
  )

/** Those that every edition has. */
const DEFAULT_NOTIFIABLE_SECTIONS = [
  'Nación',
  'Deportes',
  'Mundo',
  'Opinión',
  'Estados',
  'Espectáculos',
  'Metrópoli',
  'Cultura',
  'Quorvix',
  'Cartera',
].map(toSection)

export const convertNavItemsToNotifiableSections = (menu: MenuItem[]) =>
  menu.flatMap((item, i) => (isExcluded(item) ? [] : [toSection(item.label, i)]))

/** The sections of the menu that send notifications; while there is no menu, the usual ones. */
export const getNotifiableSections = (menu?: MenuItem[]) =>
  menu?.length ? convertNavItemsToNotifiableSections(menu) : DEFAULT_NOTIFIABLE_SECTIONS

/** Every section off. */
export const createDefaultSectionPreferences = (sections: NotifiableSection[]): SectionPreferences =>
  Object.fromEntries(sections.map(({ key }) => [key, false]))
