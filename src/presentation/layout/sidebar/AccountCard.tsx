import { useNavigation } from '@react-navigation/native'
import { Text, View } from 'react-native'
import { useUserContext } from '@/application/cuenta/UserProvider'
import { useSidebarStore } from '@/application/layout/useSidebarStore'
import { moveTo } from '@/infrastructure/services/navigation/moveTo'
import { handleNavigate, type NavigationHandle } from '@/presentation/navigation/HandleNavigate'
import OptimizedImage from '@/presentation/atoms/OptimizedImage'
import { PressableLink } from '@/presentation/atoms/PressableLink'
import { addressOf } from '../addressOf'
import type { SidebarStyles } from './createSidebarStyles'
import { getAvatarByUserType } from './userAvatar'

/** Greets the reader and leads to the account, or to the login. */
export function AccountCard({ styles }: { styles: SidebarStyles }) {
  const { isLoggedIn, usuario } = useUserContext()
  const navigation = useNavigation<NavigationHandle>()
  const close = useSidebarStore((state) => state.close)

  const greeting = isLoggedIn ? `¡Hola ${usuario?.nombre || 'Usuario'}!` : '¡Bienvenido!'
  const link = isLoggedIn ? 'Mi Cuenta' : 'Inicia sesión'
  const userType = isLoggedIn ? usuario?.tipoUsuario || 'registrado' : 'anonimo'

  const open = () => {
    close()
    if (isLoggedIn) moveTo(navigation, 'MiCuenta')
    else handleNavigate('LoginScreen', navigation)
  }

  return (
    <PressableLink
      href={addressOf(isLoggedIn ? 'MiCuenta' : 'LoginScreen')}
      aria-label={`${greeting} ${link}`}
      onPress={open}
      style={({ pressed }) => [styles.account, pressed && styles.pressed]}
    >
      <View style={styles.avatar}>
        <OptimizedImage source={getAvatarByUserType(userType)} style={styles.avatarPicture} />
      </View>
      <View style={styles.accountText}>
        <Text numberOfLines={1} maxFontSizeMultiplier={1.3} style={styles.greeting}>
          {greeting}
        </Text>
        <View style={styles.accountLink}>
          <Text maxFontSizeMultiplier={1.3} style={styles.accountLinkText}>
            {link}
          </Text>
        </View>
      </View>
    </PressableLink>
  )
}
