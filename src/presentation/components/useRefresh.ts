import type { RefreshControlProps } from 'react-native'
import { useSafeRefreshingState } from '@/application/common/useSafeRefreshingState'

export interface PullToRefreshProps extends Omit<RefreshControlProps, 'refreshing' | 'onRefresh'> {
  /** Ends when the refresh does. */
  onRefresh: () => Promise<unknown>
}

/** Whether a refresh that the reader asked for is under way, and what starts one. */
export function useRefresh(onRefresh: PullToRefreshProps['onRefresh']) {
  const [refreshing, setRefreshing] = useSafeRefreshingState()
  const refresh = () => {
    setRefreshing(true)
    void onRefresh().finally(() => setRefreshing(false))
  }
  return { refreshing, refresh }
}
