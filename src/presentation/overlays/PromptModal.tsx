import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native'
import type { Prompt } from '@/application/overlays/modalManager'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, RADIUS } from '@/presentation/theme/layoutTokens'
import { Layer } from './Layer'

interface PromptModalProps {
  visible: boolean
  prompt: Prompt
  onRequestClose: () => void
}

const BACKGROUNDS = {
  primary: { backgroundColor: colors.azulTrevandal },
  cancel: { backgroundColor: colors.gris05 },
  destructive: { backgroundColor: colors.danger },
}

export function PromptModal({ visible, prompt, onRequestClose }: PromptModalProps) {
  const { title, message, actions } = prompt
  return (
    <Layer name="dialog" label={title} animation="fade" visible={visible} onClose={onRequestClose}>
      <View style={styles.screen}>
        {/* Not a button: focus and screen readers go straight to the card, which has its own ways out. */}
        <View
          testID="prompt-backdrop"
          style={[StyleSheet.absoluteFill, styles.backdrop]}
          onStartShouldSetResponder={() => true}
          onResponderRelease={onRequestClose}
        />
        <View accessibilityRole="alert" accessibilityLabel={title} accessibilityHint={message} style={styles.card}>
          <ScrollView style={styles.texts}>
            <Text style={styles.title}>{title}</Text>
            <Text style={styles.message}>{message}</Text>
          </ScrollView>
          <View style={styles.actions}>
            {actions.map(({ id, label, style, perform }) => (
              <Pressable
                key={id}
                accessibilityRole="button"
                onPress={perform}
                style={({ pressed }) => [styles.button, BACKGROUNDS[style ?? 'primary'], pressed && { opacity: 0.8 }]}
              >
                <Text style={[styles.label, style === 'cancel' && { color: colors.textPrimary }]}>{label}</Text>
              </Pressable>
            ))}
          </View>
        </View>
      </View>
    </Layer>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  backdrop: { backgroundColor: colors.overlayDark },
  card: {
    width: '100%',
    maxWidth: 400,
    maxHeight: '100%',
    paddingHorizontal: 24,
    paddingVertical: 28,
    borderRadius: 16,
    backgroundColor: colors.white,
    boxShadow: '0 8px 12px rgba(0, 0, 0, 0.2)',
  },
  // A long message scrolls, so that the buttons stay in reach on a small screen and with large text.
  texts: { flexGrow: 0, flexShrink: 1 },
  title: { marginBottom: 12, fontFamily: FONT_FAMILY.bold, fontSize: 20, lineHeight: 26, color: colors.textPrimary },
  message: { fontFamily: FONT_FAMILY.regular, fontSize: 16, lineHeight: 22, color: colors.textSecondary },
  actions: { marginTop: 24, gap: 12 },
  button: { paddingVertical: 12, paddingHorizontal: 16, borderRadius: RADIUS.xl },
  label: { fontFamily: FONT_FAMILY.medium, fontSize: 16, lineHeight: 24, color: colors.white, textAlign: 'center' },
})
