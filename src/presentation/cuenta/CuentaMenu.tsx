import { useNavigation } from '@react-navigation/native'
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native'
import { useUserContext } from '@/application/cuenta/UserProvider'
import { useModalManager } from '@/application/overlays/ModalManagerProvider'
import IconTextButton from '@/presentation/atoms/IconTextButton'
import { SecurityIcon } from '@/presentation/icons/SecurityIcon'
import { SvgClubIcon, SvgNewsletterIcon } from '@/presentation/icons/serviceIcons'
import { SvgCuentaIcon } from '@/presentation/icons/SvgCuentaIcon'
import { handleNavigate, type NavigationHandle } from '@/presentation/navigation/HandleNavigate'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE } from '@/presentation/theme/layoutTokens'
import { log } from '@/shared/lib/log'
import { AccountAvatar } from './AccountAvatar'
import { menuRowStyles } from './menuRowStyles'
import { NotificationsRow } from './NotificationsRow'

export type PanelName = 'profile' | 'password' | 'club' | 'newsletters' | 'notifications'

const ROWS = [
  { panel: 'profile', text: 'Mi perfil', icon: SvgCuentaIcon, hint: 'Ver y editar informacion de perfil' },
  { panel: 'password', text: 'Contraseña', icon: SecurityIcon, hint: 'Cambiar tu contraseña' },
  {
    panel: 'club',
    text: 'Tarjeta Club El Trevandal',
    icon: SvgClubIcon,
    hint: 'Ver informacion de la tarjeta Club El Trevandal',
  },
  {
    panel: 'newsletters',
    text: 'Newsletters',
    icon: SvgNewsletterIcon,
    hint: 'Suscribirse o desuscribirse de newsletters',
  },
] as const

/** Who is reading, and the ways to everything that belongs to them. */
export function CuentaMenu({ onOpen }: { onOpen: (panel: PanelName) => void }) {
  const navigation = useNavigation<NavigationHandle>()
  const { userType, usuario, logout } = useUserContext()
  const { openPromptNow } = useModalManager()
  const isAnonymous = userType === 'anonimo'
  const fullName = isAnonymous ? '' : `${usuario?.nombre ?? ''} ${usuario?.apellido ?? ''}`.trim()

  const confirmLogout = async () => {
    try {
      await logout()
      openPromptNow({ type: 'session.logoutSuccess', handlers: { confirmClose: () => {} } })
    } catch (error) {
      log.error('Error al cerrar sesión:', error)
      openPromptNow({ type: 'session.logoutError' })
    }
  }
  const askLogout = () => openPromptNow({ type: 'session.logoutConfirm', handlers: { confirmLogout } })

  return (
    <ScrollView style={styles.screen} showsVerticalScrollIndicator={false} keyboardShouldPersistTaps="handled">
      <View style={styles.reader}>
        <AccountAvatar />
        <Text role="heading" style={styles.name}>
          {fullName || (isAnonymous ? 'Invitado' : 'Usuario')}
        </Text>
        <Pressable
          role="button"
          accessibilityHint={
            isAnonymous ? 'Toca para abrir la pantalla de inicio de sesión' : 'Toca para cerrar tu sesión actual'
          }
          onPress={isAnonymous ? () => handleNavigate('LoginScreen', navigation) : askLogout}
          style={({ pressed }) => [styles.session, pressed && styles.pressed]}
        >
          <Text style={styles.sessionText}>{isAnonymous ? 'Iniciar sesión' : 'Cerrar sesión'}</Text>
        </Pressable>
      </View>
      {ROWS.map(({ panel, text, icon, hint }) => (
        <IconTextButton
          key={panel}
          icon={icon}
          text={text}
          accessibilityHint={hint}
          svgProps={{ color: colors.azulTrevandal, strokeWidth: 1.5 }}
          onPress={() => onOpen(panel)}
          style={menuRowStyles.row}
          textStyle={menuRowStyles.text}
        />
      ))}
      <NotificationsRow onOpen={() => onOpen('notifications')} />
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  reader: { alignItems: 'center', paddingVertical: 24 },
  name: {
    marginTop: 12,
    paddingHorizontal: 24,
    fontFamily: FONT_FAMILY.medium,
    fontSize: FONT_SIZE.lg,
    color: colors.azulTrevandal,
    textAlign: 'center',
  },
  session: { minHeight: 48, justifyContent: 'center' },
  sessionText: {
    borderBottomWidth: 1,
    borderBottomColor: colors.gris50,
    fontFamily: FONT_FAMILY.medium,
    fontSize: FONT_SIZE.md,
    color: colors.gris50,
  },
  pressed: { opacity: 0.7 },
})
