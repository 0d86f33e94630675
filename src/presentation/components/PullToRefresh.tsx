import { ActivityIndicator, Pressable, StyleSheet, type RefreshControlProps } from 'react-native'
import { RefreshGesture } from '@/platform/pullToRefresh'
import { useSafeRefreshingState } from '@/application/common/useSafeRefreshingState'
import { RefreshIcon } from '@/presentation/icons/RefreshIcon'
import { colors } from '@/presentation/theme/colors'
import { RADIUS, SPACING, TOUCH_TARGET } from '@/presentation/theme/layoutTokens'

interface PullToRefreshProps extends Omit<RefreshControlProps, 'refreshing' | 'onRefresh'> {
  /** Ends when the refresh does. */
  onRefresh: () => Promise<unknown>
}

/** A scroll view's refresh control; in a browser, a button over the top of the page. */
export function PullToRefresh({ onRefresh, accessibilityLabel = 'Actualizar', ...props }: PullToRefreshProps) {
  const [refreshing, setRefreshing] = useSafeRefreshingState()
  const refresh = () => {
    setRefreshing(true)
    void onRefresh().finally(() => setRefreshing(false))
  }
  return (
    <RefreshGesture
      colors={[colors.azulIOS]}
      tintColor={colors.azulIOS}
      titleColor={colors.gris55}
      {...props}
      refreshing={refreshing}
      onRefresh={refresh}
      button={
        <Pressable
          role="button"
          aria-label={accessibilityLabel}
          aria-busy={refreshing}
          disabled={refreshing}
          onPress={refresh}
          style={({ pressed }) => [styles.button, pressed && { opacity: 0.7 }]}
        >
          {refreshing ? <ActivityIndicator size="small" color={colors.white} /> : <RefreshIcon color={colors.white} />}
        </Pressable>
      }
    />
  )
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: SPACING.xs,
    right: SPACING.xs,
    width: TOUCH_TARGET.min,
    height: TOUCH_TARGET.min,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS.full,
    backgroundColor: colors.overlayMedium,
  },
})
