import type { MenuItem, SectionNavigation } from '@/domain/entities/menu'
import { cleanUtf8Text } from '../cleanUtf8Text'

/** An entry as the content service sends it and as the device keeps it. */
export interface RawMenuEntry {
  id?: string
  /** The menu it belongs to, which need not be the one that was asked for. */
  idhierarchy?: string
  /** Its position, as a number or as text. */
  secuencia?: number | string
  display_name?: string
  /** Names a sub-entry that has no `display_name`. */
  name?: string
  url?: string
  /** Entries, or the same as JSON text. */
  children?: unknown
}

/** The service's menu of each sidebar group. */
export const MENU_HIERARCHIES: Record<keyof SectionNavigation, string> = {
  secciones: 'nav-secciones-sidebar',
  nuestrosSitios: 'nav-nuestrossitios-sidebar',
  locales: 'nav-locales-sidebar',
  ruRedezevuv: 'nav-ruredezevuv-sidebar',
  multimedia: 'nav-multimedia-sidebar',
  servicios: 'nav-servicios-sidebar',
}

type MenuHierarchyMap = Partial<Record<string, MenuItem[]>>

const isText = (value: unknown) => typeof value === 'string' && value.trim() !== ''

/** An entry without a name or an address leads nowhere. */
export const isListedEntry = (entry?: RawMenuEntry | null): entry is RawMenuEntry =>
  isText(entry?.display_name) && isText(entry?.url)

const positionOf = (entry: RawMenuEntry) => Number(entry.secuencia) || 0

export function parseMenu(entries: unknown): MenuHierarchyMap {
  const menus: MenuHierarchyMap = {}
  if (!Array.isArray(entries)) return menus
  const listed = entries.filter(isListedEntry).sort((a, b) => positionOf(a) - positionOf(b))
  for (const entry of listed) (menus[entry.idhierarchy || 'unknown'] ??= []).push(parseMenuItem(entry))
  return menus
}

export function parseMenuItem({ id, display_name, name, url, children }: RawMenuEntry): MenuItem {
  return {
    id: id ?? '',
    label: cleanUtf8Text(display_name ?? name),
    url: url ?? '',
    children: readChildren(children).filter(Boolean).map(parseMenuItem),
  }
}

function readChildren(children: unknown): RawMenuEntry[] {
  if (Array.isArray(children)) return children
  if (typeof children !== 'string') return []
  try {
    const list: unknown = JSON.parse(children)
    return Array.isArray(list) ? list : []
  } catch {
    return []
  }
}

export function parseMenuToSectionNavigation(menus: MenuHierarchyMap): SectionNavigation {
  const groupOf = (group: keyof SectionNavigation) => menus[MENU_HIERARCHIES[group]] ?? []
  return {
    secciones: groupOf('secciones'),
    ruRedezevuv: groupOf('ruRedezevuv'),
    locales: groupOf('locales'),
    nuestrosSitios: groupOf('nuestrosSitios'),
    multimedia: groupOf('multimedia'),
    servicios: groupOf('servicios'),
  }
}
