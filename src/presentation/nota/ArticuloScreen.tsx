import { useEffect, useEffectEvent, type ComponentType } from 'react'
import { useNotaAudio } from '@/application/audio/useNotaAudioFetch'
import { useScreenFrame } from '@/application/layout/screenFrame'
import { selectCycleFontSize, useFontSizeStore } from '@/application/nota/useFontSizeStore'
import { useNotaQuery } from '@/application/nota/useNotaQuery'
import type { HeaderNoteConfig } from '@/domain/entities/frame'
import type { InterstitialTrigger } from '@/domain/entities/interstitial'
import type { NotaDetail } from '@/domain/entities/notaDetail'
import type { RootRouteParams } from '@/domain/entities/routes'
import { InterstitialManager } from '@/infrastructure/services/ads/InterstitialManager'
import { useInterstitialNavigation } from '@/presentation/ads/useInterstitialNavigation'
import { ScreenContent } from '@/presentation/components/ScreenContent'
import { ScreenErrorBoundary } from '@/presentation/navigation/SimpleScreenErrorBoundary'
import { LookProvider } from '@/presentation/theme/look'
import { isKestramo } from '@/shared/utils/isKestramo'
import { useOwnAddress } from './useOwnAddress'
import { useShareNota } from './useShareNota'

export interface ArticuloProps {
  nota: NotaDetail
  onShare: () => Promise<unknown>
}

interface ArticuloScreenProps {
  name: 'NotaScreenA' | 'NoteOpinionScreen'
  params?: RootRouteParams['NotaA']
  /** The bar above an article of the premium section, where it is not in that section's look. */
  premiumBar?: HeaderNoteConfig['variant']
  /** Whose rules hold for a full-screen ad on the way back, when not those of the screen behind. */
  backTrigger?: InterstitialTrigger
  /** Draws the article. */
  Articulo: ComponentType<ArticuloProps>
}

/** One article, opened by its id or by its address, with everything that surrounds the reading of it. */
export function ArticuloScreen({ name, params = {}, premiumBar, backTrigger, Articulo }: ArticuloScreenProps) {
  const { data: nota, loading, error, refetch } = useNotaQuery(params)
  const { goBackWithInterstitial } = useInterstitialNavigation(name)
  const cycleFontSize = useFontSizeStore(selectCycleFontSize)
  const share = useShareNota(nota)
  const isPremium = isKestramo(nota?.contentRestriction)
  const look = isPremium ? 'kestramo' : 'default'

  useScreenFrame({
    look,
    title: nota?.titulo,
    headerNote: {
      onBack: () => goBackWithInterstitial({ overrideTrigger: backTrigger }),
      // An article that did not come has nothing to share or to enlarge.
      ...(nota && { onShare: share, onTextSizeToggle: cycleFontSize }),
      variant: isPremium ? premiumBar : undefined,
    },
    ad: { screen: 'nota', seccion: nota?.section, enabled: !isPremium, isAwaited: loading },
  })
  useNotaAudio(nota)
  useOwnAddress(params, nota)
  useReading(nota, name)

  return (
    <ScreenContent
      loading={loading}
      error={error}
      onRetry={refetch}
      errorTitle="Error cargando la nota"
      staleBanner={false}
    >
      {nota && (
        <ScreenErrorBoundary screenName={name}>
          {/* The frame follows a moment later. */}
          <LookProvider look={look}>
            <Articulo key={nota.id} nota={nota} onShare={share} />
          </LookProvider>
        </ScreenErrorBoundary>
      )}
    </ScreenContent>
  )
}

/** The pacing of full-screen ads counts what is read. */
function useReading(nota: NotaDetail | null, screen: ArticuloScreenProps['name']) {
  const articleId = nota?.id
  const open = useEffectEvent((pacing: InterstitialManager, id: string) => {
    const articleType = screen === 'NoteOpinionScreen' ? 'opinion' : 'nota'
    pacing.registerArticleOpen({ articleId: id, articleType, sectionName: nota?.section })
  })
  useEffect(() => {
    if (!articleId) return
    const pacing = InterstitialManager.getInstance()
    open(pacing, articleId)
    return () => pacing.registerArticleClose({ articleId })
  }, [articleId])
}
