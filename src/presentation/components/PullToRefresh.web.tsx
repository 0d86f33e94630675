import { useEffect, useRef, useState, type PropsWithChildren } from 'react'
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native'
import { RefreshIcon } from '@/presentation/icons/RefreshIcon'
import { colors } from '@/presentation/theme/colors'
import { RADIUS, SPACING, TOUCH_TARGET } from '@/presentation/theme/layoutTokens'
import { useRefresh, type PullToRefreshProps } from './useRefresh'

/** A browser has no such gesture: a button over the top of the page takes its place. The scroll view is the child. */
export function PullToRefresh({
  onRefresh,
  style,
  accessibilityLabel = 'Actualizar',
  children,
}: PropsWithChildren<PullToRefreshProps>) {
  const { refreshing, refresh } = useRefresh(onRefresh)
  const frame = useRef<View>(null)
  const [isAtTop, setIsAtTop] = useState(true)

  useEffect(() => {
    const scroller = (frame.current as unknown as HTMLElement | null)?.firstElementChild
    const look = () => setIsAtTop(scroller!.scrollTop < TOUCH_TARGET.min)
    scroller?.addEventListener('scroll', look, { passive: true })
    return () => scroller?.removeEventListener('scroll', look)
  }, [])

  return (
    <View ref={frame} style={style}>
      {children}
      {(isAtTop || refreshing) && (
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
      )}
    </View>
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
