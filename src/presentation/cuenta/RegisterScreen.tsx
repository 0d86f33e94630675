import { StackActions, useNavigation, type NavigationProp } from '@react-navigation/native'
import { Text, View } from 'react-native'
import { useGA4Events } from '@/application/analytics/useGA4Events'
import type { RootRouteParams } from '@/domain/entities/routes'
import { PressableLink } from '@/presentation/atoms/PressableLink'
import { addressOf } from '@/presentation/layout/addressOf'
import { FormScreen } from './FormScreen'
import { loginScreenStyles as styles } from './loginScreenStyles'
import { navigateToRootTab } from './navigationUtils'
import { RegisterForm } from './RegisterForm'
import { useIsWaiting } from './useIsWaiting'

/** The way in for readers without an account. */
export default function RegisterScreen() {
  const navigation = useNavigation<NavigationProp<RootRouteParams>>()
  const { logSignUp } = useGA4Events()
  const isWaiting = useIsWaiting()
  const handleGoToLogin = () => navigation.dispatch(StackActions.replace('LoginScreen'))
  const handleRegisterSuccess = () => {
    logSignUp({ method: 'email' })
    if (isWaiting()) navigateToRootTab(navigation, 'Home', { nestedScreen: 'HomeMain' })
  }

  return (
    <FormScreen>
      <Text role="heading" style={styles.brandSubtitle}>
        Únete a nuestra comunidad
      </Text>
      <RegisterForm onRegisterSuccess={handleRegisterSuccess} />
      <View style={styles.registerContainer}>
        <Text style={styles.registerText}>¿Ya tienes cuenta?</Text>
        <PressableLink
          href={addressOf('LoginScreen')}
          onPress={handleGoToLogin}
          style={({ pressed }) => [styles.registerLink, pressed && styles.pressed]}
        >
          <Text style={styles.registerLinkText}>Inicia sesión aquí</Text>
        </PressableLink>
      </View>
    </FormScreen>
  )
}
