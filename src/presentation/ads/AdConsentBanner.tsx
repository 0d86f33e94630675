import type { ReactNode } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { customizeAds, decideOnAds } from '@/application/ads/decideOnAds'
import { useAdConsent } from '@/application/ads/useAdConsent'
import { closePrivacySettings, usePrivacySettings } from '@/application/ads/usePrivacySettings'
import { useFront } from '@/application/layout/screenFrame'
import { useIsMenuOpen } from '@/application/layout/useIsMenuOpen'
import { useWebViewModal } from '@/application/overlays/WebViewModalProvider'
import type { ConsentStatus } from '@/domain/entities/ads'
import { heading } from '@/presentation/components/heading'
import { useNavbarBottomHeight } from '@/presentation/layout/NavbarBottomHeightProvider'
import { Layer } from '@/presentation/overlays/Layer'
import { overlayOnDemand } from '@/presentation/overlays/overlayOnDemand'
import { useShield } from '@/presentation/overlays/Shield'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, LINE_HEIGHT, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'
import { WEBSITE_ORIGIN } from '@/shared/config/settings'

const ConsentDetailModal = overlayOnDemand(() => import('./ConsentDetailModal').then((unit) => unit.ConsentDetailModal))

interface AdConsentBannerProps {
  visible: boolean
  onConsentChange?: (status: ConsentStatus) => void
}

/**
 * Asks what the reader agrees to, and holds the settings where they can change it. It stays until they have accepted
 * cookies, and for this run of the app once they have decided anything.
 */
export function AdConsentBanner({ onConsentChange }: AdConsentBannerProps) {
  const { isReady, lastError, shouldShowConsentBanner } = useAdConsent({ onConsentChange })
  const { isOpen, hasDecided } = usePrivacySettings()
  // The reader can move about before they have decided.
  const bottom = useNavbarBottomHeight()
  const { openModal } = useWebViewModal()
  const openPrivacyPolicy = () => openModal(`${WEBSITE_ORIGIN}/aviso-de-privacidad`, 'Política de Privacidad')
  const isMenuOpen = useIsMenuOpen()
  const isBare = useFront('isBare')
  const isDue = !hasDecided && (isReady || lastError !== null) && shouldShowConsentBanner
  const isAsking = isDue && !isOpen && !isMenuOpen && !isBare
  // It comes unasked: a tap meant for the page must not answer, and the page can be scrolled meanwhile.
  const { settled: wasAsking, shield } = useShield(isAsking, false)
  return (
    <>
      <Layer name="sheet" visible={isAsking || wasAsking}>
        <Card bottom={bottom} isGone={!isAsking} shield={shield} onOpenPrivacyPolicy={openPrivacyPolicy} />
      </Layer>
      <ConsentDetailModal
        visible={isOpen}
        onSave={decideOnAds}
        onClose={closePrivacySettings}
        onOpenPrivacyPolicy={openPrivacyPolicy}
      />
    </>
  )
}

interface CardProps {
  bottom: number
  /** Nothing is left to see but its shield. */
  isGone: boolean
  shield: ReactNode
  onOpenPrivacyPolicy: () => void
}

/** As low as its text allows: the reader came for the news. */
function Card({ bottom, isGone, shield, onOpenPrivacyPolicy }: CardProps) {
  return (
    <View
      role="region"
      aria-label="Privacidad y Cookies"
      style={[styles.card, { bottom: bottom + SPACING.md }, isGone && styles.gone]}
    >
      <Text {...heading(2)} style={styles.title}>
        🍪 Privacidad y Cookies
      </Text>
      <Text style={styles.text}>
        Usamos cookies y tecnologías similares para personalizar anuncios y mejorar tu experiencia.
      </Text>
      <Text style={styles.text}>
        Consulta nuestra{' '}
        <Text role="link" onPress={onOpenPrivacyPolicy} style={styles.link}>
          Política de Privacidad
        </Text>{' '}
        para más detalles.
      </Text>
      <Choice text="Aceptar todo" label="Aceptar todos los usos" isMain onPress={() => void decideOnAds(true)} />
      <View style={styles.row}>
        <Choice text="Solo esenciales" label="Solo cookies esenciales" onPress={() => void decideOnAds(false)} />
        <Choice text="Personalizar" label="Personalizar configuración" onPress={() => void customizeAds()} />
      </View>
      {shield}
    </View>
  )
}

interface ChoiceProps {
  text: string
  label: string
  isMain?: boolean
  onPress: () => void
}

/** The gap around the button belongs to what the finger can touch. */
const Choice = ({ text, label, isMain = false, onPress }: ChoiceProps) => (
  <Pressable role="button" aria-label={label} onPress={onPress} style={[styles.choice, !isMain && styles.half]}>
    <View style={[styles.button, isMain ? styles.primary : styles.secondary]}>
      <Text style={styles.buttonText}>{text}</Text>
    </View>
  </Pressable>
)

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    left: SPACING.md,
    right: SPACING.md,
    maxWidth: 560,
    marginHorizontal: 'auto',
    paddingTop: SPACING.sm,
    paddingHorizontal: SPACING.md,
    paddingBottom: SPACING.xs,
    borderRadius: RADIUS.xl,
    backgroundColor: colors.gris90,
  },
  gone: { opacity: 0 },
  title: { marginBottom: SPACING.xxs, color: colors.white, fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.md },
  text: {
    color: colors.white,
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.captionLg,
    lineHeight: LINE_HEIGHT.tight,
  },
  link: { textDecorationLine: 'underline' },
  row: { flexDirection: 'row', gap: SPACING.xs },
  choice: { minHeight: 48, paddingVertical: SPACING.xxs },
  half: { flex: 1 },
  button: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: SPACING.xs,
    borderRadius: RADIUS.lg,
  },
  primary: { backgroundColor: colors.azulTrevandal },
  secondary: { borderWidth: 1, borderColor: colors.gris40 },
  buttonText: { color: colors.white, fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.sm, textAlign: 'center' },
})
