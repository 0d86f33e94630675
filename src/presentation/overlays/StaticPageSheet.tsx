import { ActivityIndicator, StyleSheet, Text, View } from 'react-native'
import { useFetchStatics, useStaticsStore } from '@/application/layout/useFetchStatics'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, SPACING } from '@/presentation/theme/layoutTokens'
import { buildStaticDocument, findStaticPage } from '@/shared/utils/staticPages'
import { WebSheet } from './WebSheet'

interface StaticPageSheetProps {
  /** The page's name; the sheet is closed without one. */
  contentKey: string | null
  /** Stands there when the newspaper has no such page. */
  missing: string
  onClose: () => void
}

/** A help or legal page over the screen. */
export function StaticPageSheet({ contentKey, missing, onClose }: StaticPageSheetProps) {
  const pages = useStaticsStore((state) => state.filteredData)
  const page = contentKey === null ? undefined : findStaticPage(pages, contentKey)
  return (
    <WebSheet
      label={contentKey ?? ''}
      bar={{ color: colors.black, exit: 'close' }}
      source={page && { html: buildStaticDocument(page) }}
      visible={contentKey !== null}
      onClose={onClose}
    >
      <MissingPage missing={missing} />
    </WebSheet>
  )
}

/** Asks again for pages that have not come so far. */
function MissingPage({ missing }: Pick<StaticPageSheetProps, 'missing'>) {
  const { loading, error } = useFetchStatics()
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
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SPACING.sm, padding: SPACING.xl },
  messageText: { color: colors.gris60, fontFamily: FONT_FAMILY.medium, fontSize: FONT_SIZE.sm, textAlign: 'center' },
  failure: { color: colors.danger },
})
