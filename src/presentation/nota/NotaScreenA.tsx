import { useNavigation } from '@react-navigation/native'
import { useNotaAudio } from '@/application/audio/useNotaAudio'
import { useActiveSectionActions } from '@/application/layout/ActiveSectionProvider'
import { useScreenFrame } from '@/application/layout/screenFrame'
import { useNotaQuery } from '@/application/nota/useNotaQuery'
import { selectCycleFontSize, useFontSizeStore } from '@/application/nota/useFontSizeStore'
import type { RootRouteParams } from '@/domain/entities/routes'
import { useInterstitialNavigation } from '@/presentation/ads/useInterstitialNavigation'
import { handleNavigate } from '@/presentation/navigation/HandleNavigate'
import { ScreenContent } from '@/presentation/components/ScreenContent'
import { ScreenErrorBoundary } from '@/presentation/navigation/SimpleScreenErrorBoundary'
import { LookProvider } from '@/presentation/theme/look'
import { log } from '@/shared/lib/log'
import { isKestramo } from '@/shared/utils/isKestramo'
import { Articulo } from './Articulo'
import { getNavigationSectionName } from './navigationSections'
import { useBannerPosition } from './useBannerPosition'
import { useOwnAddress } from './useOwnAddress'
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
