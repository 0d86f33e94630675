import { useEffect, useState } from 'react'
import { Animated, Pressable, StyleSheet, Text } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import { BORDER_WIDTH, FONT_FAMILY, FONT_SIZE, LINE_HEIGHT, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'

export interface StaleDataBannerProps {
  visible: boolean
  onRetry: () => void
  isRetrying?: boolean
  message?: string
}

const FADE_MS = 300
const MESSAGE = 'No fue posible actualizar el contenido (conexión lenta). Estás viendo la última versión guardada.'

/** Tells the reader that the page could not be refreshed and shows what was kept. */
export function StaleDataBanner({ visible, onRetry, isRetrying = false, message = MESSAGE }: StaleDataBannerProps) {
  const [isDrawn, setIsDrawn] = useState(visible)
  const [opacity] = useState(() => new Animated.Value(visible ? 1 : 0))
  if (visible && !isDrawn) setIsDrawn(true)

  useEffect(() => {
    const fade = Animated.timing(opacity, { toValue: visible ? 1 : 0, duration: FADE_MS, useNativeDriver: true })
    fade.start(({ finished }) => {
      if (finished && !visible) setIsDrawn(false)
    })
    return () => fade.stop()
  }, [opacity, visible])

  if (!isDrawn) return null
  return (
    <Animated.View pointerEvents={visible ? 'auto' : 'none'} style={[styles.banner, { opacity }]}>
      <Text role="alert" aria-live="polite" style={styles.message}>
        {message}
      </Text>
      <Pressable
        role="button"
        aria-label="Reintentar actualización"
        aria-busy={isRetrying}
        disabled={isRetrying}
        hitSlop={SPACING.sm}
        onPress={onRetry}
        style={({ pressed }) => [styles.button, pressed && { opacity: 0.7 }]}
      >
        <Text style={styles.label}>{isRetrying ? 'Actualizando...' : 'Reintentar'}</Text>
      </Pressable>
    </Animated.View>
  )
}

export default StaleDataBanner

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.sm,
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.xsLg,
    borderBottomWidth: BORDER_WIDTH.thin,
    borderBottomColor: colors.staleBannerBorder,
    backgroundColor: colors.staleBannerBg,
  },
  message: {
    flex: 1,
    color: colors.staleBannerText,
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.caption,
    lineHeight: LINE_HEIGHT.captionLg,
  },
  button: {
    paddingHorizontal: SPACING.sm,
    paddingVertical: SPACING.xs,
    borderRadius: RADIUS.md,
    backgroundColor: colors.staleBannerBorder,
  },
  label: { color: colors.staleBannerText, fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.caption },
})
