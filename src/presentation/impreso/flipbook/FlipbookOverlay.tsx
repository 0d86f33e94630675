import { useState, type PropsWithChildren } from 'react'
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Layer } from '@/presentation/overlays/Layer'
import { colors } from '@/presentation/theme/colors'
import { BORDER_WIDTH, FONT_FAMILY, FONT_SIZE, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'
import { FlipbookCloseConfirmationModal, type CloseQuestion } from './FlipbookCloseConfirmationModal'

interface FlipbookOverlayProps extends PropsWithChildren {
  /** What a screen reader calls it. */
  label: string
  closeLabel: string
  question: CloseQuestion
  onClose: () => void
}

/** Gives an edition the whole window, and asks before it closes. */
export function FlipbookOverlay({ label, closeLabel, question, onClose, children }: FlipbookOverlayProps) {
  const [isAsking, setIsAsking] = useState(false)
  const insets = useSafeAreaInsets()
  const ask = () => setIsAsking(true)

  return (
    <>
      <Layer name="sheet" label={label} onClose={ask} onLeave={onClose}>
        <View style={styles.modalOverlay}>
          {children}
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={closeLabel}
            onPress={ask}
            style={[styles.closeButton, { top: insets.top + SPACING.xs, right: insets.right + SPACING.smMd }]}
          >
            <Text allowFontScaling={false} style={styles.closeButtonText}>
              ✕ Cerrar
            </Text>
          </TouchableOpacity>
        </View>
      </Layer>
      <FlipbookCloseConfirmationModal
        {...question}
        visible={isAsking}
        onCancel={() => setIsAsking(false)}
        onConfirm={onClose}
      />
    </>
  )
}

const styles = StyleSheet.create({
  modalOverlay: { flex: 1, backgroundColor: colors.azulLoading },
  closeButton: {
    position: 'absolute',
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: SPACING.sm,
    borderWidth: BORDER_WIDTH.thin,
    borderColor: colors.overlayWhite20,
    borderRadius: RADIUS.pill,
    backgroundColor: colors.overlayDarkStrong,
  },
  closeButtonText: { fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.sm, color: colors.white },
})
