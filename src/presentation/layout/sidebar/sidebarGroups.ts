import { useState } from 'react'
import type { MenuGroup, MenuItem, SectionNavigation } from '@/domain/entities/menu'
import { useNavigationSections } from '@/application/layout/useNavigationSections'
import { featureFlags } from '@/shared/config/featureFlags'

/** The sidebar's groups, from top to bottom. */
export const SIDEBAR_GROUPS: { key: MenuGroup; label: string; isPremium?: boolean }[] = [
  { key: 'secciones', label: 'SECCIONES' },
  { key: 'ruRedezevuv', label: 'EL TREVANDAL', isPremium: true },
  { key: 'nuestrosSitios', label: 'NUESTROS SITIOS' },
  { key: 'multimedia', label: 'MULTIMEDIA' },
  { key: 'servicios', label: 'SERVICIOS' },
  { key: 'locales', label: 'LOCALES' },
]

const ARCHIVE: MenuItem = { id: 'hemeroteca', label: 'Hemeroteca', url: 'Hemeroteca' }

export const isHemerotecaNavItem = ({ label, url }: MenuItem) =>
  label.toLowerCase() === 'hemeroteca' || url.toLowerCase().includes('hemeroteca')

/** The entries of a group; the archive is among them exactly when the app has it. */
export function itemsOf(nav: SectionNavigation | null, group: MenuGroup) {
  const items = nav?.[group] ?? []
  if (group !== 'ruRedezevuv') return items
  if (!featureFlags.ENABLE_HEMEROTECA_SECTION) return items.filter((item) => !isHemerotecaNavItem(item))
  return items.some(isHemerotecaNavItem) ? items : [...items, ARCHIVE]
}

const navHash = (nav: SectionNavigation | null) =>
  nav ? SIDEBAR_GROUPS.map(({ key }) => nav[key].length).join('-') : 'empty'

/** The menus as the sidebar shows them: news that leaves every group as long as it was waits for the next start. */
export function useSidebarMenus() {
  const { navigation } = useNavigationSections()
  const [shown, setShown] = useState(navigation)
  if (navHash(navigation) !== navHash(shown)) setShown(navigation)
  return shown
}
