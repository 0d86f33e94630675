import { StackActions, useNavigation, type NavigationProp } from '@react-navigation/native'
import { useState } from 'react'
import { Text, View } from 'react-native'
import { useGA4Events } from '@/application/analytics/useGA4Events'
import { useUserContext } from '@/application/cuenta/UserProvider'
import { useModalManager } from '@/application/overlays/ModalManagerProvider'
import type { RootRouteParams } from '@/domain/entities/routes'
import { pianoRegistrationApi } from '@/infrastructure/api/pianoRegistrationApi'
import { PressableLink } from '@/presentation/atoms/PressableLink'
import { addressOf } from '@/presentation/layout/addressOf'
import { isEmail } from '@/shared/utils/email'
import { EmailField, Field, PasswordField } from './fields'
import { FormScreen } from './FormScreen'
import { loginScreenStyles as styles } from './loginScreenStyles'
import { SubmitButton } from './SubmitButton'
import { useFormKeys } from './useFormKeys'

const MIN_PASSWORD_LENGTH = 8

const EMPTY = { email: '', firstName: '', password: '', confirmation: '' }

/** The prompt that says what is wrong with the form. */
function findFault({ email, firstName, password, confirmation }: typeof EMPTY) {
  if (!email.trim()) return 'auth.missingEmail'
  if (!isEmail(email)) return 'auth.invalidEmail'
  if (!firstName.trim()) return 'auth.missingFirstName'
  if (!password) return 'auth.missingPassword'
  if (password.length < MIN_PASSWORD_LENGTH) return 'auth.passwordPolicy'
  if (!confirmation) return 'auth.confirmPasswordRequired'
  if (password !== confirmation) return 'auth.passwordMismatch'
  return undefined
}

/** Opens an account, and the first session with it. */
export default function RegisterScreen() {
  const navigation = useNavigation<NavigationProp<RootRouteParams>>()
  const { refreshSessionWithToken } = useUserContext()
  const { openPromptNow } = useModalManager()
  const { logSignUp } = useGA4Events()
  const [form, setForm] = useState(EMPTY)
  const [isBusy, setIsBusy] = useState(false)
  const { email, firstName, password, confirmation } = form
  const goToLogin = () => navigation.dispatch(StackActions.replace('LoginScreen'))
  const enter = () => {
    logSignUp({ method: 'email' })
    navigation.navigate('Home', undefined, { pop: true })
  }

  const send = async () => {
    if (isBusy) return
    const fault = findFault(form)
    if (fault) return openPromptNow({ type: fault })

    setIsBusy(true)
    const { success, message, refreshToken, isEmailAlreadyRegistered } = await pianoRegistrationApi.register(form)
    // Whoever reads here by now, the new account's reader takes over.
    if (refreshToken) await refreshSessionWithToken(refreshToken, true)
    setIsBusy(false)

    if (success) {
      openPromptNow({
        type: 'auth.success',
        overrides: { message, actions: [{ label: 'OK', type: 'trigger', id: 'confirm' }] },
        handlers: { confirm: enter },
      })
    } else if (isEmailAlreadyRegistered) {
      openPromptNow({
        type: 'auth.accountExists',
        overrides: {
          message,
          actions: [
            { label: 'Ir a Login', type: 'trigger', id: 'login' },
            { label: 'Cancelar', type: 'close', style: 'cancel' },
          ],
        },
        handlers: { login: goToLogin },
      })
    } else {
      openPromptNow({ type: 'auth.genericError', overrides: { message } })
    }
  }

  const keyOf = useFormKeys([firstName, email, password, confirmation], () => void send())
  const fill = (name: keyof typeof EMPTY) => ({
    value: form[name],
    onChangeText: (text: string) => setForm((current) => ({ ...current, [name]: text })),
  })

  return (
    <FormScreen>
      <Text role="heading" style={styles.brandSubtitle}>
        Únete a nuestra comunidad
      </Text>
      <View role="form" style={styles.formContainer}>
        <Field
          label="Nombre"
          placeholder="Escribe tu nombre"
          autoCapitalize="words"
          autoComplete="given-name"
          {...fill('firstName')}
          {...keyOf(0)}
        />
        <EmailField {...fill('email')} {...keyOf(1)} />
        <PasswordField
          label="Contraseña"
          placeholder="Mínimo 8 caracteres"
          autoComplete="new-password"
          {...fill('password')}
          {...keyOf(2)}
        />
        <PasswordField
          label="Confirmar contraseña"
          placeholder="Confirma tu contraseña"
          autoComplete="new-password"
          {...fill('confirmation')}
          {...keyOf(3)}
        />
        <SubmitButton label="Crear cuenta" isBusy={isBusy} onPress={() => void send()} />
        <Text style={[styles.instructionsText, styles.terms]}>Al continuar aceptas Términos y Condiciones</Text>
      </View>
      <View style={styles.registerContainer}>
        <Text style={styles.registerText}>¿Ya tienes cuenta?</Text>
        <PressableLink
          href={addressOf('LoginScreen')}
          onPress={goToLogin}
          style={({ pressed }) => [styles.registerLink, pressed && styles.pressed]}
        >
          <Text style={styles.registerLinkText}>Inicia sesión aquí</Text>
        </PressableLink>
      </View>
    </FormScreen>
  )
}
