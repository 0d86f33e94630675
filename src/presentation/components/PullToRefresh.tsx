import { RefreshControl } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import { useRefresh, type PullToRefreshProps } from './useRefresh'

/** A scroll view's refresh control. */
export function PullToRefresh({ onRefresh, ...props }: PullToRefreshProps) {
  const { refreshing, refresh } = useRefresh(onRefresh)
  return (
    <RefreshControl
      colors={[colors.azulIOS]}
      tintColor={colors.azulIOS}
      titleColor={colors.gris55}
      {...props}
      refreshing={refreshing}
      onRefresh={refresh}
    />
  )
}
