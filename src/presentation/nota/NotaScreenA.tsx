import { useNavigation, type NavigationProp } from '@react-navigation/native'
import { useEffect } from 'react'
import { useNotaAudio } from '@/application/audio/useNotaAudio'
import { useActiveSectionActions } from '@/application/layout/ActiveSectionProvider'
import { useScreenFrame } from '@/application/layout/screenFrame'
import { useNotaQuery } from '@/application/nota/useNotaQuery'
import { selectCycleFontSize, useFontSizeStore } from '@/application/nota/useFontSizeStore'
import type { NotaDetail } from '@/domain/entities/notaDetail'
import type { RootRouteParams } from '@/domain/entities/routes'
import { useInterstitialNavigation } from '@/presentation/ads/useInterstitialNavigation'
import { handleNavigate } from '@/presentation/navigation/HandleNavigate'
import { ScreenContent } from '@/presentation/components/ScreenContent'
import { ScreenErrorBoundary } from '@/presentation/navigation/SimpleScreenErrorBoundary'
import { LookProvider } from '@/presentation/theme/look'
import { log } from '@/shared/lib/log'
import { isKestramo } from '@/shared/utils/isKestramo'
import { extractUrlPath } from '@/shared/utils/notaUrlPath'
import { Articulo } from './Articulo'
import { getNavigationSectionName } from './navigationSections'
import { useBannerPosition } from './useBannerPosition'
import { useShareNota } from './useShareNota'

type NotaParams = RootRouteParams['NotaA']

/** One article, opened by its id or by its address. */
export default function NotaScreenA({ route }: { route: { params?: NotaParams } }) {
  const params = route.params ?? {}
  const navigation = useNavigation()
  const { setActiveSection } = useActiveSectionActions()
  const { goBackWithInterstitial } = useInterstitialNavigation('NotaScreenA')
  const { data: nota, loading, error, refetch } = useNotaQuery(params)
  const share = useShareNota(nota)
  const banner = useBannerPosition(nota?.id)
  const isPremium = isKestramo(nota?.contentRestriction)

  const cycleFontSize = useFontSizeStore(selectCycleFontSize)

  const look = isPremium ? 'kestramo' : 'default'
  useScreenFrame({
    look,
    title: nota?.titulo,
    headerNote: {
      onBack: goBackWithInterstitial,
      // An article that did not come has nothing to share or to enlarge.
      ...(nota && { onShare: share, onTextSizeToggle: cycleFontSize }),
      variant: isPremium ? 'Kestramo' : 'default',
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

  const openSection = () => {
    if (nota) handleNavigate(getNavigationSectionName(nota.section), navigation, undefined, setActiveSection)
  }
  const retry = () => {
    log.info('[NotaScreenA] retry requested', params)
    return refetch()
  }

  return (
    <ScreenContent
      loading={loading}
      error={error}
      onRetry={retry}
      errorTitle="Error cargando la nota"
      staleBanner={false}
    >
      {nota && (
        <ScreenErrorBoundary screenName="NotaScreenA">
          {/* The frame follows a moment later. */}
          <LookProvider look={look}>
            <Articulo
              key={nota.id}
              nota={nota}
              scrollProps={banner.scrollProps}
              onSectionPress={openSection}
              onShare={share}
            />
          </LookProvider>
        </ScreenErrorBoundary>
      )}
    </ScreenContent>
  )
}

/** Cards know an article by its id. In a browser its address should be the one it has on the website. */
function useOwnAddress({ id, urlPath }: NotaParams, nota: NotaDetail | null) {
  const navigation = useNavigation<NavigationProp<{ NotaA: NotaParams }>>()
  const ownPath = id && !urlPath && nota?.id === id ? extractUrlPath(nota.url) : null
  useEffect(() => {
    if (ownPath) navigation.setParams({ urlPath: ownPath })
  }, [navigation, ownPath])
}
