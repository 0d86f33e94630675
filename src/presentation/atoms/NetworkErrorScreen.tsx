import { ActivityIndicator, ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { useScreenFrame } from '@/application/layout/screenFrame'
import { colors } from '../theme/colors'
import { FONT_FAMILY, FONT_SIZE, LINE_HEIGHT, RADIUS, SPACING } from '../theme/layoutTokens'

interface NetworkErrorScreenProps {
  title?: string
  subtitle?: string
  onRetry?: () => void
  isRetrying?: boolean
  showRetryButton?: boolean
  /** What the reader can do about their connection. */
  showGuidance?: boolean
  onGoHome?: () => void
  showNavigationButtons?: boolean
  errorMessage?: string
  onGoBack?: () => void
}

/** Stands in place of content that could not be fetched. */
export default function NetworkErrorScreen({
  title = 'Sin conexión a internet',
  subtitle = 'No fue posible obtener el contenido. Verifica tu conexión y vuelve a intentarlo.',
  onRetry,
  isRetrying = false,
  showRetryButton = true,
  showGuidance = true,
  onGoHome,
  showNavigationButtons = false,
}: NetworkErrorScreenProps) {
  useScreenFrame({ isBare: true })
  return (
    <SafeAreaView style={styles.screen}>
      <ScrollView contentContainerStyle={styles.column}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.subtitle}>{subtitle}</Text>
        <Text aria-hidden style={styles.symbol}>
          📡
        </Text>

        {showRetryButton && (
          <TouchableOpacity
            accessibilityRole="button"
            disabled={isRetrying}
            onPress={onRetry}
            style={[styles.button, isRetrying && styles.retrying]}
          >
            {isRetrying && <ActivityIndicator size="small" color={colors.white} />}
            <Text style={styles.buttonText}>{isRetrying ? 'Cargando...' : 'Intentar de nuevo'}</Text>
          </TouchableOpacity>
        )}
        {(onGoHome || showNavigationButtons) && (
          <View style={styles.navigation}>
            {onGoHome && (
              <TouchableOpacity
                accessibilityRole="button"
                onPress={onGoHome}
                style={[styles.button, styles.outlinedButton]}
              >
                <Text style={[styles.buttonText, styles.outlinedButtonText]}>Ir al inicio</Text>
              </TouchableOpacity>
            )}
          </View>
        )}

        {showGuidance && (
          <View style={styles.guidance}>
            <Text style={styles.guidanceHeading}>Asegúrate de que:</Text>
            <Text style={styles.guidanceLine}>• Verifica que tienes WiFi o datos móviles activos</Text>
            <Text style={styles.guidanceLine}>• Si el problema persiste, intenta salir y volver a entrar a la app</Text>
          </View>
        )}
      </ScrollView>
    </SafeAreaView>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.background },
  column: {
    flexGrow: 1,
    justifyContent: 'center',
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
    padding: SPACING.xl,
  },
  title: { fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.xl, color: colors.primary, textAlign: 'center' },
  subtitle: {
    marginTop: SPACING.xs,
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.md,
    lineHeight: LINE_HEIGHT.heading,
    color: colors.gris60,
    textAlign: 'center',
  },
  symbol: { marginVertical: SPACING.xl, fontSize: 64, lineHeight: 76, opacity: 0.6, textAlign: 'center' },
  button: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.xs,
    paddingVertical: SPACING.sm,
    paddingHorizontal: SPACING.xl,
    borderRadius: RADIUS.lg,
    backgroundColor: colors.primary,
  },
  retrying: { backgroundColor: colors.gris50 },
  buttonText: { fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.md, color: colors.white },
  navigation: { marginTop: SPACING.sm },
  outlinedButton: { borderWidth: 1, borderColor: colors.primary, backgroundColor: colors.white },
  outlinedButtonText: { color: colors.primary },
  guidance: { marginTop: SPACING.xl, padding: SPACING.md, borderRadius: RADIUS.lg, backgroundColor: colors.gris05 },
  guidanceHeading: { fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.sm, color: colors.textPrimary },
  guidanceLine: {
    marginTop: SPACING.xxs,
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.sm,
    lineHeight: LINE_HEIGHT.normal,
    color: colors.textSecondary,
  },
})
