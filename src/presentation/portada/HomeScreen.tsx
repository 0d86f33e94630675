import { useFocusEffect, useIsFocused } from '@react-navigation/native'
import { useCallback, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react'
import type { ScrollView } from 'react-native'
import { useScreenFrame } from '@/application/layout/screenFrame'
import { useActiveSectionState } from '@/application/layout/ActiveSectionProvider'
import { useUserTypeStore } from '@/application/cuenta/useUserTypeStore'
import { useAdSlotConfig } from '@/application/ads/AdSlotProvider'
import { useHomeCollectionData } from '@/application/portada/useHomeCollectionData'
import { HomeAudio } from '@/presentation/audio/AudioServices'
import { ScreenContent } from '@/presentation/components/ScreenContent'
import { ScreenErrorBoundary } from '@/presentation/navigation/SimpleScreenErrorBoundary'
import { COLLECTIONS_HOME_ID } from '@/shared/config/collections'
import { scheduleIdleTask } from '@/shared/utils/scheduleIdleTask'
import { PortadaList } from './PortadaList'

const SCROLL_DELAY_MS = 100
const FIRST_PAUSE_MS = 5000
const LONGEST_PAUSE_MS = 60_000

/** The front page. What the device holds is shown at once, and a refresh that fails takes nothing away. */
export default function HomeScreen() {
  const portada = useHomeCollectionData(COLLECTIONS_HOME_ID, { enableCarousel: true, enableListNotas: true })
  const { carouselPrincipal, caruselNotas, listNotas, mainError, allDataLoaded, refreshCollections } = portada
  const { shouldScrollToTop } = useActiveSectionState()
  const isFocused = useIsFocused()
  const list = useRef<ScrollView>(null)
  const hasOpening = carouselPrincipal.length > 0
  const [hasBeenShown, setHasBeenShown] = useState(hasOpening)
  if (hasOpening && !hasBeenShown) setHasBeenShown(true)

  useAdSlotConfig({ screen: 'home', seccion: 'home', isAwaited: !hasBeenShown })
  useScreenFrame({ isBare: !hasBeenShown })
  const notas = useMemo(() => [...caruselNotas, ...listNotas], [caruselNotas, listNotas])
  useFocusEffect(useCallback(() => enterPortada(list), []))

  useEffect(() => {
    if (!shouldScrollToTop) return
    const task = scheduleIdleTask(() => list.current?.scrollTo({ y: 0 }))
    return () => task.cancel()
  }, [shouldScrollToTop])

  useAskAgain(!hasBeenShown && (mainError !== null || allDataLoaded), refreshCollections)

  return (
    <ScreenContent
      // Before there was anything to show, the loading screen itself offers to try again after its time.
      loading={!hasBeenShown}
      timeoutSeconds={30}
      onGoHome={() => void refreshCollections()}
      error={mainError}
      onRetry={refreshCollections}
      failure="No se pudieron cargar las noticias."
    >
      {hasBeenShown && (hasOpening || !mainError) && (
        <ScreenErrorBoundary screenName="HomeScreen">
          <HomeAudio visible notas={notas} />
          <PortadaList ref={list} portada={portada} isActive={isFocused} visit={`${isFocused} ${shouldScrollToTop}`} />
        </ScreenErrorBoundary>
      )}
    </ScreenContent>
  )
}

/**
 * Behind the loading screen the page goes on asking: an error or an empty answer is not for long. All readers do so when
 * the service is down, so each asks ever more slowly, and only in front. Who comes back does not wait.
 */
function useAskAgain(isMissing: boolean, ask: () => unknown) {
  const isFocused = useIsFocused()
  const [turn, setTurn] = useState(1)
  if (!isFocused && turn) setTurn(0)
  const askAgain = useEffectEvent(() => {
    setTurn(turn + 1)
    void ask()
  })
  useEffect(() => {
    if (!isMissing || !isFocused) return
    const pause = turn && Math.min(FIRST_PAUSE_MS * 2 ** (turn - 1), LONGEST_PAUSE_MS)
    const timer = setTimeout(() => askAgain(), pause)
    return () => clearTimeout(timer)
  }, [isMissing, isFocused, turn])
}

/** The front page opens at its top each time, and makes sure that somebody is reading: a logout leaves nobody. */
function enterPortada(list: React.RefObject<ScrollView | null>) {
  void useUserTypeStore.getState().loadUserFromStorage()
  const timer = setTimeout(() => list.current?.scrollTo({ y: 0, animated: false }), SCROLL_DELAY_MS)
  return () => clearTimeout(timer)
}
