import { useEffect } from 'react'
import { useNetworkStore } from '@/application/network/networkStore'
import { NAVBAR_REVALIDATE_INTERVAL, useNavBarStore } from './useNavBarStore'

interface NavBarDataOptions {
  autoFetch?: boolean
  /** Ask the service even when the device has a recent menu. */
  refreshOnMount?: boolean
}

/** The strip's sections, read when they are missing or old, and again when the connection is back. */
export function useNavBarData({ autoFetch = true, refreshOnMount = false }: NavBarDataOptions = {}) {
  const navItems = useNavBarStore((state) => state.navItems)
  const isLoading = useNavBarStore((state) => state.isLoading)
  const error = useNavBarStore((state) => state.error)
  const lastFetchTime = useNavBarStore((state) => state.lastFetchTime)
  const hasItems = navItems.length > 0
  const isConnected = useNetworkStore((state) => state.isConnected)

  useEffect(() => {
    const { isCacheValid, refreshNavBarData, fetchNavBarData } = useNavBarStore.getState()
    if (!autoFetch) return
    if (refreshOnMount) void refreshNavBarData()
    else if (!hasItems || !isCacheValid()) void fetchNavBarData()
  }, [autoFetch, refreshOnMount, hasItems, isConnected])

  useEffect(() => {
    const isOld = lastFetchTime > 0 && Date.now() - lastFetchTime >= NAVBAR_REVALIDATE_INTERVAL
    if (autoFetch && hasItems && isOld) void useNavBarStore.getState().revalidateNavBarData()
  }, [autoFetch, hasItems, lastFetchTime])

  return { navItems, isLoading, error, refreshData: useNavBarStore.getState().refreshNavBarData }
}
