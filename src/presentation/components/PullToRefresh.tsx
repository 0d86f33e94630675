import { RefreshControl, type RefreshControlProps } from 'react-native'

/** A scroll view's refresh control. */
export function PullToRefresh(props: RefreshControlProps) {
  return <RefreshControl {...props} />
}
