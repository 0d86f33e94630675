import { useEffect, useEffectEvent, useState } from 'react'
import { ActivityIndicator, Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native'
import { useInterstitialAdConsent } from '@/application/ads/useAdConsent'
import { AD_UNITS } from '@/infrastructure/services/ads/adUnits'
import { presentInterstitial } from '@/infrastructure/services/ads/presentInterstitial'
import { useBackKey } from '@/platform/backKey'
import { heading } from '@/presentation/components/heading'
import { Layer } from '@/presentation/overlays/Layer'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'

interface InterstitialAdProps {
  visible: boolean
  adState: 'idle' | 'loading' | 'showing' | 'error'
  onOpen: () => void
  onClose: () => void
  onError: (error: Error) => void
  adUnitId?: string
}

/** A full-screen ad: the wait for it, its presentation, and the card that stands in for one that did not come. */
export function InterstitialAd({
  visible,
  adState,
  onOpen,
  onClose,
  onError,
  adUnitId = AD_UNITS.RESPONSIVE_ITT,
}: InterstitialAdProps) {
  const { isReady, lastError, requestOptions } = useInterstitialAdConsent()
  const hasFailed = adState === 'error'
  const isWanted = visible && !hasFailed && (isReady || lastError !== null)

  const present = useEffectEvent(() => presentInterstitial(adUnitId, requestOptions, { onOpen, onClose, onError }))
  useEffect(() => (isWanted ? present() : undefined), [isWanted])

  return (
    <Layer
      name="ad"
      label="Publicidad"
      // The library draws the ad itself.
      visible={visible && adState !== 'showing'}
      onClose={hasFailed ? undefined : onClose}
    >
      {hasFailed ? <MissingAd onClose={onClose} /> : <Loading />}
    </Layer>
  )
}

function Loading() {
  return (
    <View style={[styles.overlay, styles.dark]}>
      <ActivityIndicator size="large" color={colors.white} />
      <Text style={styles.loading}>Cargando anuncio...</Text>
    </View>
  )
}

const COUNTDOWN_S = 3

function MissingAd({ onClose }: { onClose: () => void }) {
  const { width, height } = useWindowDimensions()
  const isTablet = Math.min(width, height) >= 768 && Math.max(width, height) >= 1024
  const [seconds, setSeconds] = useState(COUNTDOWN_S)

  const close = useEffectEvent(onClose)

  // The reader's own move comes first, and in a browser that may be a step back too.
  useBackKey(seconds < COUNTDOWN_S, onClose)

  useEffect(() => {
    const timer = setTimeout(() => (seconds ? setSeconds(seconds - 1) : close()), seconds ? 1000 : 100)
    return () => clearTimeout(timer)
  }, [seconds])

  return (
    <View style={[styles.overlay, styles.light]}>
      <View style={[styles.card, isTablet ? styles.tabletCard : { width: Math.min(width * 0.9, 350) }]}>
        <View style={styles.header}>
          <Text {...heading(2)} style={styles.title}>
            Publicidad
          </Text>
          <Pressable role="button" aria-label="Cerrar anuncio" onPress={onClose} style={styles.close}>
            <Text style={styles.closeText}>✕</Text>
          </Pressable>
        </View>
        <View style={{ padding: isTablet ? SPACING.xxl : SPACING.xl }}>
          <Text style={[styles.text, { fontSize: isTablet ? FONT_SIZE.xxxl : FONT_SIZE.xxl }]}>
            📱 Cargando contenido...
          </Text>
          <Text style={styles.text}>Por favor espera un momento</Text>
        </View>
        {seconds > 0 && <Text style={styles.footer}>Cerrando en {seconds}s</Text>}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  overlay: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SPACING.md },
  dark: { backgroundColor: colors.overlayDarkStrong },
  light: { backgroundColor: colors.overlayMedium },
  loading: { color: colors.white, fontFamily: FONT_FAMILY.medium, fontSize: FONT_SIZE.md },
  card: { borderRadius: RADIUS.xl, overflow: 'hidden', backgroundColor: colors.white },
  tabletCard: { width: 600, minHeight: 400 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: SPACING.md,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderSutil,
  },
  title: { color: colors.textPrimary, fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.md },
  close: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  closeText: { color: colors.textPrimary, fontSize: FONT_SIZE.lg },
  text: {
    marginBottom: SPACING.xs,
    textAlign: 'center',
    color: colors.textPrimary,
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.md,
  },
  footer: {
    paddingBottom: SPACING.md,
    textAlign: 'center',
    color: colors.gris60,
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.sm,
  },
})
