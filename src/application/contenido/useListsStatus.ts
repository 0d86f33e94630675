import type { UseQueryResult } from '@tanstack/react-query'
import { useIsOnline } from '../network/connection'
import { whileOnline } from './queryRuntime'
import type { ContentListResult } from '@/domain/entities/nota'
import { errorText } from '@/shared/utils/errorText'

type ContentList = Pick<UseQueryResult<ContentListResult>, 'data' | 'error' | 'refetch'>

const OFFLINE = 'Network request failed'
const EMPTY = 'All lists came back empty'

/**
 * How the content lists of one screen are doing, taken together. Where there are always notes (`isNeverEmpty`), answers
 * without any are a failure.
 */
export function useListsStatus(lists: ContentList[], { isNeverEmpty = false } = {}) {
  const isOnline = useIsOnline()
  const isEmpty = isNeverEmpty && lists.every(({ data }) => data?.notas.length === 0)
  const failed = lists.find((list) => list.error)
  return {
    /** At least one list has neither arrived nor failed. */
    loading: isOnline && lists.some(({ data, error }) => !data && !error),
    // A request without a connection waits for it instead of failing.
    error: !isOnline ? OFFLINE : failed ? errorText(failed.error) : isEmpty ? EMPTY : null,
    /** Ends when all lists have arrived or failed. One that is on its way already is not asked for again. */
    refresh: () => whileOnline(() => Promise.all(lists.map(({ refetch }) => refetch({ cancelRefetch: false })))),
  }
}
