import { useEffect } from 'react'
import { ActivityIndicator, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native'
import { followReader } from '@/application/cuenta/readerChange'
import { useNavigationSection } from '@/application/layout/useNavigationSections'
import { getNotifiableSections } from '@/application/notificaciones/notifiableSections'
import { useNotificationPreferencesStore } from '@/application/notificaciones/useNotificationPreferencesStore'
import { dialog } from '@/platform/dialog'
import { Toggle } from '@/presentation/atoms/Toggle'
import { heading } from '@/presentation/components/heading'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, LINE_HEIGHT, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'
import { useEnlarged } from './useEnlarged'

/** The sections of which the reader wants to be notified. The account menu shows it too, below the master switch. */
export default function NotificationPreferencesScreen(given: { masterEnabled?: boolean }) {
  const { sectionPreferences, loading, saving, setSectionPreference, savePreferences, updateSections, ...preferences } =
    useNotificationPreferencesStore()
  const masterEnabled = given.masterEnabled ?? preferences.masterEnabled
  const { section: menu } = useNavigationSection('secciones')
  const { enlarged } = useEnlarged()

  useEffect(() => {
    // The sections that stand in for a menu are only shown: others that the reader muted must not be forgotten.
    if (!loading && menu.length) updateSections(getNotifiableSections(menu))
  }, [menu, loading, updateSections])

  const save = async () => {
    const count = Object.values(sectionPreferences).filter(Boolean).length
    const isSameReader = followReader()
    const { success, message } = await savePreferences()
    if (!isSameReader()) return
    if (!success) return dialog.alert('Error', message)
    const sections = count === 1 ? 'sección activa' : 'secciones activas'
    dialog.alert(
      'Guardado Exitoso',
      masterEnabled ? `✅ Notificaciones activadas\n\n${count} ${sections}` : '🔕 Notificaciones desactivadas',
    )
  }
  const askToSave = () =>
    dialog.alert('Guardar Preferencias', '¿Deseas guardar los cambios en tus preferencias de notificaciones?', [
      { text: 'Cancelar', style: 'cancel' },
      { text: 'Guardar', onPress: () => void save() },
    ])

  if (loading) {
    return (
      <View style={[styles.screen, styles.loading]}>
        <ActivityIndicator size="large" color={colors.azulTrevandal} />
        <Text style={enlarged(styles.instruction)}>Cargando preferencias...</Text>
      </View>
    )
  }
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <Text {...heading(1)} style={enlarged(styles.instruction)}>
        Selecciona las secciones de las que deseas recibir notificaciones
      </Text>
      {!masterEnabled && (
        <Text style={enlarged(styles.note)}>
          Tus notificaciones están desactivadas. Actívalas en Mi cuenta para elegir.
        </Text>
      )}
      {getNotifiableSections(menu).map(({ key, displayName, icon }, i) => {
        const isOn = sectionPreferences[key] === true
        return (
          <Pressable
            key={key}
            role="switch"
            aria-label={displayName}
            aria-checked={isOn}
            disabled={!masterEnabled}
            onPress={() => setSectionPreference(key, !isOn)}
            style={({ pressed }) => [styles.row, i > 0 && styles.line, pressed && styles.pressed]}
          >
            <Text aria-hidden style={styles.icon}>
              {icon}
            </Text>
            <Text style={enlarged(styles.name)}>{displayName}</Text>
            <View style={!masterEnabled && styles.off}>
              <Toggle isOn={isOn} />
            </View>
          </Pressable>
        )
      })}
      <Pressable
        role="button"
        aria-label="Guardar preferencias"
        aria-busy={saving}
        disabled={saving}
        onPress={askToSave}
        style={({ pressed }) => [styles.save, (saving || pressed) && styles.off]}
      >
        {saving ? (
          <ActivityIndicator size="small" color={colors.white} />
        ) : (
          <Text style={enlarged(styles.saveText)}>GUARDAR PREFERENCIAS</Text>
        )}
      </Pressable>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  loading: { alignItems: 'center', justifyContent: 'center', gap: SPACING.md },
  content: { width: '100%', maxWidth: 672, alignSelf: 'center', padding: SPACING.lg, paddingBottom: SPACING.xxxl },
  instruction: {
    marginBottom: SPACING.md,
    fontFamily: FONT_FAMILY.medium,
    fontSize: FONT_SIZE.md,
    lineHeight: LINE_HEIGHT.subtitle,
    color: colors.textPrimary,
    textAlign: 'center',
  },
  note: {
    marginBottom: SPACING.md,
    padding: SPACING.sm,
    borderRadius: RADIUS.lg,
    backgroundColor: colors.lightBlue,
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.sm,
    lineHeight: LINE_HEIGHT.normal,
    color: colors.textPrimary,
  },
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: SPACING.sm, paddingVertical: SPACING.xs },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.border },
  icon: { width: 28, fontSize: FONT_SIZE.xl, textAlign: 'center' },
  name: { flex: 1, fontFamily: FONT_FAMILY.medium, fontSize: FONT_SIZE.md, color: colors.black },
  save: {
    minHeight: 52,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: SPACING.xl,
    padding: SPACING.sm,
    borderRadius: RADIUS.lg,
    backgroundColor: colors.azulTrevandal,
  },
  saveText: {
    fontFamily: FONT_FAMILY.bold,
    fontSize: FONT_SIZE.md,
    color: colors.white,
    textAlign: 'center',
  },
  off: { opacity: 0.6 },
  pressed: { opacity: 0.7 },
})
