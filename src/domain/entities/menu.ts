/** One menu entry; the section strip's entries have no children. */
export interface MenuItem {
  id: string
  label: string
  url: string
  children?: MenuItem[]
}

/** The sidebar's groups of entries. */
export interface SectionNavigation {
  secciones: MenuItem[]
  ruRedezevuv: MenuItem[]
  locales: MenuItem[]
  nuestrosSitios: MenuItem[]
  multimedia: MenuItem[]
  servicios: MenuItem[]
}

export type MenuGroup = keyof SectionNavigation
