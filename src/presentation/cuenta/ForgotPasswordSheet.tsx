import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { HeaderSimplificado } from '@/presentation/layout/header/HeaderSimplificado'
import { Layer } from '@/presentation/overlays/Layer'
import { ForgotPasswordForm } from './ForgotPasswordForm'
import { loginScreenStyles as styles } from './loginScreenStyles'

interface ForgotPasswordSheetProps {
  visible: boolean
  /** The arrow in its header. */
  onBack: () => void
  /** The system's way back, and the end of a recovery. */
  onClose: () => void
}

/** The password recovery over the login. */
export const ForgotPasswordSheet = ({ visible, ...ways }: ForgotPasswordSheetProps) => (
  <Layer name="sheet" label="Recuperar contraseña" animation="slide" visible={visible} onClose={ways.onClose}>
    <Sheet {...ways} />
  </Layer>
)

function Sheet({ onBack, onClose }: Omit<ForgotPasswordSheetProps, 'visible'>) {
  const { top, bottom } = useSafeAreaInsets()
  return (
    <View style={[styles.container, { paddingTop: top + 10, paddingBottom: bottom }]}>
      <HeaderSimplificado onBack={onBack} />
      <ForgotPasswordForm onSuccess={onClose} />
    </View>
  )
}
