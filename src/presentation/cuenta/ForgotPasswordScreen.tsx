import { useNavigation } from '@react-navigation/native'
import { ForgotPasswordForm } from './ForgotPasswordForm'

export default function ForgotPasswordScreen() {
  const navigation = useNavigation()
  return <ForgotPasswordForm onSuccess={() => navigation.canGoBack() && navigation.goBack()} />
}
