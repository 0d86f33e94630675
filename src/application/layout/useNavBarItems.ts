import { useQueryClient } from '@tanstack/react-query'
import { useEffect } from 'react'
import { useKeptFresh } from '../common/useKeptFresh'
import { useNavBarStore } from './useNavBarStore'

/** The strip's sections alone, read whenever they are missing or old: what only their reading changes draws nothing. */
export function useNavBarItems() {
  const cache = useQueryClient().getQueryCache()
  const navItems = useNavBarStore((state) => state.navItems)
  const fetchNavBarData = useNavBarStore((state) => state.fetchNavBarData)
  useKeptFresh(fetchNavBarData)

  // They have no button to try again: when content comes after a failure, they may come too.
  const isMissing = !navItems.length
  useEffect(() => {
    if (!isMissing) return
    return cache.subscribe((event) => {
      if (event.type === 'updated' && event.action.type === 'success') void fetchNavBarData()
    })
  }, [isMissing, cache, fetchNavBarData])

  return navItems
}
