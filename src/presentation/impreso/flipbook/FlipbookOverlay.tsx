import { useEffect, useState, type PropsWithChildren } from 'react'
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { orientation } from '@/platform/orientation'
import { Layer } from '@/presentation/overlays/Layer'
import { colors } from '@/presentation/theme/colors'
import { BORDER_WIDTH, FONT_FAMILY, FONT_SIZE, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'
import { log } from '@/shared/lib/log'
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

  // A double page is best read with the phone on its side.
  useEffect(() => {
    const refused = (error: unknown) => log.warn('[FlipbookOverlay] The phone did not turn', error)
    orientation.lock('all').catch(refused)
    return () => void orientation.release().catch(refused)
  }, [])

  return (
    <>
      <Layer name="sheet" label={label} onClose={ask}>
        <View style={styles.overlay}>
          {children}
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={closeLabel}
            onPress={ask}
            style={[styles.closeButton, { top: insets.top + SPACING.xs, right: insets.right + SPACING.smMd }]}
          >
            <Text allowFontScaling={false} style={styles.closeText}>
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
  overlay: { flex: 1, backgroundColor: colors.azulLoading },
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
  closeText: { fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.sm, color: colors.white },
})
