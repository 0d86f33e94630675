import { useNavigation } from '@react-navigation/native'
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native'
import { useHeaderNoteConfig } from '@/application/contexts/HeaderNoteProvider'
import { useNotaQuery } from '@/application/hooks/useNotaQuery'
import { selectCycleFontSize, selectFontSizeMultiplier, useFontSizeStore } from '@/application/stores/useFontSizeStore'
import type { NotaDetail } from '@/domain/entities/notaDetail'
import type { RootRouteParams } from '@/domain/entities/routes'
import { handleNavigate } from '@/presentation/atoms/HandleNavigate'
import LoadingScreen from '@/presentation/atoms/LoadingScreen'
import MetadataInfo from '@/presentation/atoms/MetadataInfo'
import NetworkErrorScreen from '@/presentation/atoms/NetworkErrorScreen'
import OptimizedImage from '@/presentation/atoms/OptimizedImage'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, IMAGE_RATIOS, LINE_HEIGHT, SPACING } from '@/presentation/theme/layoutTokens'
import { isKestramo } from '@/shared/utils/isKestramo'
import { RenderBloques } from './bloques/RenderBloques'
import { SIDE_INSET, type NotaVariant } from './html/htmlStyles'
import { scaledType } from './scaledType'

/** One article. */
export default function NotaScreenA({ route }: { route: { params?: RootRouteParams['NotaA'] } }) {
  const navigation = useNavigation()
  const { data: nota, error, refetch } = useNotaQuery(route.params ?? {})
  const multiplier = useFontSizeStore(selectFontSizeMultiplier)
  const goHome = () => handleNavigate('Home', navigation)
  const variant = isKestramo(nota?.contentRestriction) ? 'Kestramo' : 'default'
  useHeaderNoteConfig({
    onBack: () => (navigation.canGoBack() ? navigation.goBack() : goHome()),
    onTextSizeToggle: useFontSizeStore(selectCycleFontSize),
    variant,
  })

  if (!nota && error) return <NetworkErrorScreen onRetry={() => void refetch()} onGoHome={goHome} />
  if (!nota) return <LoadingScreen timeoutSeconds={15} onGoHome={goHome} />
  return (
    <ScrollView style={{ backgroundColor: variant === 'Kestramo' ? colors.oscuroMain : colors.white }}>
      <Encabezado nota={nota} variant={variant} multiplier={multiplier} />
      <RenderBloques
        contenido={nota.contenido}
        variant={variant}
        articleTitle={nota.titulo}
        contentType={nota.opinionColumna ? 'opinion' : 'article'}
        fontSizeMultiplier={multiplier}
      />
    </ScrollView>
  )
}

function Encabezado({ nota, variant, multiplier }: { nota: NotaDetail; variant: NotaVariant; multiplier: number }) {
  const { width } = useWindowDimensions()
  const color = variant === 'Kestramo' ? colors.white : colors.black
  return (
    <View style={{ marginBottom: SPACING.lg }}>
      <View style={[styles.textos, { paddingHorizontal: width * SIDE_INSET }]}>
        <Text
          role="heading"
          style={[scaledType(FONT_SIZE.xxl, LINE_HEIGHT.display, width, multiplier), styles.titulo, { color }]}
        >
          {nota.titulo}
        </Text>
        <Text style={[scaledType(FONT_SIZE.md, LINE_HEIGHT.subtitle, width, multiplier), styles.resumen, { color }]}>
          {nota.subtitulo}
        </Text>
        <MetadataInfo
          section={nota.section}
          credits={nota.autoresList.map(({ nombre }) => nombre)}
          displayDate={nota.fechaRaw}
          contentRestriction={nota.contentRestriction}
          variant={variant}
          styleText={{ color }}
        />
      </View>
      {nota.imagenPrincipal !== '' && (
        <OptimizedImage
          source={nota.imagenPrincipal}
          accessibilityLabel={nota.pieDeFoto}
          style={{ width, aspectRatio: IMAGE_RATIOS.hero }}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  textos: { gap: SPACING.sm, paddingVertical: SPACING.lg },
  titulo: { fontFamily: FONT_FAMILY.display },
  resumen: { fontFamily: FONT_FAMILY.regular },
})
