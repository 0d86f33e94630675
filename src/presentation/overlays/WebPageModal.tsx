import { StatusBar } from 'expo-status-bar'
import { Modal, Pressable, StyleSheet, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { WebView } from '@/platform/webView'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY } from '@/presentation/theme/layoutTokens'

interface WebPageModalProps {
  visible: boolean
  url: string
  onClose: () => void
}

/** Closes through its button alone: the system's back key belongs to the page. */
export function WebPageModal({ visible, url, onClose }: WebPageModalProps) {
  const insets = useSafeAreaInsets()
  return (
    <Modal visible={visible} animationType="slide" statusBarTranslucent navigationBarTranslucent>
      <StatusBar style="light" />
      <View style={[styles.screen, { paddingBottom: insets.bottom }]}>
        <View style={[styles.bar, { paddingTop: insets.top + 10 }]}>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Cerrar"
            hitSlop={10}
            onPress={onClose}
            style={({ pressed }) => [styles.button, pressed && { opacity: 0.7 }]}
          >
            <Text style={styles.label}>✕ Cerrar</Text>
          </Pressable>
        </View>
        {/* The address goes before the closing movement ends, and an empty one would load the app into itself. */}
        {url !== '' && (
          <WebView
            source={{ uri: url }}
            style={styles.page}
            startInLoadingState
            scalesPageToFit
            mixedContentMode="compatibility"
            allowsInlineMediaPlayback
            mediaPlaybackRequiresUserAction={false}
            automaticallyAdjustContentInsets
          />
        )}
      </View>
    </Modal>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.primary },
  bar: { alignItems: 'flex-end', paddingHorizontal: 20, paddingBottom: 15 },
  button: {
    paddingHorizontal: 15,
    paddingVertical: 8,
    borderRadius: 20,
    backgroundColor: 'rgba(255,255,255,0.2)',
  },
  label: { fontFamily: FONT_FAMILY.bold, fontSize: 16, color: colors.white },
  page: { flex: 1 },
})
