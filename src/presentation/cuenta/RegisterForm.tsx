import { StackActions, useNavigation, type NavigationProp } from '@react-navigation/native'
import { Text, View } from 'react-native'
import { followReader } from '@/application/cuenta/readerChange'
import { useReaderState } from '@/application/cuenta/useReaderState'
import { useRegister } from '@/application/cuenta/useRegister'
import { useUserContext } from '@/application/cuenta/UserProvider'
import { useUserTypeStore } from '@/application/cuenta/useUserTypeStore'
import { useModalManager } from '@/application/overlays/ModalManagerProvider'
import type { RootRouteParams } from '@/domain/entities/routes'
import { isEmail } from '@/shared/utils/email'
import { EmailField, Field, PasswordField } from './fields'
import { loginScreenStyles as styles } from './loginScreenStyles'
import { goBack } from './navigationUtils'
import { SubmitButton } from './SubmitButton'
import { useFormKeys } from './useFormKeys'
import { useIsWaiting } from './useIsWaiting'

const MIN_PASSWORD_LENGTH = 8

const EMPTY = { email: '', firstName: '', lastName: '', password: '', confirmPassword: '' }

/** The prompt that says what is wrong with the form. */
function validateForm({ email, firstName, password, confirmPassword }: typeof EMPTY) {
  if (!email.trim()) return 'auth.missingEmail'
  if (!isEmail(email)) return 'auth.invalidEmail'
  if (!firstName.trim()) return 'auth.missingFirstName'
  if (!password) return 'auth.missingPassword'
  if (password.length < MIN_PASSWORD_LENGTH) return 'auth.passwordPolicy'
  if (!confirmPassword) return 'auth.confirmPasswordRequired'
  if (password !== confirmPassword) return 'auth.passwordMismatch'
  return undefined
}

/**
 * Opens an account, and the first session with it; `onRegisterSuccess` runs once the reader has been welcomed. Without it,
 * they go back where they came from.
 */
export function RegisterForm({ onRegisterSuccess }: { onRegisterSuccess?: () => void }) {
  const navigation = useNavigation<NavigationProp<RootRouteParams>>()
  const { refreshSessionWithToken, loading: isEntering } = useUserContext()
  const { register, loading } = useRegister()
  const { openPromptNow } = useModalManager()
  const isWaiting = useIsWaiting()
  const [form, setForm] = useReaderState(EMPTY)
  const { email, firstName, password, confirmPassword } = form
  const isBusy = loading || isEntering

  const send = async () => {
    if (isBusy) return
    const fault = validateForm(form)
    if (fault) return openPromptNow({ type: fault })

    const isSameReader = followReader()
    const { success, message, data, isEmailAlreadyRegistered } = await register(form)
    // Who has logged in meanwhile keeps their session, and is not greeted by another's name.
    if (!isSameReader() && useUserTypeStore.getState().userType !== 'anonimo') return
    // Whoever else reads here by now, the new account's reader takes over.
    if (data?.refresh_token) await refreshSessionWithToken(data.refresh_token, true)

    if (success) {
      // The account may be there, and its first session not.
      setForm(EMPTY)
      openPromptNow({
        type: 'auth.success',
        overrides: { message, actions: [{ label: 'OK', action: { type: 'trigger', id: 'confirm' } }] },
        handlers: { confirm: onRegisterSuccess ?? (() => goBack(navigation)) },
      })
    } else if (isEmailAlreadyRegistered) {
      openPromptNow({
        type: 'auth.accountExists',
        overrides: {
          message,
          actions: [
            { label: 'Ir a Login', action: { type: 'trigger', id: 'login' } },
            { label: 'Cancelar', action: { type: 'close' }, style: 'cancel' },
          ],
        },
        handlers: {
          login: () =>
            isWaiting() ? navigation.dispatch(StackActions.replace('LoginScreen')) : navigation.navigate('LoginScreen'),
        },
      })
    } else {
      openPromptNow({ type: 'auth.genericError', overrides: { message } })
    }
  }

  const keyOf = useFormKeys([firstName, email, password, confirmPassword], () => void send())
  const fill = (name: keyof typeof EMPTY) => ({
    value: form[name],
    onChangeText: (text: string) => setForm((current) => ({ ...current, [name]: text })),
  })

  return (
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
        {...fill('confirmPassword')}
        {...keyOf(3)}
      />
      <SubmitButton label="Crear cuenta" isBusy={isBusy} onPress={() => void send()} />
      <Text style={[styles.instructionsText, styles.terms]}>Al continuar aceptas Términos y Condiciones</Text>
    </View>
  )
}
