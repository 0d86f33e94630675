import { Pressable, StyleSheet, Text } from 'react-native'
import { modalManager } from '@/application/overlays/modalManager'
import { navigationService } from '@/infrastructure/services/navigation/NavigationService'
import { colors } from '@/presentation/theme/colors'

/** Developer screens. A route that the stack does not register leads nowhere. */
export const DEV_TEST_SCREENS = [
  { id: 'simple-login', routeId: 'SimpleLoginTest', label: 'Simple Login' },
  { id: 'screen-autor', routeId: 'ScreenAutor', label: 'Screen Autor' },
  { id: 'sync-center', routeId: 'SyncCenterScreen', label: 'Sync Center' },
  { id: 'iframe-test', routeId: 'IframeSocialMediaTest', label: 'Iframe Test' },
  { id: 'session-expired', routeId: 'SessionExpiryTest', label: 'Session Expiry Test' },
  { id: 'refresh-session', routeId: 'RefreshSessionTest', label: 'Refresh Session Test' },
  {
    id: 'mundial-match-center-dev',
    routeId: 'MundialMatchCenterDev',
    label: 'Mundial - Centro de Partido (Mock ARG-MEX)',
  },
  { id: 'mundial-hoy-dev', routeId: 'MundialHoyDev', label: 'Mundial - Hoy (Mock partidos)' },
]

const openLauncher = () =>
  modalManager.openPrompt({
    type: 'test.launcher',
    overrides: {
      message: 'Selecciona la pantalla de prueba que quieres abrir.',
      actions: [
        ...DEV_TEST_SCREENS.map(({ id, label }) => ({ label, action: { type: 'trigger' as const, id: `open-${id}` } })),
        { label: 'Cancelar', action: { type: 'close' as const }, style: 'cancel' as const },
      ],
    },
    handlers: Object.fromEntries(
      DEV_TEST_SCREENS.map(({ id, routeId }) => [`open-${id}`, () => void navigationService.navigate(routeId)]),
    ),
  })

/** Opens the list of developer screens. No part of the app shows it. */
export function SimpleLoginDebugButton({ visible }: { visible: boolean }) {
  if (!visible) return null
  return (
    <Pressable
      role="button"
      aria-label="Abrir herramientas de pruebas"
      onPress={openLauncher}
      style={({ pressed }) => [styles.button, pressed && { opacity: 0.85 }]}
    >
      <Text style={styles.label}>Test Tools</Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 16,
    bottom: 100,
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: 18,
    borderRadius: 28,
    backgroundColor: colors.primary,
  },
  label: { fontSize: 14, fontWeight: '600', color: colors.white },
})
