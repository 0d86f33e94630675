import type { MenuItem } from '@/domain/entities/menu'

interface NavBarEntry {
  _id?: string
  display_name?: string
  url?: string
  /** Keyed by the menus that the entry belongs to; the values say nothing. */
  parent?: unknown
}

export interface NavBarReply {
  data?: { children?: NavBarEntry[] | Record<string, NavBarEntry | number> }
}

/** Menus whose entries stand in the strip of sections. */
const STRIP_MENUS = ['nav-noticias', 'nav-secciones-sidebar']

export function parseNavBar(reply: NavBarReply): MenuItem[] {
  // A record keyed by position comes out in ascending order; "total_data" beside the entries is only their number.
  return Object.values(reply.data?.children ?? {})
    .filter((entry): entry is NavBarEntry => belongsToStrip((entry as NavBarEntry | null)?.parent))
    .map((entry) => ({ id: entry._id ?? '', label: entry.display_name ?? '', url: entry.url ?? '', children: [] }))
}

const belongsToStrip = (parent: unknown) =>
  typeof parent === 'object' && parent !== null && STRIP_MENUS.some((menu) => menu in parent)
