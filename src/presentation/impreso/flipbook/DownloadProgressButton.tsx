import { useEffect, useState } from 'react'
import { Animated, StyleSheet, Text, TouchableOpacity } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useFlipbookDownloadProgressStore } from '@/application/impreso/useFlipbookDownloadProgressStore'
import { colors } from '@/presentation/theme/colors'
import { FLIPBOOK_LAYOUT, FONT_SIZE, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'

/** The two buttons that zoom stand in the corner. */
const RIGHT_OF_ZOOM = 116

const SHOW_MS = 200
const STAY_MS = 2000
const HIDE_MS = 300

/** How many pages have reached the device. It goes when all have. */
export function DownloadProgressButton({ onPress }: { onPress?: () => void }) {
  const { downloaded, total, isComplete, reset } = useFlipbookDownloadProgressStore()
  const insets = useSafeAreaInsets()
  const [opacity] = useState(() => new Animated.Value(0))

  useEffect(() => {
    if (!total) return
    const fade = (toValue: number, duration: number, delay = 0) =>
      Animated.timing(opacity, { toValue, duration, delay, useNativeDriver: true })
    const animation = isComplete ? fade(0, HIDE_MS, STAY_MS) : fade(1, SHOW_MS)
    animation.start(({ finished }) => {
      if (finished && isComplete) reset()
    })
    return () => animation.stop()
  }, [total, isComplete, opacity, reset])

  if (!total) return null
  return (
    <Animated.View
      // Without anything to do, it lets touches through to the page.
      pointerEvents={onPress ? 'auto' : 'none'}
      style={[styles.place, { top: insets.top + SPACING.xsLg, left: insets.left + RIGHT_OF_ZOOM, opacity }]}
    >
      <TouchableOpacity
        accessibilityRole="progressbar"
        accessibilityLabel={`Descargando páginas: ${downloaded} de ${total}`}
        accessibilityValue={{ min: 0, max: total, now: downloaded }}
        activeOpacity={FLIPBOOK_LAYOUT.buttonActiveOpacity}
        focusable={onPress !== undefined}
        onPress={onPress}
        style={styles.box}
      >
        <Text allowFontScaling={false} style={styles.text}>{`${downloaded}/${total}`}</Text>
      </TouchableOpacity>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  place: { position: 'absolute' },
  box: {
    width: FLIPBOOK_LAYOUT.overlayButtonSize,
    height: FLIPBOOK_LAYOUT.overlayButtonSize,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS.xl,
    backgroundColor: colors.overlayDark,
  },
  text: { fontSize: FONT_SIZE.xs, fontWeight: '600', color: colors.white },
})
