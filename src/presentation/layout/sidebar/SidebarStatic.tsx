import { useState } from 'react'
import { ActivityIndicator, Modal, Pressable, StyleSheet, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { WebView } from '@/platform/webView'
import { useFetchStatics } from '@/application/layout/useFetchStatics'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, SPACING } from '@/presentation/theme/layoutTokens'
import { buildStaticDocument, findStaticPage } from '@/shared/utils/staticPages'

const LINKS = [
  { label: 'FAQ', contentKey: 'Preguntas frecuentes' },
  { label: 'Términos y condiciones', contentKey: 'Términos y condiciones' },
  { label: 'Aviso de privacidad', contentKey: 'Política de privacidad' },
]

/** Links to the help and legal pages, and the sheet that shows them. */
export function SidebarStatic() {
  const { filteredData, loading, error, reload } = useFetchStatics()
  const [contentKey, setContentKey] = useState<string | null>(null)
  const closeWebView = () => setContentKey(null)
  const insets = useSafeAreaInsets()

  const open = (key: string) => {
    setContentKey(key)
    // The connection may be back since the last attempt.
    if (error !== null && !filteredData.length) reload()
  }

  const page = contentKey === null ? undefined : findStaticPage(filteredData, contentKey)
  return (
    <>
      <View style={styles.row}>
        {LINKS.map((link) => (
          <Pressable
            key={link.label}
            role="button"
            onPress={() => open(link.contentKey)}
            style={({ pressed }) => [styles.link, pressed && styles.pressed]}
          >
            <Text numberOfLines={2} maxFontSizeMultiplier={1.1} style={styles.linkText}>
              {link.label}
            </Text>
          </Pressable>
        ))}
      </View>
      <Modal
        visible={contentKey !== null}
        animationType="slide"
        presentationStyle="pageSheet"
        statusBarTranslucent
        navigationBarTranslucent
        onRequestClose={closeWebView}
      >
        <View style={[styles.sheet, { paddingBottom: insets.bottom }]}>
          <View style={[styles.bar, { height: 60 + insets.top, paddingTop: insets.top }]}>
            <Pressable
              role="button"
              aria-label="Cerrar"
              onPress={closeWebView}
              style={({ pressed }) => [styles.close, pressed && styles.pressed]}
            >
              <Text style={styles.closeText}>✕ Cerrar</Text>
            </Pressable>
          </View>
          {page ? (
            <WebView
              key={contentKey}
              source={{ html: buildStaticDocument(page) }}
              originWhitelist={['*']}
              startInLoadingState
              style={styles.page}
            />
          ) : loading ? (
            <View style={styles.message}>
              <ActivityIndicator size="large" color={colors.black} />
              <Text style={styles.messageText}>Cargando contenido…</Text>
            </View>
          ) : (
            <View style={styles.message}>
              {error === null ? (
                <Text style={styles.messageText}>Selecciona un documento para visualizarlo.</Text>
              ) : (
                <Text role="alert" style={[styles.messageText, styles.failure]}>
                  No pudimos cargar esta sección. Intenta más tarde.
                </Text>
              )}
            </View>
          )}
        </View>
      </Modal>
    </>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', height: 50 },
  // The links share the row, so that a short one is easy to hit too.
  link: {
    flexGrow: 1,
    flexShrink: 1,
    minWidth: 40,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
  },
  linkText: { color: colors.gris60, fontFamily: FONT_FAMILY.medium, fontSize: FONT_SIZE.caption, textAlign: 'center' },
  pressed: { opacity: 0.6 },
  sheet: { flex: 1, backgroundColor: colors.white },
  bar: { flexDirection: 'row', justifyContent: 'flex-end', backgroundColor: colors.black },
  close: { height: 60, justifyContent: 'center', paddingHorizontal: SPACING.lg },
  closeText: { color: colors.white, fontFamily: FONT_FAMILY.medium, fontSize: FONT_SIZE.md },
  page: { flex: 1 },
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SPACING.sm, padding: SPACING.xl },
  messageText: { color: colors.gris60, fontFamily: FONT_FAMILY.medium, fontSize: FONT_SIZE.sm, textAlign: 'center' },
  failure: { color: colors.danger },
})
