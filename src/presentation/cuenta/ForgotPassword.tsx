import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { HeaderSimplificado } from '@/presentation/layout/header/HeaderSimplificado'
import { Layer } from '@/presentation/overlays/Layer'
import { ForgotPasswordForm } from './ForgotPasswordForm'
import { loginScreenStyles as styles } from './loginScreenStyles'
import { goBack } from './navigationUtils'

interface ForgotPasswordProps {
  /** Over another screen as a "modal", which `visible` opens. */
  presentationStyle?: 'screen' | 'modal'
  visible?: boolean
  /** The arrow in the sheet's header; without it, `onClose`. */
  onBack?: () => void
  /** The system's way back from the sheet, and the end of a recovery there. */
  onClose?: () => void
}

/** The password recovery, as a screen and over the login. */
export function ForgotPassword({ presentationStyle = 'screen', visible = true, onBack, onClose }: ForgotPasswordProps) {
  const navigation = useNavigation()
  if (presentationStyle === 'screen') return <ForgotPasswordForm onSuccess={() => goBack(navigation)} />
  return (
    <Layer name="sheet" label="Recuperar contraseña" animation="slide" visible={visible} onClose={onClose}>
      <Sheet onBack={onBack ?? onClose} onClose={onClose} />
    </Layer>
  )
}

function Sheet({ onBack, onClose }: Pick<ForgotPasswordProps, 'onBack' | 'onClose'>) {
  const { top, bottom } = useSafeAreaInsets()
  return (
    <View style={[styles.container, { paddingTop: top + 10, paddingBottom: bottom }]}>
      <HeaderSimplificado onBack={onBack} />
      <ForgotPasswordForm onSuccess={onClose} />
    </View>
  )
}
