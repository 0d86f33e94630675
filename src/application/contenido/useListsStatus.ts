import { useSyncExternalStore } from 'react'
import { onlineManager, type UseQueryResult } from '@tanstack/react-query'
import { whileOnline } from './queryRuntime'
import type { ContentListResult } from '@/domain/entities/nota'

type ContentList = Pick<UseQueryResult<ContentListResult>, 'data' | 'error' | 'refetch'>

/** How the content lists of one screen are doing, taken together. */
export function useListsStatus(lists: ContentList[]) {
  const isOnline = useSyncExternalStore(onlineManager.subscribe, () => onlineManager.isOnline())
  return {
    /** At least one list has neither arrived nor failed. */
    loading: isOnline && lists.some(({ data, error }) => !data && !error),
    // A request without a connection waits for it instead of failing.
    error: isOnline ? (lists.find((list) => list.error)?.error?.message ?? null) : 'Network request failed',
    /** Ends when all lists have arrived or failed. */
    refresh: () => whileOnline(() => Promise.all(lists.map(({ refetch }) => refetch()))),
  }
}
