import { useKeptFresh } from '../common/useKeptFresh'
import { useNavBarStore, type NavBarState } from './useNavBarStore'

interface NavBarDataOptions {
  autoFetch?: boolean
  /** Ask the service even when the device has a recent menu. */
  refreshOnMount?: boolean
}

/** The strip's sections, read whenever they are missing or old. */
export function useNavBarData({ autoFetch = true, refreshOnMount = false }: NavBarDataOptions = {}) {
  // Ages change by the clock alone, which the compiler cannot see.
  'use no memo'
  const store = useNavBarStore()
  const { navItems, isLoading, fetchNavBarData, refreshNavBarData } = store
  useKeptFresh(refreshOnMount ? refreshNavBarData : fetchNavBarData, autoFetch)

  return {
    navItems,
    ...stateOf(store),
    lastFetchTime: store.lastFetchTime,
    cacheAge: store.getCacheAge(),
    cacheAgeHours: store.getCacheAge(),
    isCacheValid: store.isCacheValid(),
    hasData: navItems.length > 0,
    isEmpty: !navItems.length && !isLoading,
    fetchData: fetchNavBarData,
    refreshData: refreshNavBarData,
    clearCache: store.clearCache,
    retry: fetchNavBarData,
    forceRefresh: refreshNavBarData,
  }
}

/** How their reading is doing; reads nothing. */
export const useNavBarLoading = () => stateOf(useNavBarStore())

const stateOf = ({ isLoading, isRefreshing, error }: NavBarState) => ({
  isLoading,
  isRefreshing,
  hasError: error !== null,
  error: error === null ? null : new Error(error),
})
