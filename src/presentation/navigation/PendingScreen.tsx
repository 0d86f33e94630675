import { Pressable, StyleSheet, Text, View } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'
import { useGoBack } from './useGoBack'

/** Stands where a screen will be: says which one, and leads back. */
export function pendingScreen(title: string) {
  return function PendingScreen() {
    const goBack = useGoBack()
    return (
      <View style={styles.screen}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.text}>Estamos preparando esta sección.</Text>
        <Pressable accessibilityRole="button" onPress={goBack} style={styles.button}>
          <Text style={styles.buttonText}>Volver</Text>
        </Pressable>
      </View>
    )
  }
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: SPACING.xl,
    backgroundColor: colors.white,
  },
  title: { fontFamily: FONT_FAMILY.display, fontSize: FONT_SIZE.xxl, color: colors.negroSuave, textAlign: 'center' },
  text: { marginTop: SPACING.sm, fontFamily: FONT_FAMILY.regular, fontSize: FONT_SIZE.md, color: colors.gris60 },
  button: {
    marginTop: SPACING.xl,
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: SPACING.xxl,
    borderRadius: RADIUS.pill,
    backgroundColor: colors.azulTrevandal,
  },
  buttonText: { fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.md, color: colors.white },
})
