import { Text, View } from 'react-native'
import { useReaderState } from '@/application/cuenta/useReaderState'
import { EmailField } from './fields'
import { FormScreen } from './FormScreen'
import { loginScreenStyles as styles } from './loginScreenStyles'
import { SubmitButton } from './SubmitButton'
import { useIsWaiting } from './useIsWaiting'
import { useResetLink } from './useResetLink'

/** Sends the reader a link to a new password; `onSuccess` runs once they know that it is on its way. */
export function ForgotPasswordForm({ onSuccess }: { onSuccess?: () => void }) {
  const { loading, send: sendLink } = useResetLink()
  const [email, setEmail] = useReaderState('')
  const isWaiting = useIsWaiting()
  const send = async () => {
    if (await sendLink(email, () => isWaiting() && onSuccess?.())) setEmail('')
  }

  return (
    <FormScreen>
      <Text role="heading" style={styles.brandSubtitle}>
        Ingresa tu correo y te enviaremos un link
      </Text>
      <View role="form" style={styles.formContainer}>
        <EmailField
          autoFocus
          returnKeyType="send"
          value={email}
          onChangeText={setEmail}
          onSubmitEditing={() => void send()}
        />
        <Text style={styles.instructionsText}>
          Recibirás un enlace de recuperación en tu correo electrónico para crear una nueva contraseña.
        </Text>
        <SubmitButton label="Enviar Enlace de Recuperación" isBusy={loading} onPress={() => void send()} />
      </View>
    </FormScreen>
  )
}
