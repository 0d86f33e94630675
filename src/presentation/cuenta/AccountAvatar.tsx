import { useRef } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { useUserContext } from '@/application/cuenta/UserProvider'
import { useNotificationPreferencesStore } from '@/application/notificaciones/useNotificationPreferencesStore'
import { clipboard } from '@/platform/clipboard'
import { dialog } from '@/platform/dialog'
import OptimizedImage from '@/presentation/atoms/OptimizedImage'
import { getAvatarByUserType } from '@/presentation/layout/sidebar/userAvatar'
import { colors } from '@/presentation/theme/colors'
import { log } from '@/shared/lib/log'

const TAPS = 6
const TAP_WINDOW_MS = 1000
const HOLD_MS = 7000

/** The reader's picture. Six quick taps and a long press copy the device's push token, for those who test notifications. */
export function AccountAvatar() {
  const { userType } = useUserContext()
  const pushToken = useNotificationPreferencesStore((state) => state.pushToken)
  const gesture = useRef({ taps: 0, lastTap: 0, pressedAt: 0 })

  const release = () => {
    const { taps, lastTap, pressedAt } = gesture.current
    const now = Date.now()
    if (now - pressedAt < HOLD_MS) {
      gesture.current = { taps: now - lastTap > TAP_WINDOW_MS ? 1 : taps + 1, lastTap: now, pressedAt }
    } else if (taps >= TAPS) {
      gesture.current.taps = 0
      void copyToken(pushToken)
    }
  }

  return (
    <Pressable
      aria-hidden
      focusable={false}
      onPressIn={() => {
        gesture.current.pressedAt = Date.now()
      }}
      onPress={release}
      style={styles.frame}
    >
      <OptimizedImage source={getAvatarByUserType(userType)} style={styles.picture} />
    </Pressable>
  )
}

async function copyToken(token: string | null) {
  if (!token) {
    return dialog.alert('⚠️ Token No Disponible', 'El token de notificaciones todavía no está listo.')
  }
  try {
    await clipboard.setText(token)
    dialog.alert('🔑 Dev Token Copiado', `Token: ${token.slice(0, 30)}...\n\nCopiado al portapapeles`)
  } catch (error) {
    log.error('Error al copiar token:', error)
  }
}

const styles = StyleSheet.create({
  frame: { width: 100, height: 100, overflow: 'hidden', borderRadius: 60, backgroundColor: colors.grisbase },
  picture: { width: 150, height: 150, marginLeft: -30 },
})
