import { useState } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { decideOnAds } from '@/application/ads/decideOnAds'
import { useAdConsent } from '@/application/ads/useAdConsent'
import { openPrivacySettings, usePrivacySettings } from '@/application/ads/usePrivacySettings'
import { consentBridge } from '@/infrastructure/services/ads/consentBridge'
import { showPrivacyOptionsForm } from '@/infrastructure/services/ads/umpClient'
import { heading } from '@/presentation/components/heading'
import { Layer } from '@/presentation/overlays/Layer'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'
import { usePrivacyPolicy } from './usePrivacyPolicy'

interface ConsentCardProps {
  visible: boolean
  /** The height of the bar below it. */
  bottom: number
}

/** Stays until the reader has accepted cookies, and for this run of the app once they have decided anything. */
export function ConsentCard({ bottom }: ConsentCardProps) {
  const { isReady, lastError, status } = useAdConsent()
  const isChanging = usePrivacySettings((state) => state.isOpen)
  const [hasDecided, setHasDecided] = useState(false)
  const isDue = !hasDecided && (isReady || lastError !== null) && !status?.cookiesAccepted

  const decide = async (areAllAccepted: boolean) => {
    if (await decideOnAds(areAllAccepted)) setHasDecided(true)
  }
  const customize = async () => {
    if (!(await showPrivacyOptionsForm())) return openPrivacySettings()
    void consentBridge.refresh()
    setHasDecided(true)
  }

  return (
    <Layer name="sheet" visible={isDue && !isChanging}>
      <Card bottom={bottom} onDecide={(all) => void decide(all)} onCustomize={() => void customize()} />
    </Layer>
  )
}

interface CardProps {
  bottom: number
  onDecide: (areAllAccepted: boolean) => void
  onCustomize: () => void
}

function Card({ bottom, onDecide, onCustomize }: CardProps) {
  const openPolicy = usePrivacyPolicy()
  return (
    <View role="region" aria-label="Privacidad y Cookies" style={[styles.card, { bottom: bottom + SPACING.md }]}>
      <Text {...heading(2)} style={styles.title}>
        🍪 Privacidad y Cookies
      </Text>
      <Text style={styles.text}>
        Usamos cookies y tecnologías similares para personalizar anuncios y mejorar tu experiencia.
      </Text>
      <Text style={styles.text}>
        Consulta nuestra{' '}
        <Text role="link" onPress={openPolicy} style={styles.link}>
          Política de Privacidad
        </Text>{' '}
        para más detalles.
      </Text>
      <Pressable
        role="button"
        aria-label="Aceptar todos los usos"
        onPress={() => onDecide(true)}
        style={[styles.button, styles.primary]}
      >
        <Text style={styles.buttonText}>Aceptar todo</Text>
      </Pressable>
      <View style={styles.row}>
        <Pressable
          role="button"
          aria-label="Solo cookies esenciales"
          onPress={() => onDecide(false)}
          style={[styles.button, styles.secondary]}
        >
          <Text style={styles.buttonText}>Solo esenciales</Text>
        </Pressable>
        <Pressable
          role="button"
          aria-label="Personalizar configuración"
          onPress={onCustomize}
          style={[styles.button, styles.secondary]}
        >
          <Text style={styles.buttonText}>Personalizar</Text>
        </Pressable>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    left: SPACING.md,
    right: SPACING.md,
    maxWidth: 560,
    marginHorizontal: 'auto',
    gap: SPACING.xs,
    padding: SPACING.md,
    borderRadius: RADIUS.xl,
    backgroundColor: colors.gris90,
  },
  title: { color: colors.white, fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.md },
  text: { color: colors.white, fontFamily: FONT_FAMILY.regular, fontSize: FONT_SIZE.sm, lineHeight: 20 },
  link: { textDecorationLine: 'underline' },
  row: { flexDirection: 'row', gap: SPACING.xs },
  button: {
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: SPACING.xs,
    borderRadius: RADIUS.lg,
  },
  primary: { backgroundColor: colors.azulTrevandal },
  secondary: { flex: 1, borderWidth: 1, borderColor: colors.gris40 },
  buttonText: { color: colors.white, fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.sm, textAlign: 'center' },
})
