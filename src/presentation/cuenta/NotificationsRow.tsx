import { useState } from 'react'
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native'
import { useNotificationPreferencesStore } from '@/application/notificaciones/useNotificationPreferencesStore'
import { useModalManager } from '@/application/overlays/ModalManagerProvider'
import { openUrl } from '@/platform/openUrl'
import { push } from '@/platform/push'
import IconTextButton from '@/presentation/atoms/IconTextButton'
import { Toggle } from '@/presentation/atoms/Toggle'
import { BellIcon } from '@/presentation/icons/BellIcon'
import { colors } from '@/presentation/theme/colors'
import { log } from '@/shared/lib/log'
import { menuRowStyles } from './menuRowStyles'

/** Turns notifications on and off, and leads to the choice among them while they are on. */
export function NotificationsRow({ onOpen }: { onOpen: () => void }) {
  const { openPromptNow } = useModalManager()
  const isOn = useNotificationPreferencesStore((state) => state.masterEnabled)
  const setMasterEnabled = useNotificationPreferencesStore((state) => state.setMasterEnabled)
  const [isActivating, setIsActivating] = useState(false)
  const color = isOn ? colors.azulTrevandal : colors.gris50

  const activate = async () => {
    setIsActivating(true)
    try {
      if (await push.isDenied()) {
        const confirmGoToSettings = () => void openUrl.openSettings()
        openPromptNow({ type: 'notification.permissionDenied', handlers: { confirmGoToSettings } })
      } else {
        await setMasterEnabled(true)
      }
    } catch (error) {
      log.error('Error al activar notificaciones:', error)
      openPromptNow({ type: 'notification.enableError' })
    }
    setIsActivating(false)
  }

  return (
    <View style={[menuRowStyles.row, styles.row]}>
      <IconTextButton
        icon={isActivating ? Spinner : BellIcon}
        text={isActivating ? 'Activando...' : `Notificaciones ${isOn ? 'activas' : 'inactivas'}`}
        accessibilityLabel="Notificaciones"
        accessibilityHint={
          isOn
            ? 'Personalizar preferencias de notificaciones'
            : 'Activa las notificaciones para acceder a las preferencias'
        }
        svgProps={{ color, strokeWidth: 1.5 }}
        disabled={!isOn || isActivating}
        onPress={onOpen}
        style={[styles.button, !isOn && styles.off]}
        textStyle={[menuRowStyles.text, !isOn && { color }]}
      />
      <Pressable
        role="switch"
        aria-label="Notificaciones"
        aria-checked={isOn}
        disabled={isActivating}
        hitSlop={10}
        onPress={() => void (isOn ? setMasterEnabled(false) : activate())}
        style={({ pressed }) => pressed && styles.pressed}
      >
        <Toggle isOn={isOn} />
      </Pressable>
    </View>
  )
}

const Spinner = () => <ActivityIndicator size="small" color={colors.azulTrevandal} />

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  button: { flex: 1, minHeight: 60 },
  off: { opacity: 0.5 },
  pressed: { opacity: 0.7 },
})
