import { useEffect, useEffectEvent, useState } from 'react'
import { Animated, Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useNetworkStatus } from '@/application/network/useNetworkStatus'
import type { NetworkStatus } from '@/application/network/networkStore'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'
import { Layer } from './Layer'

const FADE_MS = 300
const SHOWN_MS = 5000

/** Tells the reader for a moment that the connection was lost, leads nowhere or costs money. */
export function NetworkBanner({ style }: { style?: StyleProp<ViewStyle> }) {
  const { top } = useSafeAreaInsets()
  const status = useNetworkStatus()
  const [hiddenFor, setHiddenFor] = useState<NetworkStatus>()
  const [opacity] = useState(() => new Animated.Value(0))
  const problem = describeProblem(status)

  const hide = () =>
    Animated.timing(opacity, { toValue: 0, duration: FADE_MS, useNativeDriver: true }).start(({ finished }) => {
      if (finished) setHiddenFor(status)
    })

  const hideInTime = useEffectEvent(hide)

  // A reading is a new record whenever the connection changes, and only a change shows the banner.
  useEffect(() => {
    if (!describeProblem(status)) return opacity.setValue(0)
    Animated.timing(opacity, { toValue: 1, duration: FADE_MS, useNativeDriver: true }).start()
    const timer = setTimeout(() => hideInTime(), SHOWN_MS)
    return () => clearTimeout(timer)
  }, [opacity, status])

  if (!problem || hiddenFor === status) return null
  const { title, detail, color } = problem
  return (
    <Layer name="banner">
      <Animated.View
        role="status"
        aria-live="polite"
        aria-label={`Estado de conexión: ${title}. ${detail}`}
        style={[styles.banner, { top: top + SPACING.xs, backgroundColor: color, opacity }, style]}
      >
        <View style={styles.texts}>
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.detail}>{detail}</Text>
        </View>
        <Pressable role="button" aria-label="Cerrar banner de red" onPress={hide} style={styles.close}>
          <Text style={styles.closeMark}>✕</Text>
        </Pressable>
        <View style={styles.dot} />
      </Animated.View>
    </Layer>
  )
}

function describeProblem({ isConnected, isInternetReachable, isCellular, isExpensive }: NetworkStatus) {
  if (!isConnected) {
    return {
      title: 'Sin conexión a internet',
      detail: 'Revisando contenido guardado...',
      color: colors.errorRed,
    }
  }
  if (isInternetReachable === false) {
    return { title: 'Conexión limitada', detail: 'Conectado pero sin acceso a internet', color: colors.iosOrange }
  }
  if (isCellular && isExpensive) {
    return {
      title: 'Conexión de datos móviles',
      detail: 'Los datos pueden ser limitados',
      color: colors.azulMaterial,
    }
  }
  return null
}

const styles = StyleSheet.create({
  // It lies over the bars, whose buttons go on working: only the cross takes touches.
  banner: {
    pointerEvents: 'box-none',
    position: 'absolute',
    left: SPACING.md,
    right: SPACING.md,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.sm,
    borderRadius: RADIUS.lg,
    boxShadow: '0 2px 4px rgba(0, 0, 0, 0.25)',
  },
  texts: { flex: 1, pointerEvents: 'none' },
  title: { marginBottom: 2, color: colors.white, fontFamily: FONT_FAMILY.medium, fontSize: FONT_SIZE.sm },
  detail: { color: colors.white, fontFamily: FONT_FAMILY.regular, fontSize: FONT_SIZE.caption, opacity: 0.9 },
  // A finger's width around a small mark, without making the banner higher.
  close: { width: 48, height: 48, marginVertical: -8, alignItems: 'center', justifyContent: 'center' },
  closeMark: { color: colors.white, fontSize: 16, fontWeight: 'bold' },
  dot: { pointerEvents: 'none', width: 8, height: 8, borderRadius: 4, backgroundColor: colors.white },
})
