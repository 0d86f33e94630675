import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useForgotPassword } from '@/application/cuenta/useForgotPassword'
import { HeaderSimplificado } from '@/presentation/layout/header/HeaderSimplificado'
import { Layer } from '@/presentation/overlays/Layer'
import { EmailField } from './fields'
import { FormScreen } from './FormScreen'
import { loginScreenStyles as styles } from './loginScreenStyles'
import { SubmitButton } from './SubmitButton'

interface ForgotPasswordScreenProps {
  /** A page of its own, or a sheet over the login. */
  presentationStyle?: 'screen' | 'modal'
  visible?: boolean
  /** The sheet is left for good: by the system's back key, or because the link is on its way. */
  onClose?: () => void
  onBack?: () => void
}

/** Sends the reader a link to a new password. */
export default function ForgotPasswordScreen({
  presentationStyle = 'screen',
  visible = true,
  onClose,
  onBack,
}: ForgotPasswordScreenProps) {
  const navigation = useNavigation()
  const { top, bottom } = useSafeAreaInsets()
  if (presentationStyle === 'screen') {
    return <ForgotPasswordForm onSuccess={() => navigation.canGoBack() && navigation.goBack()} />
  }
  return (
    <Layer name="sheet" label="Recuperar contraseña" animation="slide" visible={visible} onClose={onClose}>
      <View style={[styles.container, { paddingTop: top + 10, paddingBottom: bottom }]}>
        <HeaderSimplificado onBack={onBack} />
        <ForgotPasswordForm onSuccess={() => onClose?.()} />
      </View>
    </Layer>
  )
}

function ForgotPasswordForm({ onSuccess }: { onSuccess: () => void }) {
  const { loading, sendResetEmail } = useForgotPassword()
  const [email, setEmail] = useState('')
  const send = async () => {
    if (await sendResetEmail(email, onSuccess)) setEmail('')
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
