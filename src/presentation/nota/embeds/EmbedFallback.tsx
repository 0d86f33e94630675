import { StyleSheet, Text, View } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import { useLook } from '@/presentation/theme/look'
import { FONT_FAMILY, FONT_SIZE, LINE_HEIGHT, SPACING } from '@/presentation/theme/layoutTokens'

/** Stands where an outside page could not be shown. */
export function EmbedFallback() {
  const { isDark } = useLook()
  return (
    <View style={[styles.box, isDark && { backgroundColor: colors.gris90 }]}>
      <Text style={[styles.text, isDark && { color: colors.white }]}>No se pudo cargar este contenido.</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    flexGrow: 1,
    minHeight: 120,
    justifyContent: 'center',
    padding: SPACING.md,
    backgroundColor: colors.gris10,
  },
  text: {
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.sm,
    lineHeight: LINE_HEIGHT.normal,
    color: colors.textSecondary,
    textAlign: 'center',
  },
})
