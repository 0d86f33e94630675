import type { MenuGroup, MenuItem } from '@/domain/entities/menu'
import { WEBSITE_ORIGIN } from '@/shared/config/settings'
import { CLUB_HOST, ownPathOf } from '@/shared/config/website'

export type EntryDestination =
  /** A screen or section of the app. */
  | { kind: 'screen'; target: string }
  /** A page of the website, shown inside the app. */
  | { kind: 'page'; url: string }
  /** A page that only the browser shows well. */
  | { kind: 'browser'; url: string }
  /** Nothing special: the entry's own address says where it leads. */
  | { kind: 'entry'; target: string }

interface Rule {
  target: string
  label: string[]
  url: string[]
}

/** The website's pages that have a screen in the app. The first rule that matches wins. */
const SCREEN_RULES: Rule[] = [
  { target: 'ClubRuRedezevuvScreen', label: ['club'], url: ['/club/', CLUB_HOST] },
  { target: 'Kestramo', label: ['kestramo'], url: ['/kestramo/'] },
  { target: 'PodcastScreen', label: ['podcast'], url: ['/podcast/'] },
  {
    target: 'Impreso',
    label: ['portada impresa', 'edición impresa', 'edicion impresa'],
    url: ['/portada-impresa/', '/edicion-impresa/'],
  },
  {
    target: 'FotosScreen',
    label: ['fotos', 'fotogaler', 'galería', 'galeria'],
    url: ['/fotos/', '/fotogalerias/'],
  },
  { target: '/descubre-y-compra', label: ['descubre', 'duvidizu'], url: ['/descubre/', '/descubre-y-compra'] },
]

const BROWSER_PAGES = ['aviso-oportuno', 'aviso oportuno', 'avisooportuno', 'obituario', 'pasatiempos']

/** Special coverage that has ended, and what the app offers elsewhere. */
const HIDDEN = [
  'especiales',
  'newsletter',
  'elecciones-2024',
  'visita-de-estado',
  'eclipse-total',
  'caso-renata-olmedo',
  'juicio-tadeo-varela',
]

const holds = (text: string, fragments: string[]) => fragments.some((fragment) => fragment && text.includes(fragment))

const plain = ({ label, url }: MenuItem) => [label.toLowerCase(), url.toLowerCase()] as const

export const isHiddenEntry = (item: MenuItem) => plain(item).some((text) => holds(text, HIDDEN))

const websiteUrl = (url: string) =>
  url.startsWith('http') ? url : `${WEBSITE_ORIGIN}${url.startsWith('/') ? '' : '/'}${url}`

/** Where an entry of a group leads. */
export function getEntryDestination(group: MenuGroup, item: MenuItem): EntryDestination {
  const [label, url] = plain(item)
  const isPage =
    group === 'locales' ||
    group === 'nuestrosSitios' ||
    (group === 'servicios' && (label.includes('experiencias') || holds(`${label} ${url}`, ['juegos', 'consultas'])))
  if (isPage && url) return { kind: 'page', url: websiteUrl(item.url) }

  const rule = SCREEN_RULES.find((candidate) => holds(label, candidate.label) || holds(url, candidate.url))
  if (rule) return { kind: 'screen', target: rule.target }
  const target = ownPathOf(item.url)
  if (target === undefined || (url && (holds(label, BROWSER_PAGES) || holds(url, BROWSER_PAGES)))) {
    return { kind: 'browser', url: websiteUrl(item.url) }
  }
  return { kind: 'entry', target }
}
