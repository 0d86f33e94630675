import { ActivityIndicator, StyleSheet, Text, TouchableOpacity, View } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import { FLIPBOOK_LAYOUT, FONT_FAMILY, FONT_SIZE, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'
import type { PageLoad } from './usePageLoad'

/** Lies over a page that is on its way, or that did not come. */
export function PagePanel({ load, index }: { load: PageLoad; index: number }) {
  if (load.isLoading) {
    return (
      <View pointerEvents="none" style={styles.panel}>
        <ActivityIndicator
          size="large"
          color={colors.azulPrincipal}
          accessibilityLabel={`Cargando página ${index + 1}`}
        />
      </View>
    )
  }
  if (!load.hasFailed) return null
  return (
    <View style={styles.panel}>
      <Text accessibilityRole="alert" style={styles.error}>
        {load.isRetrying ? 'Reintentando página...' : `Error al cargar página ${index + 1}`}
      </Text>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={FLIPBOOK_LAYOUT.buttonActiveOpacity}
        onPress={() => void load.retry()}
        style={styles.button}
      >
        <Text style={styles.label}>Reintentar</Text>
      </TouchableOpacity>
    </View>
  )
}

const styles = StyleSheet.create({
  panel: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.blanco80,
  },
  error: {
    marginHorizontal: SPACING.lg,
    marginBottom: SPACING.md,
    fontFamily: FONT_FAMILY.medium,
    fontSize: FONT_SIZE.md,
    color: colors.danger,
    textAlign: 'center',
  },
  button: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: SPACING.xl,
    borderRadius: RADIUS.lg,
    backgroundColor: colors.azulPrincipal,
  },
  label: { fontFamily: FONT_FAMILY.medium, fontSize: FONT_SIZE.sm, color: colors.white },
})
