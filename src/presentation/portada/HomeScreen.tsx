import { useFocusEffect, useIsFocused } from '@react-navigation/native'
import { useCallback, useEffect, useRef, useState } from 'react'
import type { ScrollView } from 'react-native'
import { useActiveSectionState } from '@/application/layout/ActiveSectionProvider'
import { useUserTypeStore } from '@/application/cuenta/useUserTypeStore'
import { useScreenFrame } from '@/application/layout/screenFrame'
import { useHomeCollectionData } from '@/application/portada/useHomeCollectionData'
import { useNavBarData } from '@/application/layout/useNavBarData'
import { useAudioTracksStore } from '@/application/audio/useAudioTracksStore'
import LoadingScreen from '@/presentation/atoms/LoadingScreen'
import NetworkErrorScreen from '@/presentation/atoms/NetworkErrorScreen'
import { StaleDataBanner } from '@/presentation/components/StaleDataBanner'
import { ScreenErrorBoundary } from '@/presentation/navigation/SimpleScreenErrorBoundary'
import { VideoPlaybackProvider } from '@/presentation/video/VideoPlaybackProvider'
import { COLLECTIONS_HOME_ID } from '@/shared/config/collections'
import { isNetworkError } from '@/shared/utils/networkErrors'
import { scheduleIdleTask } from '@/shared/utils/scheduleIdleTask'
import { PortadaList } from './PortadaList'

const SCROLL_DELAY_MS = 100
const AUDIO_PATH = '__home__'

/** The front page. What the device holds is shown at once, and a refresh that fails takes nothing away. */
export default function HomeScreen() {
  const portada = useHomeCollectionData(COLLECTIONS_HOME_ID, { enableCarousel: true, enableListNotas: true })
  const { carouselPrincipal, caruselNotas, listNotas, mainError, allDataLoaded } = portada
  const { navItems, error: navError, refreshData } = useNavBarData()
  const { shouldScrollToTop } = useActiveSectionState()
  const [isRetrying, setIsRetrying] = useState(false)
  const isFocused = useIsFocused()
  const list = useRef<ScrollView>(null)
  const hasOpening = carouselPrincipal.length > 0
  const [hasBeenShown, setHasBeenShown] = useState(hasOpening)
  if (hasOpening && !hasBeenShown) setHasBeenShown(true)

  useScreenFrame({ ad: { screen: 'home', seccion: 'home', enabled: hasOpening }, audioQueue: AUDIO_PATH })
  useFocusEffect(useCallback(() => enterPortada(list), []))

  useEffect(() => {
    if (!shouldScrollToTop) return
    const task = scheduleIdleTask(() => list.current?.scrollTo({ y: 0 }))
    return () => task.cancel()
  }, [shouldScrollToTop])

  useEffect(() => {
    if (allDataLoaded) useAudioTracksStore.getState().setHomeQueueFromCards([...caruselNotas, ...listNotas])
  }, [allDataLoaded, caruselNotas, listNotas])

  const retry = async () => {
    setIsRetrying(true)
    await Promise.all([portada.refreshCollections(), refreshData()])
    setIsRetrying(false)
  }

  // Before there is anything to show, the loading screen itself offers to try again after its time.
  if (!hasOpening && !hasBeenShown) {
    return <LoadingScreen timeoutSeconds={30} onGoHome={() => void retry()} />
  }
  if (!hasOpening && (mainError || isRetrying)) {
    const isOffline = !mainError || isNetworkError(mainError)
    return (
      <NetworkErrorScreen
        title={isOffline ? 'Sin conexión a internet' : 'Error al cargar contenido'}
        subtitle={`No se pudieron cargar las noticias. ${isOffline ? 'Verifica tu conexión a internet e intenta de nuevo.' : 'Intenta de nuevo en unos minutos.'}`}
        onRetry={() => void retry()}
        isRetrying={isRetrying}
      />
    )
  }
  return (
    <VideoPlaybackProvider isScreenActive={isFocused}>
      <ScreenErrorBoundary screenName="HomeScreen">
        <StaleDataBanner visible={mainError !== null} onRetry={() => void retry()} isRetrying={isRetrying} />
        <PortadaList
          ref={list}
          portada={portada}
          isMenuMissing={navError !== null && !navItems.length}
          isActive={isFocused}
          onRetry={() => void retry()}
        />
      </ScreenErrorBoundary>
    </VideoPlaybackProvider>
  )
}

/** The front page opens at its top each time, and makes sure that somebody is reading: a logout leaves nobody. */
function enterPortada(list: React.RefObject<ScrollView | null>) {
  void useUserTypeStore.getState().loadUserFromStorage()
  const timer = setTimeout(() => list.current?.scrollTo({ y: 0, animated: false }), SCROLL_DELAY_MS)
  return () => clearTimeout(timer)
}
