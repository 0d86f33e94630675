import { useNavigation } from '@react-navigation/native'
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native'
import { heading } from '@/presentation/components/heading'
import { handleNavigate, type NavigationHandle } from '@/presentation/navigation/HandleNavigate'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, LINE_HEIGHT, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'

/** Stands where only readers with a session have something to see. */
export function LoginInvitation({ title }: { title: string }) {
  const navigation = useNavigation<NavigationHandle>()
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <Text {...heading(1)} style={styles.title}>
        {title}
      </Text>
      <Text style={styles.text}>
        ¡Hola! Aún no has iniciado sesión. Para acceder a esta sección, por favor inicia sesión.
      </Text>
      <Pressable
        role="button"
        onPress={() => handleNavigate('LoginScreen', navigation)}
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      >
        <Text style={styles.buttonText}>Iniciar Sesión</Text>
      </Pressable>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: SPACING.lg },
  title: {
    marginBottom: SPACING.lg,
    fontFamily: FONT_FAMILY.display,
    fontSize: FONT_SIZE.xxl,
    color: colors.black,
    textAlign: 'center',
  },
  text: {
    maxWidth: 480,
    marginBottom: SPACING.sm,
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.md,
    lineHeight: LINE_HEIGHT.subtitle,
    color: colors.gris50,
    textAlign: 'center',
  },
  button: {
    minWidth: '50%',
    alignItems: 'center',
    marginTop: SPACING.sm,
    paddingHorizontal: SPACING.xl,
    paddingVertical: SPACING.smMd,
    borderRadius: RADIUS.sm,
    backgroundColor: colors.azulTrevandal,
    boxShadow: '0 2px 3px rgba(0, 0, 0, 0.1)',
  },
  buttonText: { fontFamily: FONT_FAMILY.medium, fontSize: FONT_SIZE.md, color: colors.white },
  pressed: { opacity: 0.7 },
})
