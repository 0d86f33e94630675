import { ScrollView, StyleSheet, Text, TouchableOpacity, useWindowDimensions, View } from 'react-native'
import { Layer } from '@/presentation/overlays/Layer'
import { colors } from '@/presentation/theme/colors'
import {
  BORDER_WIDTH,
  COMPONENT_SIZES,
  FONT_FAMILY,
  FONT_SIZE,
  LINE_HEIGHT,
  RADIUS,
  scaleFontPair,
  SPACING,
} from '@/presentation/theme/layoutTokens'

export interface CloseQuestion {
  title: string
  message: string
  confirmLabel: string
  cancelLabel?: string
  testID: string
}

interface FlipbookCloseConfirmationModalProps extends CloseQuestion {
  visible: boolean
  onCancel: () => void
  onConfirm: () => void
}

/** A finger that slips must not close an edition that the reader has zoomed into. */
export function FlipbookCloseConfirmationModal({
  visible,
  title,
  message,
  confirmLabel,
  cancelLabel = 'Continuar leyendo',
  onCancel,
  onConfirm,
  testID,
}: FlipbookCloseConfirmationModalProps) {
  const { width } = useWindowDimensions()
  const label = [styles.label, scaleFontPair(FONT_SIZE.sm, LINE_HEIGHT.tight, width)]
  return (
    <Layer name="dialog" label={title} animation="fade" visible={visible} onClose={onCancel}>
      <View testID={testID} style={styles.backdrop}>
        <View style={styles.dialog}>
          <ScrollView style={styles.texts}>
            <Text
              accessibilityRole="header"
              style={[styles.title, scaleFontPair(FONT_SIZE.xl, LINE_HEIGHT.heading, width)]}
            >
              {title}
            </Text>
            <Text style={[styles.message, scaleFontPair(FONT_SIZE.md, LINE_HEIGHT.relaxed, width)]}>{message}</Text>
          </ScrollView>
          <View style={styles.buttons}>
            <TouchableOpacity accessibilityRole="button" onPress={onCancel} style={styles.button}>
              <Text style={label}>{cancelLabel}</Text>
            </TouchableOpacity>
            <TouchableOpacity accessibilityRole="button" onPress={onConfirm} style={[styles.button, styles.confirm]}>
              <Text style={[label, { color: colors.white }]}>{confirmLabel}</Text>
            </TouchableOpacity>
          </View>
        </View>
      </View>
    </Layer>
  )
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: SPACING.lg,
    backgroundColor: colors.overlayDarkStrong,
  },
  dialog: {
    width: '100%',
    maxWidth: COMPONENT_SIZES.modalMaxWidthTablet,
    maxHeight: '100%',
    padding: SPACING.xl,
    borderRadius: RADIUS.lg,
    backgroundColor: colors.white,
  },
  // With large text on a small phone they scroll, and the buttons stay in reach.
  texts: { flexGrow: 0, flexShrink: 1, marginBottom: SPACING.xl },
  title: { marginBottom: SPACING.sm, fontFamily: FONT_FAMILY.bold, color: colors.gris90 },
  message: { fontFamily: FONT_FAMILY.regular, color: colors.gris70 },
  buttons: { flexDirection: 'row', gap: SPACING.sm },
  button: {
    flex: 1,
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.sm,
    borderWidth: BORDER_WIDTH.thin,
    borderColor: colors.gris15,
    borderRadius: RADIUS.md,
    backgroundColor: colors.white,
  },
  confirm: { borderColor: colors.azulTrevandal, backgroundColor: colors.azulTrevandal },
  label: { fontFamily: FONT_FAMILY.bold, color: colors.gris80, textAlign: 'center' },
})
