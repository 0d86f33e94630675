import { useEffect } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { useNotaAudio } from '@/application/audio/useNotaAudio'
import { useScreenFrame } from '@/application/layout/screenFrame'
import { selectCycleFontSize, selectFontSizeMultiplier, useFontSizeStore } from '@/application/nota/useFontSizeStore'
import { useNotaQuery } from '@/application/nota/useNotaQuery'
import type { NotaDetail } from '@/domain/entities/notaDetail'
import type { RootRouteParams } from '@/domain/entities/routes'
import { InterstitialManager } from '@/infrastructure/services/ads/InterstitialManager'
import { useInterstitialNavigation } from '@/presentation/ads/useInterstitialNavigation'
import { ScreenContent } from '@/presentation/components/ScreenContent'
import { ContextBottomSlot } from '@/presentation/layout/ContextBottomSlot'
import { ScreenErrorBoundary } from '@/presentation/navigation/SimpleScreenErrorBoundary'
import { ActionButtons } from '@/presentation/nota/ActionButtons'
import { ArticuloScroll } from '@/presentation/nota/ArticuloScroll'
import { RenderBloques } from '@/presentation/nota/bloques/RenderBloques'
import { createArticuloStyles } from '@/presentation/nota/notaScreenStyles'
import { useBannerPosition } from '@/presentation/nota/useBannerPosition'
import { useOwnAddress } from '@/presentation/nota/useOwnAddress'
import { useShareNota } from '@/presentation/nota/useShareNota'
import { LookProvider, useLook } from '@/presentation/theme/look'
import { isKestramo } from '@/shared/utils/isKestramo'
import { HeroOpinionAuthor } from './HeroOpinionAuthor'

type Params = RootRouteParams['NoteOpinionScreen']

/** One opinion piece, opened by its id or by its address. */
export default function NoteOpinionScreen({ route }: { route: { params?: Params } }) {
  const params = route.params ?? {}
  const { data: nota, loading, error, refetch } = useNotaQuery(params)
  const { goBackWithInterstitial } = useInterstitialNavigation('NoteOpinionScreen')
  const cycleFontSize = useFontSizeStore(selectCycleFontSize)
  const share = useShareNota(nota)
  const banner = useBannerPosition(nota?.id)
  const isPremium = isKestramo(nota?.contentRestriction)
  const look = isPremium ? 'kestramo' : 'default'

  useScreenFrame({
    look,
    headerNote: {
      onBack: () => goBackWithInterstitial({ overrideTrigger: 'nota_to_home' }),
      ...(nota && { onShare: share, onTextSizeToggle: cycleFontSize }),
      variant: isPremium ? 'OpinionPlus' : 'default',
      section: nota?.section,
      contentRestriction: nota?.contentRestriction,
    },
    ad: {
      screen: 'nota',
      seccion: nota?.section,
      enabled: !isPremium && !loading,
      controlledPosition: banner.position,
    },
  })
  useNotaAudio(nota)
  useOwnAddress(params, nota)

  return (
    <ScreenContent
      loading={loading}
      error={error}
      onRetry={refetch}
      errorTitle="Error cargando la nota"
      staleBanner={false}
    >
      {nota && (
        <ScreenErrorBoundary screenName="NoteOpinionScreen">
          {/* The frame follows a moment later. */}
          <LookProvider look={look}>
            <Opinion key={nota.id} nota={nota} scrollProps={banner.scrollProps} onShare={share} />
          </LookProvider>
        </ScreenErrorBoundary>
      )}
    </ScreenContent>
  )
}

/** What the sticky banner covers at the end, with the bar below it. */
const ROOM_FOR_BANNER = 168

interface OpinionProps {
  nota: NotaDetail
  scrollProps: object
  onShare: () => Promise<unknown>
}

function Opinion({ nota, scrollProps, onShare }: OpinionProps) {
  const { width } = useWindowDimensions()
  const look = useLook()
  const multiplier = useFontSizeStore(selectFontSizeMultiplier)
  const styles = createArticuloStyles(look, width, multiplier)
  useReading(nota)

  return (
    <View style={styles.container} aria-label={`Artículo: ${nota.titulo}`} role="article">
      <ArticuloScroll {...scrollProps}>
        <HeroOpinionAuthor nota={nota} fontSizeMultiplier={multiplier} />
        <View style={[styles.cuerpo, { marginTop: 20 }]}>
          <RenderBloques
            contenido={nota.contenido}
            articleTitle={nota.titulo}
            contentType="opinion"
            fontSizeMultiplier={multiplier}
          />
        </View>
        <ActionButtons nota={nota} contentRestriction={nota.contentRestriction} onShare={onShare} />
        <ContextBottomSlot style={{ marginBottom: look.isDark ? 15 : ROOM_FOR_BANNER }} />
      </ArticuloScroll>
    </View>
  )
}

/** The pacing of full-screen ads counts what is read. */
function useReading({ id, section }: NotaDetail) {
  useEffect(() => {
    const pacing = InterstitialManager.getInstance()
    pacing.registerArticleOpen(id)
    return () => pacing.registerArticleClose(id)
  }, [id, section])
}
