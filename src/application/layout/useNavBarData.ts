import { useKeptFresh } from '../common/useKeptFresh'
import { useNavBarStore } from './useNavBarStore'

interface NavBarDataOptions {
  autoFetch?: boolean
  /** Ask the service even when the device has a recent menu. */
  refreshOnMount?: boolean
}

/** The strip's sections, read whenever they are missing or old. */
export function useNavBarData({ autoFetch = true, refreshOnMount = false }: NavBarDataOptions = {}) {
  const navItems = useNavBarStore((state) => state.navItems)
  const isLoading = useNavBarStore((state) => state.isLoading)
  const error = useNavBarStore((state) => state.error)
  const fetchNavBarData = useNavBarStore((state) => state.fetchNavBarData)
  const refreshNavBarData = useNavBarStore((state) => state.refreshNavBarData)
  useKeptFresh(refreshOnMount ? refreshNavBarData : fetchNavBarData, autoFetch)

  return { navItems, isLoading, error, refreshData: refreshNavBarData }
}
