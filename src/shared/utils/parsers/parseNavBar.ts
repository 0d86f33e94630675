import type { MenuItem } from '@/domain/entities/menu'
import { isRecord, readAt, readList, readRecord, readText } from '../read'

/** Menus whose entries stand in the strip of sections. */
const STRIP_MENUS = ['nav-noticias', 'nav-secciones-sidebar']

export function parseNavBar(reply: unknown): MenuItem[] {
  const children = readAt(reply, 'data', 'children')
  // A record keyed by position comes out in ascending order; "total_data" beside the entries is only their number.
  const entries = Array.isArray(children) ? children : Object.values(readRecord(children))
  return readList(entries, (entry) => {
    // Keyed by the menus that the entry belongs to; the values say nothing.
    const parent = readAt(entry, 'parent')
    if (!isRecord(parent) || !STRIP_MENUS.some((menu) => menu in parent)) return null
    const label = readText(readAt(entry, 'display_name'))
    const url = readText(readAt(entry, 'url'))
    return label.trim() && url.trim() ? { id: readText(readAt(entry, '_id')), label, url, children: [] } : null
  })
}
