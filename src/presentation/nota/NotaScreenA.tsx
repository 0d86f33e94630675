import { useNavigation, type NavigationProp } from '@react-navigation/native'
import { useEffect } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { useActiveSectionActions } from '@/application/layout/ActiveSectionProvider'
import { useScreenFrame } from '@/application/layout/screenFrame'
import { useNotaQuery } from '@/application/nota/useNotaQuery'
import { useNetworkStore } from '@/application/network/networkStore'
import { selectCycleFontSize, useFontSizeStore } from '@/application/nota/useFontSizeStore'
import type { NotaDetail } from '@/domain/entities/notaDetail'
import type { RootRouteParams } from '@/domain/entities/routes'
import { useInterstitialNavigation } from '@/presentation/ads/useInterstitialNavigation'
import { handleNavigate } from '@/presentation/navigation/HandleNavigate'
import LoadingScreen from '@/presentation/atoms/LoadingScreen'
import NetworkErrorScreen from '@/presentation/atoms/NetworkErrorScreen'
import { ScreenErrorBoundary } from '@/presentation/navigation/SimpleScreenErrorBoundary'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, SPACING } from '@/presentation/theme/layoutTokens'
import { log } from '@/shared/lib/log'
import { isKestramo } from '@/shared/utils/isKestramo'
import { isNetworkError } from '@/shared/utils/networkErrors'
import { extractUrlPath } from '@/shared/utils/notaUrlPath'
import { Articulo } from './Articulo'
import { getNavigationSectionName } from './navigationSections'
import { useBannerPosition } from './useBannerPosition'
import { notaQueueOf, useNotaAudio } from './useNotaAudio'
import { useShareNota } from './useShareNota'

type NotaParams = RootRouteParams['NotaA']

/** One article, opened by its id or by its address. */
export default function NotaScreenA({ route }: { route: { params?: NotaParams } }) {
  const params = route.params ?? {}
  const navigation = useNavigation()
  const { setActiveSection } = useActiveSectionActions()
  const { goBackWithInterstitial } = useInterstitialNavigation('NotaScreenA')
  const { data: nota, loading, error, refetch } = useNotaQuery(params)
  const isOffline = useNetworkStore((network) => !network.isConnected)
  const share = useShareNota(nota)
  const banner = useBannerPosition(nota?.id)
  const isPremium = isKestramo(nota?.contentRestriction)
  const variant = isPremium ? 'Kestramo' : 'default'

  const cycleFontSize = useFontSizeStore(selectCycleFontSize)

  useScreenFrame({
    look: isPremium ? 'kestramo' : 'default',
    headerNote: {
      onBack: goBackWithInterstitial,
      // An article that did not come has nothing to share or to enlarge.
      ...(nota && { onShare: share, onTextSizeToggle: cycleFontSize }),
      variant,
      section: nota?.section,
      contentRestriction: nota?.contentRestriction,
    },
    ad: {
      screen: 'nota',
      seccion: nota?.section,
      enabled: !isPremium && !loading,
      controlledPosition: banner.position,
    },
    audioQueue: nota ? notaQueueOf(nota.id) : undefined,
  })
  useNotaAudio(nota)
  useOwnAddress(params, nota)

  const goHome = () => handleNavigate('Home', navigation)
  const openSection = () => {
    if (nota) handleNavigate(getNavigationSectionName(nota.section), navigation, undefined, setActiveSection)
  }
  const retry = () => {
    log.info('[NotaScreenA] retry requested', params)
    void refetch()
  }

  // What the reader is reading stays, whatever becomes of its refresh.
  if (nota) {
    return (
      <ScreenErrorBoundary screenName="NotaScreenA">
        <Articulo
          key={nota.id}
          nota={nota}
          variant={variant}
          scrollProps={banner.scrollProps}
          onSectionPress={openSection}
          onShare={share}
        />
      </ScreenErrorBoundary>
    )
  }
  // Without a connection the request waits for it and reports no error.
  if (isNetworkError(error) || (isOffline && !loading)) return <NetworkErrorScreen onRetry={retry} />
  if (error) {
    return (
      <View style={styles.error}>
        <Text role="alert" style={styles.errorText}>
          Error cargando la nota
        </Text>
      </View>
    )
  }
  return <LoadingScreen timeoutSeconds={15} onGoHome={goHome} />
}

/** Cards know an article by its id. In a browser its address should be the one it has on the website. */
function useOwnAddress({ id, urlPath }: NotaParams, nota: NotaDetail | null) {
  const navigation = useNavigation<NavigationProp<{ NotaA: NotaParams }>>()
  const ownPath = id && !urlPath && nota?.id === id ? extractUrlPath(nota.url) : null
  useEffect(() => {
    if (ownPath) navigation.setParams({ urlPath: ownPath })
  }, [navigation, ownPath])
}

const styles = StyleSheet.create({
  error: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: SPACING.xl,
    backgroundColor: colors.white,
  },
  errorText: { fontFamily: FONT_FAMILY.medium, fontSize: FONT_SIZE.lg, color: colors.textPrimary, textAlign: 'center' },
})
