import type { MenuGroup, MenuItem } from '@/domain/entities/menu'
import { useKeptFresh } from '../common/useKeptFresh'
import { useNavigationStore } from './useNavigationStore'

const NO_ITEMS: MenuItem[] = []

const refetch = () => useNavigationStore.getState().fetchNavigation(true)

/** The sidebar's menus, read whenever they are missing or old. */
export function useNavigationSections() {
  const { navData: navigation, loading, error, fetchNavigation } = useNavigationStore()
  useKeptFresh(fetchNavigation)

  return { navigation, loading, error: error === null ? null : new Error(error), refetch }
}

/** The same under `data`. Not the router's hook of this name. */
export function useNavigation() {
  const { navigation: data, ...state } = useNavigationSections()
  return { data, ...state }
}

/** One group of the sidebar's menus. */
export function useNavigationSection(group: MenuGroup) {
  const { navigation, ...state } = useNavigationSections()
  return { section: navigation?.[group] ?? NO_ITEMS, ...state }
}
