import type { MenuGroup, MenuItem, SectionNavigation } from '@/domain/entities/menu'
import { cleanUtf8Text } from '../cleanUtf8Text'
import { decodeJson, isRecord, readAt, readList, readNumber, readText, type Raw } from '../read'

/** The service's menu of each sidebar group. */
export const MENU_HIERARCHIES: Record<MenuGroup, string> = {
  secciones: 'nav-secciones-sidebar',
  nuestrosSitios: 'nav-nuestrossitios-sidebar',
  locales: 'nav-locales-sidebar',
  ruRedezevuv: 'nav-ruredezevuv-sidebar',
  multimedia: 'nav-multimedia-sidebar',
  servicios: 'nav-servicios-sidebar',
}

type MenuHierarchyMap = Partial<Record<string, MenuItem[]>>

/** An entry without a name or an address leads nowhere. */
const isListedEntry = (entry: unknown): entry is Raw =>
  isRecord(entry) && readText(entry.display_name).trim() !== '' && readText(entry.url).trim() !== ''

const positionOf = (entry: Raw) => readNumber(entry.secuencia, 0)

/** The entries of all menus, each under the menu that it names, which need not be the one that was asked for. */
export function parseMenu(entries: unknown): MenuHierarchyMap {
  // A menu may have any name, "constructor" too.
  const menus: MenuHierarchyMap = Object.create(null)
  const listed = readList(entries, (entry) => (isListedEntry(entry) ? entry : null))
  for (const entry of listed.sort((a, b) => positionOf(a) - positionOf(b))) {
    const item = parseMenuItem(entry)
    if (item) (menus[readText(entry.idhierarchy) || 'unknown'] ??= []).push(item)
  }
  return menus
}

/** Entries below another may have a `name` alone, and their list may come as its JSON text. */
export function parseMenuItem(entry: unknown): MenuItem | null {
  const label = cleanUtf8Text(readText(readAt(entry, 'display_name')) || readText(readAt(entry, 'name')))
  if (!label) return null
  return {
    id: readText(readAt(entry, 'id')),
    label,
    url: readText(readAt(entry, 'url')),
    children: readList(decodeJson(readAt(entry, 'children')), parseMenuItem),
  }
}

export function parseMenuToSectionNavigation(menus: MenuHierarchyMap): SectionNavigation {
  const groupOf = (group: MenuGroup) => menus[MENU_HIERARCHIES[group]] ?? []
  return {
    secciones: groupOf('secciones'),
    ruRedezevuv: groupOf('ruRedezevuv'),
    locales: groupOf('locales'),
    nuestrosSitios: groupOf('nuestrosSitios'),
    multimedia: groupOf('multimedia'),
    servicios: groupOf('servicios'),
  }
}
