import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useFetchStatics } from '@/application/layout/useFetchStatics'
import { WebView } from '@/platform/webView'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, SPACING } from '@/presentation/theme/layoutTokens'
import { buildStaticDocument, findStaticPage } from '@/shared/utils/staticPages'
import { Layer } from './Layer'

interface StaticPageSheetProps {
  /** The page's name; the sheet is closed without one. */
  contentKey: string | null
  /** Stands there when the newspaper has no such page. */
  missing: string
  onClose: () => void
}

/** A help or legal page over the screen. */
export const StaticPageSheet = ({ contentKey, missing, onClose }: StaticPageSheetProps) => (
  <Layer name="sheet" label={contentKey ?? undefined} animation="slide" visible={contentKey !== null} onClose={onClose}>
    {contentKey !== null && <StaticPage name={contentKey} missing={missing} onClose={onClose} />}
  </Layer>
)

function StaticPage({ name, missing, onClose }: { name: string; missing: string; onClose: () => void }) {
  const insets = useSafeAreaInsets()
  return (
    <View style={[styles.sheet, { paddingBottom: insets.bottom }]}>
      <View style={[styles.bar, { height: 60 + insets.top, paddingTop: insets.top }]}>
        <Pressable
          role="button"
          aria-label="Cerrar"
          onPress={onClose}
          style={({ pressed }) => [styles.close, pressed && styles.pressed]}
        >
          <Text style={styles.closeText}>✕ Cerrar</Text>
        </Pressable>
      </View>
      <PageText name={name} missing={missing} />
    </View>
  )
}

/** Asks again for pages that have not come so far. */
function PageText({ name, missing }: { name: string; missing: string }) {
  const { filteredData, loading, error } = useFetchStatics()
  const page = findStaticPage(filteredData, name)
  if (page) {
    return (
      <WebView
        source={{ html: buildStaticDocument(page) }}
        originWhitelist={['*']}
        startInLoadingState
        style={styles.page}
      />
    )
  }
  return (
    <View style={styles.message}>
      {loading && <ActivityIndicator size="large" color={colors.black} />}
      {error === null || loading ? (
        <Text style={styles.messageText}>{loading ? 'Cargando contenido…' : missing}</Text>
      ) : (
        <Text role="alert" style={[styles.messageText, styles.failure]}>
          No pudimos cargar esta sección. Intenta más tarde.
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  sheet: { flex: 1, backgroundColor: colors.white },
  bar: { flexDirection: 'row', justifyContent: 'flex-end', backgroundColor: colors.black },
  close: { height: 60, justifyContent: 'center', paddingHorizontal: SPACING.lg },
  closeText: { color: colors.white, fontFamily: FONT_FAMILY.medium, fontSize: FONT_SIZE.md },
  pressed: { opacity: 0.6 },
  page: { flex: 1 },
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SPACING.sm, padding: SPACING.xl },
  messageText: { color: colors.gris60, fontFamily: FONT_FAMILY.medium, fontSize: FONT_SIZE.sm, textAlign: 'center' },
  failure: { color: colors.danger },
})
