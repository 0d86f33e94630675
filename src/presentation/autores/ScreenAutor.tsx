import { useState } from 'react'
import { ActivityIndicator, Pressable, ScrollView, StyleSheet, Text, TextInput, View } from 'react-native'
import { useAutor } from '@/application/autores/useAutor'
import { useAutorStore } from '@/application/autores/useAutorStore'
import { useModalManager } from '@/application/overlays/ModalManagerProvider'
import { ScreenErrorBoundary } from '@/presentation/navigation/SimpleScreenErrorBoundary'
import { colors } from '@/presentation/theme/colors'
import { BORDER_WIDTH, FONT_FAMILY, FONT_SIZE, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'
import type { PromptType } from '@/shared/config/promptCatalog'
import { setting } from '@/shared/config/settings'
import { useAutorNavigation } from './useAutorNavigation'

const EXAMPLES = ['elena-arriaga', 'beatriz-lozada', 'ernesto-palafox', 'nadia-ferreira', 'tomas-olvera']
const SHOWN_NOTAS = 3
const MAX_HEADLINE = 60

const cut = (text: string) => (text.length > MAX_HEADLINE ? `${text.slice(0, MAX_HEADLINE)}...` : text)

/** Shows a developer what the author service knows of somebody, and what the app makes of it. */
export default function ScreenAutor() {
  const { openPromptNow } = useModalManager()
  const [text, setText] = useState(EXAMPLES[0]!)
  const [slug, setSlug] = useState('')
  const { autor, loading, error, refreshScreenAutor } = useAutor(slug, { useScreenAutorFlow: true })
  const { navigateToAutorScreen, loading: isNavigating } = useAutorNavigation()

  const tell = (type: PromptType, context?: Record<string, string | number>) => openPromptNow({ type, context })
  const handleBuscarAutor = () => {
    const wanted = text.trim()
    if (!wanted) return tell('screenAutor.slugRequired')
    if (wanted === slug) return void refreshScreenAutor().catch(() => {})
    setSlug(wanted)
  }
  const handleRefresh = () =>
    refreshScreenAutor().catch((failure: unknown) => {
      console.error('❌ [ScreenAutor] Error en refreshScreenAutor:', failure)
      tell('screenAutor.refreshError')
    })
  const handleTestEndpoints = () => {
    const base = setting('API_URL_BASE_CACHE')
    const name = encodeURIComponent(slug)
    tell('screenAutor.endpointsInfo', {
      slug,
      autorUrl: `${base}/author-service?website=ruredezevuv&slug=${name}`,
      notasUrl: `${base}/search/published/author?website=ruredezevuv&author=${name}`,
    })
  }
  const handleTestScreenAutorFlow = () =>
    refreshScreenAutor().then(
      () =>
        tell('screenAutor.flowSuccess', {
          slug,
          notesCount: useAutorStore.getState().autores[slug]?.notas?.length ?? 0,
        }),
      (failure: unknown) => {
        console.error('❌ [ScreenAutor] Error en test de flujo ScreenAutor:', failure)
        tell('screenAutor.flowError', { error: String(failure) })
      },
    )
  const handleTestNavigation = () =>
    navigateToAutorScreen({ slug, idAutor: slug }).catch((failure: unknown) => {
      console.error('❌ [ScreenAutor] Error en navegación:', failure)
      tell('screenAutor.navigationError', { error: String(failure) })
    })

  const button = (label: string, color: string, onPress: () => unknown, isBusy = loading) => (
    <Pressable
      key={label}
      role="button"
      disabled={isBusy}
      onPress={() => void onPress()}
      style={[styles.button, { backgroundColor: color }, isBusy && { opacity: 0.5 }]}
    >
      <Text style={styles.buttonText}>{label}</Text>
    </Pressable>
  )
  const notas = autor?.notas ?? []

  return (
    <ScreenErrorBoundary screenName="ScreenAutor">
      <ScrollView style={styles.screen} contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <Text role="heading" style={styles.title}>
          Prueba Store de Autores 🚀 (Flujo Unificado)
        </Text>
        <TextInput
          aria-label="Slug del autor"
          autoCapitalize="none"
          placeholder={`Ingresa el slug del autor (ej: ${EXAMPLES[0]})`}
          value={text}
          onChangeText={setText}
          style={styles.field}
        />
        <View style={styles.buttons}>
          {button('Buscar Autor', colors.azulTrevandal, handleBuscarAutor)}
          {autor && button('Refrescar', colors.successDark, handleRefresh)}
          {slug !== '' && button('Test URLs', colors.gris60, handleTestEndpoints)}
          {slug !== '' && button('Test ScreenAutor Flow', colors.successDark, handleTestScreenAutorFlow)}
          {autor &&
            button(
              isNavigating ? 'Navegando...' : '🚀 Test Navegación',
              colors.warningDark,
              handleTestNavigation,
              loading || isNavigating,
            )}
        </View>
        {loading && (
          <>
            <ActivityIndicator size="large" />
            <Text style={styles.text}>Cargando datos del autor...</Text>
          </>
        )}
        {error && <Text style={[styles.text, styles.error]}>{`❌ Error: ${error}`}</Text>}
        {autor && !loading && (
          <>
            <Text style={styles.text}>
              {[
                '📝 Resumen:',
                `Nombre: ${autor.nombre}`,
                `Slug: ${autor.slug ?? ''}`,
                `Notas: ${notas.length}`,
                `Autor de Opinión: ${autor.autor_opinion ? '✅ Sí' : '❌ No'}`,
                autor.temas && `Temas: ${autor.temas}`,
                autor.descripcion && `Descripción: ${autor.descripcion}`,
                notas.length > 0 && '📰 Primeras notas encontradas:',
                ...notas.slice(0, SHOWN_NOTAS).map(({ headline }, i) => `${i + 1}. ${cut(headline)}`),
                notas.length > SHOWN_NOTAS && `... y ${notas.length - SHOWN_NOTAS} notas más`,
              ]
                .filter(Boolean)
                .join('\n')}
            </Text>
            {Object.keys(autor.sugerencias).length > 0 && (
              <Text style={[styles.text, styles.hints]}>
                {[
                  '💡 Sugerencias:',
                  ...Object.entries(autor.sugerencias).map(([field, hints]) => `• ${field}: ${hints.join(', ')}`),
                ].join('\n')}
              </Text>
            )}
            <Text style={styles.text}>Datos del Autor (JSON):</Text>
            <ScrollView nestedScrollEnabled style={styles.json}>
              <Text selectable style={styles.code}>
                {JSON.stringify(autor, null, 2)}
              </Text>
            </ScrollView>
          </>
        )}
        <Text style={styles.text}>Ejemplos de slugs:</Text>
        <View style={styles.buttons}>
          {EXAMPLES.map((slug) => button(slug, colors.gris60, () => setText(slug), false))}
        </View>
      </ScrollView>
    </ScreenErrorBoundary>
  )
}

const text = { fontFamily: FONT_FAMILY.regular, fontSize: FONT_SIZE.md, lineHeight: 22, color: colors.textPrimary }

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { gap: SPACING.md, padding: SPACING.lg },
  title: { fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.xl, color: colors.textPrimary },
  field: {
    ...text,
    minHeight: 48,
    paddingHorizontal: SPACING.md,
    borderWidth: BORDER_WIDTH.thin,
    borderColor: colors.gris40,
    borderRadius: RADIUS.md,
  },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.sm },
  button: {
    minWidth: 100,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: SPACING.md,
    borderRadius: RADIUS.md,
  },
  buttonText: { fontFamily: FONT_FAMILY.medium, fontSize: FONT_SIZE.sm, color: colors.white },
  text,
  error: { paddingLeft: SPACING.md, borderLeftWidth: 4, borderLeftColor: colors.danger, color: colors.dangerDark },
  hints: { paddingLeft: SPACING.md, borderLeftWidth: 4, borderLeftColor: colors.warning },
  json: { maxHeight: 400, padding: SPACING.md, borderRadius: RADIUS.md, backgroundColor: colors.gris05 },
  code: { fontFamily: 'monospace', fontSize: FONT_SIZE.captionLg, lineHeight: FONT_SIZE.captionLg * 1.4 },
})
