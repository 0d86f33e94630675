import { StackActions, useIsFocused, useNavigation, useRoute, type NavigationProp } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { Pressable, Text, View } from 'react-native'
import { followReader } from '@/application/cuenta/readerChange'
import { useReaderState } from '@/application/cuenta/useReaderState'
import { useUserContext } from '@/application/cuenta/UserProvider'
import { useModalManager } from '@/application/overlays/ModalManagerProvider'
import type { RootRouteParams } from '@/domain/entities/routes'
import { PressableLink } from '@/presentation/atoms/PressableLink'
import { addressOf } from '@/presentation/layout/addressOf'
import { handleNavigate } from '@/presentation/navigation/HandleNavigate'
import { ScreenErrorBoundary } from '@/presentation/navigation/SimpleScreenErrorBoundary'
import { showBottomToast } from '@/shared/utils/showBottomToast'
import { EmailField, PasswordField } from './fields'
import { ForgotPassword } from './ForgotPassword'
import { FormScreen } from './FormScreen'
import { loginScreenStyles as styles } from './loginScreenStyles'
import { navigateToRootTab } from './navigationUtils'
import { SubmitButton } from './SubmitButton'
import { useFormKeys } from './useFormKeys'
import { useIsWaiting } from './useIsWaiting'

/** Shorter passwords come from accounts older than today's rule. */
const MIN_PASSWORD_LENGTH = 6

/** The way in for readers with an account. The account menu also shows it inside itself. */
export default function LoginScreen() {
  return (
    <ScreenErrorBoundary screenName="LoginScreen">
      <Login />
    </ScreenErrorBoundary>
  )
}

function Login() {
  const navigation = useNavigation<NavigationProp<RootRouteParams>>()
  const { isLoggedIn, loading, login, clearError } = useUserContext()
  const { openPromptNow } = useModalManager()
  const [email, setEmail] = useReaderState('')
  const [password, setPassword] = useReaderState('')
  const [isRecovering, setIsRecovering] = useState(false)
  const [isLoggingIn, setIsLoggingIn] = useState(false)
  const isWaiting = useIsWaiting()
  useRedirect(isLoggingIn)

  const send = async () => {
    if (loading) return
    clearError()
    const address = email.trim()
    if (!address) return openPromptNow({ type: 'auth.missingEmail' })
    if (!/^[^\s@]+@[^\s@]+\.[^\s@]{2,}$/.test(address)) return openPromptNow({ type: 'auth.invalidEmail' })
    if (!password.trim()) return openPromptNow({ type: 'auth.missingPassword' })
    if (password.length < MIN_PASSWORD_LENGTH) {
      const message = `La contraseña debe tener al menos ${MIN_PASSWORD_LENGTH} caracteres.`
      return openPromptNow({ type: 'auth.passwordPolicy', overrides: { message } })
    }

    setIsLoggingIn(true)
    const isSameReader = followReader()
    const { success, message } = await login(address, password)
    setIsLoggingIn(false)
    // Who has logged in meanwhile was not refused.
    if (!success && !isSameReader()) return
    if (success && !isWaiting()) return showBottomToast(message)
    if (success) return navigateToRootTab(navigation, 'Home', { nestedScreen: 'HomeMain' })
    openPromptNow({ type: 'auth.genericError', overrides: { message: message || 'Error al iniciar sesión.' } })
  }
  const keyOf = useFormKeys([email, password], () => void send())

  const leave = () => {
    setIsRecovering(false)
    if (navigation.canGoBack()) navigation.goBack()
    else handleNavigate('Home', navigation)
  }

  if (isLoggedIn) return <View style={styles.container} />
  return (
    <FormScreen>
      <Text role="heading" style={styles.brandSubtitle}>
        ¡Bienvenido! Inicia sesión con tu correo
      </Text>
      <View role="form" style={styles.formContainer}>
        <EmailField
          aria-label="Campo de correo electrónico"
          accessibilityHint="Ingresa tu dirección de correo electrónico"
          value={email}
          onChangeText={setEmail}
          {...keyOf(0)}
        />
        <PasswordField
          label="Contraseña"
          aria-label="Campo de contraseña"
          accessibilityHint="Ingresa tu contraseña"
          placeholder="Tu contraseña"
          autoComplete="current-password"
          value={password}
          onChangeText={setPassword}
          {...keyOf(1)}
        />
        <Pressable
          role="button"
          accessibilityHint="Toca para recuperar tu contraseña"
          onPress={() => setIsRecovering(true)}
          style={({ pressed }) => [styles.forgotPassword, pressed && styles.pressed]}
        >
          <Text style={styles.forgotPasswordText}>¿Olvidaste tu contraseña?</Text>
        </Pressable>
        <SubmitButton
          label="Iniciar Sesión"
          aria-label="Iniciar sesión"
          accessibilityHint="Toca para iniciar sesión con tu correo y contraseña"
          busyLabel="Iniciando sesión"
          isBusy={loading}
          onPress={() => void send()}
        />
      </View>
      <View style={styles.registerContainer}>
        <PressableLink
          href={addressOf('Register')}
          aria-label="Crea una cuenta aquí"
          accessibilityHint="Toca para ir a la pantalla de registro"
          onPress={() => navigation.dispatch(StackActions.replace('Register'))}
          style={({ pressed }) => [styles.registerLink, pressed && styles.pressed]}
        >
          <Text style={styles.registerLinkText}>Crea una cuenta</Text>
        </PressableLink>
      </View>
      <ForgotPassword
        presentationStyle="modal"
        visible={isRecovering}
        onBack={() => setIsRecovering(false)}
        onClose={leave}
      />
    </FormScreen>
  )
}

/**
 * Who comes with a session belongs in the account menu. The screen's own login leads elsewhere, and the reader changes
 * before it has answered.
 */
function useRedirect(isLoggingIn: boolean) {
  const navigation = useNavigation()
  const { name } = useRoute()
  const { isLoggedIn } = useUserContext()
  const isFocused = useIsFocused()

  useEffect(() => {
    if (isLoggedIn && isFocused && name === 'LoginScreen' && !isLoggingIn) {
      navigation.dispatch(StackActions.replace('MiCuenta'))
    }
  }, [navigation, name, isLoggedIn, isFocused, isLoggingIn])
}
