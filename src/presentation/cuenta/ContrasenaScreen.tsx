import { useState } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { useUserContext } from '@/application/cuenta/UserProvider'
import { heading } from '@/presentation/components/heading'
import { ScreenErrorBoundary } from '@/presentation/navigation/ScreenErrorBoundary'
import { StaticPageSheet } from '@/presentation/overlays/StaticPageSheet'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, LINE_HEIGHT, SPACING } from '@/presentation/theme/layoutTokens'
import { EmailField } from './fields'
import { FormScreen } from './FormScreen'
import { LoginInvitation } from './LoginInvitation'
import { SubmitButton } from './SubmitButton'
import { useResetLink } from './useResetLink'

const TITLE = 'Contraseña y Seguridad'

/** A link to a new password, and what the newspaper does with the reader's data. */
export function ContrasenaScreen() {
  const { isLoggedIn, usuario } = useUserContext()
  return (
    <ScreenErrorBoundary screenName="ContrasenaScreen">
      {isLoggedIn ? <Contrasena key={usuario?.id} /> : <LoginInvitation title={TITLE} />}
    </ScreenErrorBoundary>
  )
}

function Contrasena() {
  const { usuario } = useUserContext()
  const [email, setEmail] = useState(usuario?.email ?? '')
  const { loading, send: sendLink } = useResetLink()
  const [isReadingPrivacy, setIsReadingPrivacy] = useState(false)
  const send = () => void sendLink(email, () => setEmail(''))

  return (
    <FormScreen style={styles.content}>
      <Text {...heading(1)} style={styles.title}>
        {TITLE}
      </Text>
      <View role="form" style={styles.reset}>
        <Text {...heading(2)} style={styles.subheading}>
          ¿Olvidaste tu contraseña?
        </Text>
        <Text style={styles.instructions}>
          Ingresa tu correo electrónico y te enviaremos un enlace para crear una nueva contraseña.
        </Text>
        <EmailField value={email} onChangeText={setEmail} readOnly={loading} onSubmitEditing={send} />
        <SubmitButton label="Enviar Enlace de Recuperación" isBusy={loading} onPress={send} />
      </View>
      <View style={styles.separator} />
      <View style={styles.security}>
        <Text style={styles.securityText}>
          Tus datos están protegidos y solo se utilizan para recuperar tu contraseña.
        </Text>
        <Pressable
          role="button"
          onPress={() => setIsReadingPrivacy(true)}
          style={({ pressed }) => [styles.privacy, pressed && styles.pressed]}
        >
          <Text style={styles.privacyText}>Aviso de Privacidad</Text>
        </Pressable>
      </View>
      <StaticPageSheet
        contentKey={isReadingPrivacy ? 'Política de privacidad' : null}
        missing="No se pudo cargar el aviso de privacidad."
        onClose={() => setIsReadingPrivacy(false)}
      />
    </FormScreen>
  )
}

const column = { width: '100%', maxWidth: 560, alignSelf: 'center' } as const

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingTop: SPACING.xxl, backgroundColor: colors.white },
  title: {
    ...column,
    marginBottom: SPACING.lg,
    paddingHorizontal: SPACING.lg,
    fontFamily: FONT_FAMILY.display,
    fontSize: FONT_SIZE.xxl,
    color: colors.black,
    textAlign: 'center',
  },
  reset: { ...column, marginBottom: SPACING.lg, paddingHorizontal: SPACING.lg },
  subheading: {
    marginBottom: SPACING.sm,
    fontFamily: FONT_FAMILY.medium,
    fontSize: FONT_SIZE.md,
    color: colors.azulTrevandal,
  },
  instructions: {
    marginBottom: SPACING.sm,
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.md,
    lineHeight: LINE_HEIGHT.subtitle,
    color: colors.gris50,
  },
  separator: { height: 8, backgroundColor: colors.gris05 },
  security: { ...column, padding: SPACING.lg },
  securityText: {
    marginBottom: SPACING.xxs,
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.smLg,
    lineHeight: LINE_HEIGHT.normal,
    color: colors.gris60,
  },
  privacy: { minHeight: 48, alignSelf: 'center', justifyContent: 'center' },
  privacyText: {
    fontFamily: FONT_FAMILY.bold,
    fontSize: FONT_SIZE.smLg,
    color: colors.azulTrevandal,
    textDecorationLine: 'underline',
  },
  pressed: { opacity: 0.7 },
})
