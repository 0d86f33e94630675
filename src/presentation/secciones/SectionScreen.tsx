import { useFocusEffect, useIsFocused, useNavigation } from '@react-navigation/native'
import type { FlashListRef } from '@shopify/flash-list'
import { useCallback, useMemo, useRef, useState } from 'react'
import { StyleSheet, Text } from 'react-native'
import type { RootRouteParams } from '@/domain/entities/routes'
import { useAdSlotConfig } from '@/application/hooks/useAdSlotConfig'
import { audioPathOf, useSectionAudioFetch } from '@/application/hooks/useSectionAudioFetch'
import { useSectionView } from '@/application/hooks/useSectionView'
import { useAudioTracksStore } from '@/application/stores/useAudioTracksStore'
import { useKestramoStore } from '@/application/stores/useKestramoStore'
import { AudioManager } from '@/infrastructure/services/audio/AudioManager'
import { handleNavigate } from '@/presentation/atoms/HandleNavigate'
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

  useAdSlotConfig({ screen: 'secciones', seccion: section, enabled: hasCachedData || !loading })
  useSectionAudioFetch(
    section,
    useMemo(() => rawNotas.filter((nota) => nota.thumbnailUrl && nota.section), [rawNotas]),
  )
  useFocusEffect(useCallback(() => enterSection(section, list), [section]))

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

/** What happens each time the section comes to the front; gives back what happens when it leaves. */
function enterSection(section: string, list: React.RefObject<FlashListRef<SectionRow> | null>) {
  const { queues, setActiveSectionPath, clearActiveQueue } = useAudioTracksStore.getState()
  const path = audioPathOf(section)
  if (queues[path]?.tracks.length) setActiveSectionPath(path)
  useKestramoStore.getState().reset()
  const timer = setTimeout(() => list.current?.scrollToOffset({ offset: 0, animated: false }), SCROLL_DELAY_MS)
  return () => {
    clearTimeout(timer)
    void AudioManager.unload()
    clearActiveQueue()
  }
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
