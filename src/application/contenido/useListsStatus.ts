import type { UseQueryResult } from '@tanstack/react-query'
import { useIsOnline } from '../network/connection'
import { whileOnline } from './queryRuntime'
import type { ContentListResult } from '@/domain/entities/nota'

type ContentList = Pick<UseQueryResult<ContentListResult>, 'data' | 'error' | 'refetch'>

const OFFLINE = new Error('Network request failed')

/** How the content lists of one screen are doing, taken together. */
export function useListsStatus(lists: ContentList[]) {
  const isOnline = useIsOnline()
  return {
    /** At least one list has neither arrived nor failed. */
    loading: isOnline && lists.some(({ data, error }) => !data && !error),
    // A request without a connection waits for it instead of failing.
    error: isOnline ? (lists.find((list) => list.error)?.error ?? null) : OFFLINE,
    /** Ends when all lists have arrived or failed. */
    refresh: () => whileOnline(() => Promise.all(lists.map(({ refetch }) => refetch()))),
  }
}
