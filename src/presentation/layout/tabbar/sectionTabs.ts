import type { MenuItem } from '@/domain/entities/menu'
import { ownPathOf } from '@/shared/config/website'
import { findRouteConfig, trimSlashes } from '@/presentation/navigation/routeMappings'

export interface SectionTab {
  /** What the active section is called while this tab's screen is open. */
  key: string
  text: string
  label: string
  hint: string
  /** Another site's address, which only the browser opens. */
  outside?: string
  /** Stands at the start of the strip. */
  isPinned?: boolean
  /** Carries the premium section's badge. */
  isPremium?: boolean
}

const tab = (key: string, text: string, hint: string, more?: Partial<SectionTab>): SectionTab => ({
  key,
  text,
  label: text,
  hint,
  ...more,
})

/** The menu's sections between the tabs that are always there. */
export function buildSectionTabs(items: MenuItem[]): SectionTab[] {
  const [first, ...others] = items.map(({ label, url }, i) => {
    const path = ownPathOf(url)
    return tab(trimSlashes(path ?? url), label, `Ver noticias de ${label}`, {
      isPinned: i === 0,
      ...(path === undefined && { outside: url }),
    })
  })
  return [
    tab('Home', 'Lo Último', 'Ver las noticias más recientes', { isPinned: true }),
    ...(first ? [first] : []),
    tab('Kestramo', 'Kestramo', 'Acceder a contenido premium de Kestramo', { isPinned: true, isPremium: true }),
    tab('MundialHub', 'Mundial', 'Acceder a la sección de Mundial 2026', { isPinned: true, label: 'Mundial 2026' }),
    ...others,
    tab('experiencias-el-trevandal', 'Experiencias', 'Ver sección de Experiencias El Trevandal'),
    tab('descubre-y-compra', 'Duvidizu r Udavur', 'Ver sección de Duvidizu r Udavur'),
  ]
}

/** A section below another is known by its path alone, which must begin with "/" to be taken for one. */
export const targetOf = ({ key }: SectionTab) => (key.includes('/') && !findRouteConfig(key) ? `/${key}` : key)
