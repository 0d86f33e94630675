import { Pressable, StyleSheet, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useUserTypeStore } from '@/application/cuenta/useUserTypeStore'
import { navigationService } from '@/infrastructure/services/navigation/NavigationService'
import { Layer } from '@/presentation/overlays/Layer'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'

/** Says once that a session has ended by itself, and offers the way back in. */
export function SessionExpiredBanner() {
  const sessionExpired = useUserTypeStore((state) => state.sessionExpired)
  const dismiss = useUserTypeStore((state) => state.markSessionExpiryHandled)
  const { top } = useSafeAreaInsets()
  if (!sessionExpired) return null

  const logIn = () => {
    dismiss()
    navigationService.navigate('LoginScreen')
  }
  return (
    <Layer name="banner">
      <View
        aria-live="polite"
        aria-label="Sesión expirada. Elige iniciar sesión o continuar sin iniciar sesión"
        style={[styles.card, { top: top + 72 }]}
      >
        <Text style={styles.title}>Sesión Expirada</Text>
        <Text style={styles.text}>
          Por seguridad cerramos tu sesión. Inicia sesión nuevamente para recuperar tus beneficios.
        </Text>
        <Pressable role="button" onPress={logIn} style={({ pressed }) => [styles.button, pressed && styles.pressed]}>
          <Text style={styles.buttonText}>Iniciar sesión</Text>
        </Pressable>
        <Pressable role="button" onPress={dismiss} style={({ pressed }) => [styles.link, pressed && styles.pressed]}>
          <Text style={styles.linkText}>Continuar sin iniciar sesión</Text>
        </Pressable>
      </View>
    </Layer>
  )
}

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    left: SPACING.md,
    right: SPACING.md,
    padding: SPACING.md,
    paddingBottom: SPACING.xxs,
    borderRadius: RADIUS.xl,
    backgroundColor: colors.errorRed,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
  },
  title: { fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.md, color: colors.white },
  text: {
    marginTop: SPACING.xxs,
    marginBottom: SPACING.sm,
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.captionLg,
    lineHeight: 18,
    color: colors.white,
  },
  button: {
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS.lg,
    backgroundColor: colors.white,
  },
  buttonText: { fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.sm, color: colors.errorRed },
  link: { minHeight: 48, alignItems: 'center', justifyContent: 'center' },
  linkText: {
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.captionLg,
    color: colors.white,
    textDecorationLine: 'underline',
  },
  pressed: { opacity: 0.7 },
})
