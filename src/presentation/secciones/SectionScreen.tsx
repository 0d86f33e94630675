import { useFocusEffect, useIsFocused, useNavigation } from '@react-navigation/native'
import type { FlashListRef } from '@shopify/flash-list'
import { useCallback, useMemo, useRef, useState } from 'react'
import { StyleSheet, Text } from 'react-native'
import type { RootRouteParams } from '@/domain/entities/routes'
import { useScreenFrame } from '@/application/layout/screenFrame'
import { audioPathOf, useSectionAudioFetch } from '@/application/audio/useSectionAudioFetch'
import { useSectionView } from '@/application/secciones/useSectionView'
import { handleNavigate } from '@/presentation/navigation/HandleNavigate'
import LoadingScreen from '@/presentation/atoms/LoadingScreen'
import NetworkErrorScreen from '@/presentation/atoms/NetworkErrorScreen'
import { StaleDataBanner } from '@/presentation/components/StaleDataBanner'
import { ScreenErrorBoundary } from '@/presentation/navigation/SimpleScreenErrorBoundary'
import { VideoPlaybackProvider } from '@/presentation/video/VideoPlaybackProvider'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, SPACING } from '@/presentation/theme/layoutTokens'
import { isNetworkError } from '@/shared/utils/networkErrors'
import { SectionFallback } from './SectionFallback'
import { SectionFront, type SectionRow } from './SectionFront'

const SCROLL_DELAY_MS = 50

/** The front of one section. A name that has no notes is searched for instead. */
export default function SectionScreen({ route }: { route: { params: RootRouteParams['Seccion'] } }) {
  const { section, isSearch = false } = route.params
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  const view = useSectionView(section)
  const { rawNotas, loading, error, hasCachedData, refreshSection } = view
  const [isRetrying, setIsRetrying] = useState(false)
  const list = useRef<FlashListRef<SectionRow>>(null)

  useScreenFrame({
    ad: { screen: 'secciones', seccion: section, enabled: hasCachedData || !loading },
    audioQueue: audioPathOf(section),
  })
  useSectionAudioFetch(
    section,
    useMemo(() => rawNotas.filter((nota) => nota.thumbnailUrl && nota.section), [rawNotas]),
  )
  useFocusEffect(useCallback(() => enterSection(list), []))

  const retry = async () => {
    setIsRetrying(true)
    await refreshSection()
    setIsRetrying(false)
  }

  if (!hasCachedData && loading && !isRetrying) {
    return <LoadingScreen timeoutSeconds={15} onGoHome={() => handleNavigate('Home', navigation)} />
  }
  if (!hasCachedData && (isRetrying || isNetworkError(error))) {
    return (
      <NetworkErrorScreen
        title="Sin conexión a internet"
        subtitle={`No se pudo cargar el contenido de la sección ${section}. Verifica tu conexión a internet e intenta de nuevo.`}
        onRetry={() => void retry()}
        isRetrying={isRetrying}
      />
    )
  }
  if (!hasCachedData && error) return <Text style={styles.error}>Error al cargar contenido</Text>
  if (!hasCachedData) return <SectionFallback section={section} isSearch={isSearch} />
  return (
    <VideoPlaybackProvider isScreenActive={isFocused}>
      <ScreenErrorBoundary screenName="SectionScreen">
        <StaleDataBanner visible={error !== null} onRetry={() => void retry()} isRetrying={isRetrying} />
        <SectionFront key={section} ref={list} section={section} view={view} />
      </ScreenErrorBoundary>
    </VideoPlaybackProvider>
  )
}

/** A section opens at its top each time. */
function enterSection(list: React.RefObject<FlashListRef<SectionRow> | null>) {
  const timer = setTimeout(() => list.current?.scrollToOffset({ offset: 0, animated: false }), SCROLL_DELAY_MS)
  return () => clearTimeout(timer)
}

const styles = StyleSheet.create({
  error: {
    marginTop: SPACING.xxxl,
    padding: SPACING.md,
    color: colors.danger,
    fontFamily: FONT_FAMILY.bold,
    fontSize: FONT_SIZE.md,
    textAlign: 'center',
  },
})
