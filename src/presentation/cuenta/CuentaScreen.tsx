import { useIsFocused } from '@react-navigation/native'
import { useState } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { useUserContext } from '@/application/cuenta/UserProvider'
import { useBackKey } from '@/platform/backKey'
import { BackArrowIcon } from '@/presentation/icons/BackArrowIcon'
import { LoadedScreen } from '@/presentation/navigation/LoadedScreen'
import { lazyScreen } from '@/presentation/navigation/screenSource'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, ICON_SIZE } from '@/presentation/theme/layoutTokens'
import { ContrasenaScreen } from './ContrasenaScreen'
import { CuentaMenu, type PanelName } from './CuentaMenu'
import { UserProfile } from './UserProfile'
import { UserProfilePanel } from './UserProfilePanel'

// These are places of their own too, and a script that two of them share would be fetched with the first one.
const newsletters = lazyScreen('NewslettersScreen', () => import('./NewslettersScreen'))
const membresia = lazyScreen('MembresiaScreen', () => import('../club/MembresiaScreen'))
const preferencias = lazyScreen(
  'NotificationPreferencesScreen',
  () => import('../notificaciones/NotificationPreferencesScreen'),
)

/** Everything about the reader's account: a menu, and one of its panels in its place. */
export default function CuentaScreen() {
  const [panel, setPanel] = useState<PanelName | null>(null)
  const isFocused = useIsFocused()
  useBackKey(panel !== null && isFocused, () => setPanel(null))
  if (panel === null) return <CuentaMenu onOpen={setPanel} />

  return (
    <View style={styles.screen}>
      <View style={styles.bar}>
        <Pressable
          role="button"
          onPress={() => setPanel(null)}
          style={({ pressed }) => [styles.back, pressed && styles.pressed]}
        >
          <View aria-hidden style={styles.backIcon}>
            <BackArrowIcon width={ICON_SIZE.xs} height={ICON_SIZE.xs} color={colors.white} strokeWidth={1.5} />
          </View>
          <Text style={styles.backText}>Regresar</Text>
        </Pressable>
      </View>
      <View style={styles.panel}>
        <Panel name={panel} />
      </View>
    </View>
  )
}

function Panel({ name }: { name: PanelName }) {
  const { userType } = useUserContext()
  switch (name) {
    case 'profile':
      return userType === 'anonimo' ? <UserProfilePanel /> : <UserProfile />
    case 'password':
      return <ContrasenaScreen />
    case 'club':
      return <LoadedScreen source={membresia} showHeader={false} />
    case 'newsletters':
      return <LoadedScreen source={newsletters} />
    case 'notifications':
      return <LoadedScreen source={preferencias} />
  }
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  bar: {
    height: 60,
    justifyContent: 'center',
    backgroundColor: colors.white,
    boxShadow: '0 2px 4px rgba(0, 0, 0, 0.12)',
    zIndex: 1,
  },
  back: { flexDirection: 'row', alignItems: 'center' },
  backIcon: {
    width: 60,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.azulTrevandal,
  },
  backText: { marginLeft: '5%', fontFamily: FONT_FAMILY.medium, fontSize: FONT_SIZE.lg, color: colors.black },
  panel: { flex: 1 },
  pressed: { opacity: 0.7 },
})
