import { useState } from 'react'
import { Pressable, ScrollView, StyleSheet, Switch, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useAdConsent } from '@/application/ads/useAdConsent'
import { heading } from '@/presentation/components/heading'
import { Layer } from '@/presentation/overlays/Layer'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'

interface ConsentDetailModalProps extends SettingsProps {
  visible: boolean
}

interface SettingsProps {
  /** False when the device could not keep the choice. */
  onSave: (arePersonalized: boolean) => Promise<boolean>
  onClose: () => void
  onOpenPrivacyPolicy: () => void
}

/** Where the reader decides about personalised ads, and can change their mind. */
export function ConsentDetailModal({ visible, ...actions }: ConsentDetailModalProps) {
  return (
    <Layer
      name="sheet"
      label="Configuración de Privacidad"
      animation="slide"
      visible={visible}
      onClose={actions.onClose}
    >
      <Settings {...actions} />
    </Layer>
  )
}

function Settings({ onSave, onClose, onOpenPrivacyPolicy }: SettingsProps) {
  const { top, bottom } = useSafeAreaInsets()
  const { consentStatus } = useAdConsent()
  const [isPersonalized, setIsPersonalized] = useState(consentStatus?.adsPersonalizationAccepted ?? false)
  const [isSaving, setIsSaving] = useState(false)

  const save = async () => {
    setIsSaving(true)
    const isSaved = await onSave(isPersonalized)
    setIsSaving(false)
    if (isSaved) onClose()
  }

  return (
    <View style={[styles.sheet, { paddingTop: top }]}>
      <View style={styles.header}>
        <Text {...heading(1)} style={styles.title}>
          Configuración de Privacidad
        </Text>
        <Pressable role="button" aria-label="Cerrar" onPress={onClose} style={styles.close}>
          <Text style={styles.closeText}>✕</Text>
        </Pressable>
      </View>
      <ScrollView contentContainerStyle={styles.body}>
        <View style={styles.option}>
          <View style={styles.row}>
            <Text {...heading(2)} style={styles.optionTitle}>
              🍪 Cookies Esenciales
            </Text>
            <Text style={styles.on}>Activado</Text>
          </View>
          <Text style={styles.text}>
            Necesarias para el funcionamiento básico de la aplicación. No se pueden desactivar.
          </Text>
        </View>
        <View style={styles.option}>
          <View style={styles.row}>
            <Text {...heading(2)} style={styles.optionTitle}>
              🎯 Publicidad Personalizada
            </Text>
            <Switch aria-label="Publicidad Personalizada" value={isPersonalized} onValueChange={setIsPersonalized} />
          </View>
          <Text style={isPersonalized ? styles.on : styles.off}>{isPersonalized ? 'Activado' : 'Desactivado'}</Text>
          <Text style={styles.text}>
            Permite personalizar los anuncios basándose en tu actividad y preferencias para una experiencia más
            relevante.
          </Text>
        </View>
        <Pressable role="button" onPress={onOpenPrivacyPolicy} style={styles.policy}>
          <Text style={styles.policyText}>📋 Ver Política de Privacidad</Text>
        </Pressable>
      </ScrollView>
      <View style={[styles.footer, { paddingBottom: bottom + SPACING.md }]}>
        <Pressable
          role="button"
          disabled={isSaving}
          onPress={() => void save()}
          style={[styles.save, isSaving && styles.saving]}
        >
          <Text style={styles.saveText}>{isSaving ? 'Guardando...' : 'Guardar Configuración'}</Text>
        </Pressable>
      </View>
    </View>
  )
}

/** As wide as reads well on a tablet. */
const column = { width: '100%', maxWidth: 600, alignSelf: 'center' } as const

const styles = StyleSheet.create({
  sheet: { flex: 1, backgroundColor: colors.white },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: SPACING.md,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderSutil,
  },
  title: { flexShrink: 1, color: colors.textPrimary, fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.lg },
  close: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS.full,
    backgroundColor: colors.gris05,
  },
  closeText: { color: colors.textPrimary, fontSize: FONT_SIZE.md },
  body: { ...column, gap: SPACING.md, padding: SPACING.md },
  option: { gap: SPACING.xs, padding: SPACING.md, borderRadius: RADIUS.lg, backgroundColor: colors.background },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xs, minHeight: 48 },
  optionTitle: {
    flex: 1,
    color: colors.textPrimary,
    fontFamily: FONT_FAMILY.bold,
    fontSize: FONT_SIZE.md,
  },
  on: { color: colors.successDark, fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.sm },
  off: { color: colors.gris60, fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.sm },
  text: { color: colors.textSecondary, fontFamily: FONT_FAMILY.regular, fontSize: FONT_SIZE.sm, lineHeight: 20 },
  policy: { minHeight: 48, justifyContent: 'center' },
  policyText: { color: colors.azulTrevandal, fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.md },
  footer: { ...column, paddingTop: SPACING.md, paddingHorizontal: SPACING.md },
  save: {
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS.lg,
    backgroundColor: colors.azulTrevandal,
  },
  saving: { backgroundColor: colors.gris60 },
  saveText: { color: colors.white, fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.md },
})
